/** A folder as the picker shows it. */
export interface PickerView {
  /** What the buttons say: "OK" or "Save", and "Cancel". */
  readonly action: string;
  readonly cancel: string;
  /** What the field of the name is called for those who don't see it. */
  readonly nameLabel: string;
  readonly folder: string;
  readonly folders: readonly string[];
  readonly files: readonly string[];
  /** The name to save under. A picker of folders asks for none. */
  readonly fileName?: string;
  readonly notice?: string;
}

/** `open` names a folder to look into, relative to the one that was shown. */
export type PickerAnswer = { readonly open: string } | { readonly choose: string } | null;

const style = `
  * { unicode-bidi: plaintext; }
  dialog { width: 36rem; max-width: 90vw; padding: 1.25rem; border: 1px solid GrayText; border-radius: 10px;
    font: 14px/1.5 system-ui, sans-serif; color: CanvasText; background: Canvas; }
  dialog::backdrop { background: rgb(0 0 0 / 40%); }
  form { display: grid; gap: 0.75rem; }
  ul { height: 20rem; margin: 0; padding: 0.25rem; overflow: auto; list-style: none; border: 1px solid GrayText; }
  li button { width: 100%; text-align: left; border: 0; background: none; }
  li button:hover, li button:focus { background: Highlight; color: HighlightText; }
  button, input { font: inherit; color: inherit; padding: 0.3rem 0.75rem; box-sizing: border-box; }
  input { width: 100%; }
  footer { display: flex; justify-content: end; gap: 0.5rem; }
  p { margin: 0; overflow-wrap: anywhere; }`;

function element<T extends keyof HTMLElementTagNameMap>(
  tag: T,
  fields: Partial<HTMLElementTagNameMap[T]> = {},
  ...children: Node[]
): HTMLElementTagNameMap[T] {
  const made = Object.assign(document.createElement(tag), fields);
  made.append(...children);
  return made;
}

/** A dialog of the page may stand below the picker: it must not take Enter or Escape for its own. */
const keepKey = (event: Event) => event.stopImmediatePropagation();

/** Shows one folder over the page, out of the page's reach, and answers what the user does there. */
export function pickPath(view: PickerView): Promise<PickerAnswer> {
  return new Promise((resolve) => {
    const host = document.createElement('div');
    host.style.colorScheme = 'light dark';
    const shadow = host.attachShadow({ mode: 'closed' });
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(style);
    shadow.adoptedStyleSheets = [sheet];
    const finish = (answer: PickerAnswer) => {
      window.removeEventListener('keydown', keepKey, true);
      host.remove();
      resolve(answer);
    };

    const row = (label: string, onclick: () => void) =>
      element('li', {}, element('button', { type: 'button', textContent: label, onclick }));
    const name = element('input', { value: view.fileName ?? '', required: true, ariaLabel: view.nameLabel });
    const rows = [
      row('..', () => finish({ open: '..' })),
      ...view.folders.map((folder) => row(`${folder}/`, () => finish({ open: folder }))),
      ...view.files.map((file) => row(file, () => (name.value = file))),
    ];
    const form = element(
      'form',
      { method: 'dialog' },
      element('p', { textContent: view.folder }),
      element('ul', {}, ...rows),
      ...(view.fileName === undefined ? [] : [name]),
      element('p', { textContent: view.notice ?? '', role: 'alert' }),
      element(
        'footer',
        {},
        element('button', { type: 'button', textContent: view.cancel, onclick: () => finish(null) }),
        element('button', { textContent: view.action }),
      ),
    );
    form.onsubmit = () => finish({ choose: view.fileName === undefined ? '.' : name.value });
    const dialog = element('dialog', { oncancel: () => finish(null) }, form);
    shadow.append(dialog);
    document.documentElement.append(host);
    window.addEventListener('keydown', keepKey, true);
    dialog.showModal();
    if (view.fileName !== undefined) name.select();
  });
}
