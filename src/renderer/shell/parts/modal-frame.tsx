import clsx from 'clsx';
import type { ReactNode, RefObject } from 'react';
import { createPortal } from 'react-dom';

interface ModalFrameProps {
  /** "alertdialog" for what must be read before anything else is done. */
  readonly role?: 'dialog' | 'alertdialog';
  /** From `useFocusTrap`. */
  readonly sheet: RefObject<HTMLDivElement | null>;
  /** The element that names the sheet. */
  readonly titleId: string;
  readonly onBackdrop?: () => void;
  /** Where the sheet stands in the window. */
  readonly layout: string;
  readonly className?: string;
  readonly children: ReactNode;
}

/** A sheet over the whole window, before a dimmed backdrop. */
export const ModalFrame = ({ role = 'dialog', sheet, titleId, onBackdrop, ...rest }: ModalFrameProps) =>
  createPortal(
    <div className={clsx('no-drag fixed inset-0 z-50', rest.layout)}>
      {/* biome-ignore lint/a11y: the keyboard has Escape and the close button */}
      <div
        className="absolute inset-0 animate-appear bg-backdrop"
        onClick={({ detail }) => detail < 2 && onBackdrop?.()} // the second click of the double-click that opened it
      />
      {/* biome-ignore lint/a11y/useAriaPropsSupportedByRole: both roles support it */}
      <div
        ref={sheet}
        role={role}
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
        className={clsx('dialog animate-rise', rest.className)}
      >
        {rest.children}
      </div>
    </div>,
    document.body,
  );
