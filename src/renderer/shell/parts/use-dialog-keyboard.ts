import { useEffect, useEffectEvent } from 'react';

export interface DialogKeys {
  /** What Escape does. */
  readonly onClose: () => void;
  /** What Enter does. */
  readonly onConfirm?: () => void;
  /** While true, neither does anything. */
  readonly busy?: boolean;
}

const openDialogs: symbol[] = [];

/**
 * Escape closes a dialog and Enter confirms it, except in a text area or on a button. Of several open dialogs only the
 * last one listens.
 */
export function useDialogKeyboard({ onClose, onConfirm, busy }: DialogKeys): void {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (busy || event.isComposing) return;
    const target = event.target instanceof Element ? event.target : null;
    if (event.key === 'Escape') {
      event.preventDefault();
      onClose();
    } else if (event.key === 'Enter' && onConfirm && !target?.closest('textarea, button')) {
      event.preventDefault();
      onConfirm();
    }
  });

  useEffect(() => {
    const dialog = Symbol('dialog');
    const openedAt = performance.now();
    const listen = (event: KeyboardEvent) => {
      const openedByThisKey = event.timeStamp < openedAt || event.repeat;
      if (openDialogs.at(-1) === dialog && !openedByThisKey) press(event);
    };
    openDialogs.push(dialog);
    document.addEventListener('keydown', listen);
    return () => {
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      document.removeEventListener('keydown', listen);
    };
  }, []);
}
