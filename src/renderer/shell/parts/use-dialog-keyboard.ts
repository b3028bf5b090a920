import { useEffect, useEffectEvent } from 'react';

interface DialogKeyboard {
  readonly open: boolean;
  readonly onClose: () => void;
  readonly onConfirm?: () => void;
  readonly preventEnterConfirm?: boolean;
  readonly disabled?: boolean;
}

const openDialogs: symbol[] = [];

/**
 * Escape closes a dialog and Enter confirms it, except in a text area or on a button. Of several open dialogs only the
 * last one listens.
 */
export function useDialogKeyboard({
  open,
  onClose,
  onConfirm,
  preventEnterConfirm = false,
  disabled = false,
}: DialogKeyboard): void {
  const press = useEffectEvent((event: KeyboardEvent) => {
    if (disabled || event.isComposing) return;
    const target = event.target instanceof Element ? event.target : null;
    if (event.key === 'Escape') {
      event.preventDefault();
      onClose();
    } else if (event.key === 'Enter' && onConfirm && !preventEnterConfirm && !target?.closest('textarea, button')) {
      event.preventDefault();
      onConfirm();
    }
  });

  useEffect(() => {
    if (!open) return;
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
  }, [open]);
}
