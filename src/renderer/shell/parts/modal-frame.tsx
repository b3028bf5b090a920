import clsx from 'clsx';
import type { ReactNode, RefObject } from 'react';
import { createPortal } from 'react-dom';

interface ModalFrameProps {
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
export const ModalFrame = ({ sheet, titleId, onBackdrop, layout, className, children }: ModalFrameProps) =>
  createPortal(
    <div className={clsx('no-drag fixed inset-0 z-50', layout)}>
      {/* biome-ignore lint/a11y: the keyboard has Escape and the close button */}
      <div className="absolute inset-0 animate-appear bg-backdrop" onClick={onBackdrop} />
      <div
        ref={sheet}
        role="dialog"
        aria-modal="true"
        aria-labelledby={titleId}
        tabIndex={-1}
        className={clsx('dialog animate-rise', className)}
      >
        {children}
      </div>
    </div>,
    document.body,
  );
