/*
 * Opens a small menu under an icon button and handles its keyboard use. MoreActionsMenu finds its
 * entries in the DOM by their menuitem role and not through its props, so focus and arrow keys
 * work on whatever has been rendered. A click runs the entry's own handler first and then bubbles
 * up to the menu, which closes itself.
 */
import { Ellipsis, type LucideIcon } from 'lucide-react';
import { type KeyboardEvent, type ReactNode, useEffect, useId, useRef, useState } from 'react';
import { IconButton } from '../../shell/parts/icon-button';

interface MoreActionsMenuProps {
  readonly label: string;
  /**
   * An item may be false when its action does not apply; React renders nothing for it, and the
   * arrow keys never meet it.
   */
  readonly items: readonly ReactNode[];
}

interface MoreActionsMenuItemProps {
  readonly icon: LucideIcon;
  readonly label: string;
  readonly onClick: () => void;
  readonly title?: string;
  /** A second line, for what the entry leaves alone. */
  readonly note?: string | false;
}

/** Chosen with a click or Enter; the menu closes after it. */
export function MoreActionsMenuItem({ icon: Icon, label, note, onClick, title = label }: MoreActionsMenuItemProps) {
  return (
    <button type="button" role="menuitem" tabIndex={-1} className="row w-full" title={title} onClick={onClick}>
      <Icon aria-hidden />
      <span>
        {label}
        {note && <span className="block text-xs text-ink-3">{note}</span>}
      </span>
    </button>
  );
}

export function MoreActionsMenu({ label, items }: MoreActionsMenuProps) {
  const [open, setOpen] = useState(false);
  const root = useRef<HTMLDivElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  const menuId = useId();

  // An effect, because the entries are in the DOM only after the render that opened the menu. The
  // listener lasts just as long as the menu is open.
  useEffect(() => {
    if (!open) return;
    root.current!.querySelector<HTMLElement>('[role=menuitem]')?.focus();
    // A press on the menu's own button counts as inside. Otherwise mousedown would close the menu
    // and the click that follows would open it again.
    const closeOutside = ({ target }: MouseEvent) => !root.current!.contains(target as Node) && setOpen(false);
    document.addEventListener('mousedown', closeOutside);
    return () => document.removeEventListener('mousedown', closeOutside);
  }, [open]);

  const press = (event: KeyboardEvent) => {
    if (!open) return;
    const entries = [...root.current!.querySelectorAll<HTMLElement>('[role=menuitem]')];
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (event.key === 'Escape') {
      setOpen(false);
      button.current!.focus();
    } else if (step) {
      event.preventDefault();
      // With three entries, Down on the last gives 3 % 3 = 0, the first; Up on the first gives -1,
      // which at() reads as the last.
      const at = entries.indexOf(document.activeElement as HTMLElement) + step;
      entries.at(at % entries.length)?.focus();
    } else if (event.key === 'Tab') setOpen(false);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keys belong to the menu inside
    <div ref={root} className="no-drag relative flex-none" onKeyDown={press}>
      <IconButton
        ref={button}
        icon={Ellipsis}
        label={label}
        className="size-9"
        aria-haspopup="menu"
        aria-expanded={open}
        aria-controls={menuId}
        onClick={() => setOpen(!open)}
      />
      {open && (
        // biome-ignore lint/a11y/useKeyWithClickEvents: a click on an entry comes from the keyboard too
        <div
          id={menuId}
          role="menu"
          aria-label={label}
          tabIndex={-1}
          className="card absolute top-full right-0 z-30 mt-1 w-max min-w-52 animate-rise p-1.5 shadow-float"
          onClick={() => {
            // Closing removes the entry that holds the focus, so the focus is handed back to the
            // button.
            setOpen(false);
            button.current!.focus();
          }}
        >
          {items}
        </div>
      )}
    </div>
  );
}
