import { focusable } from '../parts/use-focus-trap';

/** The control that stands at a place, or the nearest one to it. The page itself where none is left. */
function nearestControl(within: Element, before: Node | null): HTMLElement {
  const follows = (control: Node) =>
    !before ||
    (before.compareDocumentPosition(control) & Node.DOCUMENT_POSITION_FOLLOWING && !before.contains(control));
  const page = document.getElementById('main-content')!;
  if (within === page || !within.parentElement || within === document.body) return page;
  const controls = focusable(within);
  return controls.find(follows) ?? controls.at(-1) ?? nearestControl(within.parentElement, within);
}

/**
 * Whoever works with the keyboard never stands nowhere: when the control with the focus goes, the focus goes to what has
 * taken its place. Returns what ends this.
 */
export function keepFocus(): () => void {
  let last: Element | null = null;
  let given: HTMLElement | null = null;
  let givenAt = 0;
  /** An Enter that is held, or pressed twice, was not meant for the control that has just come: it may say "Cancel". */
  const guard = (event: KeyboardEvent) => {
    const isPress = event.key === 'Enter' || event.key === ' ';
    const isButton = event.target instanceof HTMLButtonElement;
    const isNew = event.target === given && performance.now() - givenAt < 400;
    if (isPress && isButton && (event.repeat || isNew)) event.preventDefault();
  };
  const remember = ({ target }: FocusEvent) => {
    last = target as Element;
  };
  /** The user has clicked beside all controls, and wants none of them. */
  const forget = () => {
    if (document.activeElement === document.body) last = null;
  };
  const observer = new MutationObserver((changes) => {
    if (!last || last.isConnected || document.activeElement !== document.body) return;
    const loss = changes.findLast(
      ({ target, removedNodes }) => target.isConnected && [...removedNodes].some((node) => node.contains(last)),
    );
    last = null;
    if (!loss) return;
    given = nearestControl(loss.target as Element, loss.previousSibling);
    givenAt = performance.now();
    given.focus({ preventScroll: true });
  });
  observer.observe(document.body, { childList: true, subtree: true });
  document.addEventListener('focusin', remember);
  document.addEventListener('click', forget);
  document.addEventListener('keydown', guard, true);
  return () => {
    observer.disconnect();
    document.removeEventListener('focusin', remember);
    document.removeEventListener('click', forget);
    document.removeEventListener('keydown', guard, true);
  };
}
