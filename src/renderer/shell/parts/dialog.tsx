/*
 * Lays out a dialog as a title row, a body that scrolls and an optional row of buttons, inside a
 * ModalFrame. The frame's props pass through, while titleId and layout are supplied here and can't
 * be set by callers.
 */
import clsx from 'clsx';
import { X } from 'lucide-react';
import { type ComponentProps, type ReactNode, useId } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton } from './icon-button';
import { ModalFrame } from './modal-frame';

interface DialogProps extends Omit<ComponentProps<typeof ModalFrame>, 'titleId' | 'layout'> {
  readonly title: ReactNode;
  readonly icon?: ReactNode;
  /** Buttons, the main one last. */
  readonly footer?: ReactNode;
}

/** A modal sheet over the whole window, as long as it is drawn: the frame of every dialog. */
export function Dialog({ title, icon, footer, children, ...frame }: DialogProps) {
  const { t } = useTranslation();
  const titleId = useId();
  // Read without being taken out of frame, since ModalFrame needs them too. Both places default
  // closable to true; the two must agree, or the close button and a click on the backdrop would
  // follow different rules.
  const { closable = true, busy, onClose } = frame;
  return (
    <ModalFrame {...frame} titleId={titleId} layout="grid grid-cols-1 place-items-center p-4">
      <div className="flex items-center gap-3 py-3 pr-3 pl-5">
        {icon}
        <h2 id={titleId} className="min-w-0 flex-1 text-lg font-semibold">
          {title}
        </h2>
        {closable && <IconButton icon={X} label={t('common.close')} disabled={busy} onClick={onClose} />}
      </div>
      <div className={clsx('min-h-0 flex-1 overflow-y-auto px-5', footer ? 'pb-2' : 'pb-5')}>{children}</div>
      {footer && <div className="flex flex-wrap justify-end gap-2 px-5 pt-3 pb-5">{footer}</div>}
    </ModalFrame>
  );
}
