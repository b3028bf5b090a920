import { type RefObject, useEffect, useRef } from 'react';

interface FocusTrap {
  readonly active: boolean;
  readonly restoreFocus?: boolean;
  readonly autoFocus?: boolean;
}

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

const focusable = (container: Element | null) =>
  [...(container?.querySelectorAll<HTMLElement>(focusableSelector) ?? [])].filter(
    (element) => element.getClientRects().length > 0,
  );

/** Keeps Tab inside the element that gets the returned reference, and gives the focus back at the end. */
export function useFocusTrap({
  active,
  restoreFocus = true,
  autoFocus = true,
}: FocusTrap): RefObject<HTMLDivElement | null> {
  const container = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!active) return;
    const before = document.activeElement;
    const focusFirst = () => {
      // A part that asked for the focus itself keeps it.
      if (!container.current?.contains(document.activeElement)) focusable(container.current)[0]?.focus();
    };
    const timer = autoFocus ? setTimeout(focusFirst, 10) : undefined;
    const keepInside = (event: KeyboardEvent) => {
      const elements = focusable(container.current);
      const edge = event.shiftKey ? elements[0] : elements.at(-1);
      if (event.key !== 'Tab' || !edge || event.target !== edge) return;
      event.preventDefault();
      (event.shiftKey ? elements.at(-1) : elements[0])?.focus();
    };
    const element = container.current;
    element?.addEventListener('keydown', keepInside);
    return () => {
      clearTimeout(timer);
      element?.removeEventListener('keydown', keepInside);
      if (restoreFocus && before instanceof HTMLElement) before.focus();
    };
  }, [active, restoreFocus, autoFocus]);

  return container;
}
