import clsx from 'clsx';
import { X } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton } from './icon-button';
import { ModalFrame } from './modal-frame';
import { useDialogKeyboard } from './use-dialog-keyboard';
import { useFocusTrap } from './use-focus-trap';

interface DialogProps {
  readonly open: boolean;
  /** Escape, the backdrop and the close button. */
  readonly onClose: () => void;
  /** What Enter does. */
  readonly onConfirm?: () => void;
  readonly title: ReactNode;
  readonly icon?: ReactNode;
  readonly children?: ReactNode;
  /** Buttons, the main one last. */
  readonly footer?: ReactNode;
  /** Extra classes for the sheet, such as a width: "w-180". */
  readonly className?: string;
  /** While true, neither Escape, Enter nor the backdrop do anything. */
  readonly busy?: boolean;
  /** False for a sheet without a close button, which a click beside it doesn't close either. */
  readonly closable?: boolean;
  readonly role?: 'dialog' | 'alertdialog';
}

/** A modal sheet over the whole window: the frame of every dialog. */
export function Dialog({ open, onClose, onConfirm, title, icon, footer, busy, closable = true, ...rest }: DialogProps) {
  const { t } = useTranslation();
  const titleId = useId();
  const sheet = useFocusTrap({ active: open });
  useDialogKeyboard({ open, onClose, onConfirm, disabled: busy });
  if (!open) return null;
  return (
    <ModalFrame
      role={rest.role}
      sheet={sheet}
      titleId={titleId}
      onBackdrop={busy || !closable ? undefined : onClose}
      layout="grid grid-cols-1 place-items-center p-4"
      className={rest.className}
    >
      <div className="flex items-center gap-3 py-3 pr-3 pl-5">
        {icon}
        <h2 id={titleId} className="min-w-0 flex-1 text-lg font-semibold">
          {title}
        </h2>
        {closable && <IconButton icon={X} label={t('common.close')} disabled={busy} onClick={onClose} />}
      </div>
      <div className={clsx('min-h-0 flex-1 overflow-y-auto px-5', footer ? 'pb-2' : 'pb-5')}>{rest.children}</div>
      {footer && <div className="flex flex-wrap justify-end gap-2 px-5 pt-3 pb-5">{footer}</div>}
    </ModalFrame>
  );
}
