/*
 * Renders a combobox whose text field both shows the chosen language and takes the search text.
 * `typed` carries the open flag and the query at once; the filtered list is derived from it on
 * each render, and `active` is an index into that list. Keyboard and mouse both end in `choose`,
 * which closes the menu before it reports a code. Pressing the mouse on an option must not take
 * the focus, because blur closes the list before the click could land.
 */
import { Check, ChevronsUpDown } from 'lucide-react';
import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { foldText } from '../../shared/fold-text';
import { UI_LANGUAGES, type UiLanguageCode } from '../../shared/ui-languages';

interface LanguageMenuProps {
  readonly label: string;
  readonly value: string;
  readonly onChange: (code: UiLanguageCode) => void;
}

/**
 * Built once when the module loads, so a keystroke folds only the query. Both names go into one
 * folded string, which lets a single `includes` match a part of either.
 */
const languages = UI_LANGUAGES.map(({ code, name, nativeName }) => ({
  code,
  text: `${nativeName} (${name})`,
  searched: foldText(`${nativeName} ${name}`),
}));

/**
 * Gives -1 for a code that is not in the list: the field then has no text to show, and opening the
 * menu highlights no row until an arrow key moves to row 0.
 */
const indexOf = (value: string) => languages.findIndex(({ code }) => code === value);

/** Seventy languages: one is found by typing a part of its own or of its English name. */
export function LanguageMenu({ label, value, onChange }: LanguageMenuProps) {
  const { t } = useTranslation();
  const listId = useId();
  const list = useRef<HTMLDivElement>(null);
  /** Null while the menu is closed. */
  const [typed, setTyped] = useState<string | null>(null);
  const [active, setActive] = useState(0);
  const isOpen = typed !== null;
  const found = languages.filter(({ searched }) => searched.includes(foldText(typed ?? '')));
  const current = languages[indexOf(value)]?.text;

  useEffect(() => {
    if (isOpen) list.current?.children[active]?.scrollIntoView({ block: 'nearest' });
  }, [isOpen, active]);

  // The index from `languages` serves as an index into `found`, which holds only while an empty
  // query filters nothing out. Any other text goes to the first match, since the old index could
  // lie past the end of a shorter list.
  const search = (text: string) => {
    setTyped(text);
    setActive(text === '' ? indexOf(value) : 0);
  };
  const choose = (code: UiLanguageCode) => {
    setTyped(null);
    if (code !== value) onChange(code);
  };
  const press = (event: KeyboardEvent) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key] ?? 0;
    // The order of the branches matters. Keys that mean nothing here return before
    // `preventDefault`, so typing still works, and on a closed menu an arrow or Enter only opens
    // it. The highlight stops at the ends: with 3 matches and `active` 2, ArrowDown gives
    // min(max(3, 0), 2) = 2.
    if (event.key === 'Escape') setTyped(null);
    else if (step === 0 && event.key !== 'Enter') return;
    else if (!isOpen) search('');
    else if (step !== 0) setActive(Math.min(Math.max(active + step, 0), found.length - 1));
    else if (found[active]) choose(found[active].code);
    event.preventDefault();
  };
  return (
    <div className="relative w-72">
      <input
        role="combobox"
        aria-label={label}
        aria-expanded={isOpen}
        aria-controls={listId}
        aria-activedescendant={isOpen && found[active] ? `${listId}${found[active].code}` : undefined}
        autoComplete="off"
        spellCheck={false}
        className="field pr-9"
        placeholder={current}
        value={typed ?? current}
        onFocus={({ target }) => target.select()}
        onClick={() => !isOpen && search('')}
        onBlur={() => setTyped(null)}
        onChange={({ target }) => search(target.value)}
        onKeyDown={press}
      />
      <ChevronsUpDown aria-hidden className="pointer-events-none absolute top-3 right-3 size-4 text-ink-3" />
      {isOpen && (
        <div
          ref={list}
          id={listId}
          role="listbox"
          aria-label={label}
          className="card absolute inset-x-0 top-full z-30 mt-1 max-h-80 animate-rise overflow-y-auto p-1.5 shadow-float"
        >
          {found.map(({ code, text }, at) => (
            // biome-ignore lint/a11y: the keys belong to the field above, which keeps the focus
            <div
              key={code}
              id={`${listId}${code}`}
              role="option"
              aria-selected={at === active}
              className="row cursor-pointer"
              onMouseDown={(event) => event.preventDefault()}
              onClick={() => choose(code)}
            >
              <span className="flex-1">{text}</span>
              {code === value && <Check aria-hidden />}
            </div>
          ))}
          {found.length === 0 && <p className="px-2.5 py-2 text-sm text-ink-3">{t('project.noMatches')}</p>}
        </div>
      )}
    </div>
  );
}
