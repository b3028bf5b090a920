import { type FocusEvent, type KeyboardEvent, useLayoutEffect, useRef } from 'react';

const controls = 'button:not(:disabled), a[href]';

/** The first control in a direction that stands in the same column. */
function inColumn(
  from: Element,
  candidates: readonly HTMLElement[],
  isPast: (box: DOMRect, start: DOMRect) => boolean,
) {
  const start = from.getBoundingClientRect();
  const middle = start.left + start.width / 2;
  return candidates.find((candidate) => {
    const box = candidate.getBoundingClientRect();
    return isPast(box, start) && box.left <= middle && middle <= box.right;
  });
}

/**
 * Makes a list or a grid one stop for the Tab key, however long it is: the arrow keys, Home and End go on inside. Give
 * what it returns to the element around, and `tabIndex={-1}` to each control in it.
 */
export function useOneStop<List extends HTMLElement = HTMLDivElement>() {
  const ref = useRef<List>(null);
  const reach = (control: Element | null | undefined) => {
    ref.current?.querySelector('[tabindex="0"]')?.setAttribute('tabindex', '-1');
    control?.setAttribute('tabindex', '0');
  };
  // After each drawing: the control that could be reached may have gone.
  useLayoutEffect(() => {
    const list = ref.current;
    if (list?.querySelector('[tabindex="0"]')) return;
    reach(list?.querySelector('[aria-current]') ?? list?.querySelector(controls));
  });

  const onKeyDown = (event: KeyboardEvent) => {
    const all = [...ref.current!.querySelectorAll<HTMLElement>(controls)];
    const at = all.indexOf(event.target as HTMLElement);
    const next: Record<string, () => HTMLElement | undefined> = {
      ArrowRight: () => all[at + 1],
      ArrowLeft: () => all[at - 1],
      ArrowDown: () => inColumn(all[at]!, all.slice(at + 1), (box, start) => box.top >= start.bottom - 1),
      ArrowUp: () => inColumn(all[at]!, all.slice(0, at).reverse(), (box, start) => box.bottom <= start.top + 1),
      Home: () => all[0],
      End: () => all.at(-1),
    };
    if (at < 0 || !next[event.key]) return;
    event.preventDefault();
    next[event.key]!()?.focus();
  };
  return { ref, onKeyDown, onFocus: ({ target }: FocusEvent) => reach(target.closest(controls)) };
}
