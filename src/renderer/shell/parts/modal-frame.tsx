import clsx from 'clsx';
import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { type DialogKeys, useDialogKeyboard } from './use-dialog-keyboard';
import { useFocusTrap } from './use-focus-trap';

interface ModalFrameProps extends DialogKeys {
  /** "alertdialog" for what must be read before anything else is done. */
  readonly role?: 'dialog' | 'alertdialog';
  /** The element that names the sheet. */
  readonly titleId: string;
  /** False for a sheet without a close button, which a click beside it doesn't close either. */
  readonly closable?: boolean;
  /** Where the sheet stands in the window. */
  readonly layout: string;
  /** Extra classes for the sheet, such as a width: "w-180". */
  readonly className?: string;
  readonly children?: ReactNode;
}

/** A sheet over the whole window, before a dimmed backdrop, as long as it is drawn. The keyboard stays inside. */
export function ModalFrame({ role = 'dialog', titleId, closable = true, layout, ...props }: ModalFrameProps) {
  const sheet = useFocusTrap();
  useDialogKeyboard(props);
  return createPortal(
    <div className={clsx('no-drag fixed inset-0 z-50', layout)}>
      {/* biome-ignore lint/a11y: the keyboard has Escape and the close button */}
      <div
        className="absolute inset-0 animate-appear bg-backdrop"
        // The second click of a double-click that opened it closes nothing.
        onClick={({ detail }) => detail < 2 && closable && !props.busy && props.onClose()}
      />
      {/* biome-ignore lint/a11y/useAriaPropsSupportedByRole: both roles support it */}
      <div
        ref={sheet}
        role={role}
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
        className={clsx('dialog animate-rise', props.className)}
      >
        {props.children}
      </div>
    </div>,
    document.body,
  );
}
