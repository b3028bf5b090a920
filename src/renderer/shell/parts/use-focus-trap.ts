import { type RefObject, useEffect, useRef } from 'react';

const focusableSelector = [
  'button:not(:disabled)',
  'input:not(:disabled)',
  'select:not(:disabled)',
  'textarea:not(:disabled)',
  'a[href]',
  '[tabindex]',
]
  .map((selector) => `${selector}:not([tabindex="-1"])`)
  .join(',');

/** What the Tab key reaches in it. */
export const focusable = (container: Element | null): HTMLElement[] =>
  [...(container?.querySelectorAll<HTMLElement>(focusableSelector) ?? [])].filter(
    (element) => element.getClientRects().length > 0,
  );

/** As `ref`, in place of `autoFocus`: takes the focus once a dialog around the element has noted who had it before. */
export const takeFocus = (element: HTMLElement | null): (() => void) => {
  const timer = setTimeout(() => element?.focus());
  return () => clearTimeout(timer);
};

/** The elements that keep the focus inside, the topmost last. */
const traps: RefObject<HTMLElement | null>[] = [];

/**
 * Shuts off all that lies below the topmost dialog: "select all" in an answer would copy the document behind it, with
 * every name. Notices stay.
 */
function shutOffBelow(): void {
  const top = traps.at(-1)?.current;
  for (const layer of document.body.children) {
    if (layer instanceof HTMLElement) layer.inert = !!top && !layer.contains(top) && !layer.matches('[aria-live]');
  }
}

/**
 * Keeps Tab and every selection inside the element that gets the returned reference, and gives the focus back at the end.
 */
export function useFocusTrap(): RefObject<HTMLDivElement | null> {
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const before = document.activeElement;
    const isInside = () => container.current?.contains(document.activeElement);
    const focusFirst = () => {
      // A part that asked for the focus itself keeps it.
      if (!isInside()) focusable(container.current)[0]?.focus();
    };
    const timer = setTimeout(focusFirst, 10);
    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab' || traps.at(-1) !== container) return;
      const elements = focusable(container.current);
      if (event.shiftKey) elements.reverse();
      const { activeElement } = document;
      const isEdge = activeElement === elements.at(-1) || activeElement === container.current;
      if (isInside() && !isEdge) return;
      event.preventDefault();
      elements[0]?.focus();
    };
    traps.push(container);
    shutOffBelow();
    document.addEventListener('keydown', keepInside);
    return () => {
      clearTimeout(timer);
      traps.splice(traps.indexOf(container), 1);
      shutOffBelow(); // nothing in it could take the focus
      document.removeEventListener('keydown', keepInside);
      if (before instanceof HTMLElement) before.focus();
    };
  }, []);

  return container;
}
