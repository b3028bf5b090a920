import { type FocusEvent, type KeyboardEvent, useLayoutEffect, useRef } from 'react';

/** What the arrow keys go through. A menu that is open in the list has keys of its own. */
const controls = ':is(button:not(:disabled), a[href]):not([role=menu] *)';
const current = '[aria-current], [aria-checked=true], [aria-pressed=true]';
const stop = '[tabindex="0"]';

interface Stops {
  readonly perRow?: number;
  readonly isRing?: boolean;
}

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
 * what it returns to the element around, and `tabIndex={-1}` to each control in it. When the control that the Tab key
 * reaches goes, what takes its place is reached. In rows of equal controls, say how many there are `perRow`: then the
 * arrow keys need no column to follow. In a ring, they lead from the last control to the first.
 */
export function useOneStop<List extends HTMLElement = HTMLDivElement>({ perRow, isRing = false }: Stops = {}) {
  const ref = useRef<List>(null);
  const place = useRef(-1);
  const all = () => [...(ref.current?.querySelectorAll<HTMLElement>(controls) ?? [])];
  const reach = (control: HTMLElement | null | undefined) => {
    if (!control) return;
    ref.current?.querySelector(stop)?.setAttribute('tabindex', '-1');
    control.setAttribute('tabindex', '0');
    place.current = all().indexOf(control);
  };
  // After each drawing: the control that could be reached may have moved or gone.
  useLayoutEffect(() => {
    const list = all();
    const successor = list[place.current] ?? list[place.current - (perRow ?? 1)];
    const first = () => ref.current?.querySelector<HTMLElement>(current) ?? list[0];
    reach(ref.current?.querySelector<HTMLElement>(stop) ?? successor ?? first());
  });

  const onKeyDown = (event: KeyboardEvent) => {
    const list = all();
    const at = list.indexOf(event.target as HTMLElement);
    const go = (steps: number) => list[isRing ? (at + steps + list.length) % list.length : at + steps];
    const next: Record<string, () => HTMLElement | undefined> = {
      ArrowRight: () => go(1),
      ArrowLeft: () => go(-1),
      ArrowDown: () =>
        perRow ? go(perRow) : inColumn(list[at]!, list.slice(at + 1), (box, start) => box.top >= start.bottom - 1),
      ArrowUp: () =>
        perRow
          ? go(-perRow)
          : inColumn(list[at]!, list.slice(0, at).reverse(), (box, start) => box.bottom <= start.top + 1),
      Home: () => list[0],
      End: () => list.at(-1),
    };
    if (at < 0 || !next[event.key]) return;
    event.preventDefault();
    next[event.key]!()?.focus();
  };
  return {
    ref,
    onKeyDown,
    onFocus: ({ target }: FocusEvent) => reach(target.closest<HTMLElement>(controls)),
  };
}
