import { useTranslation } from 'react-i18next';
import { AlertIcon, type AlertType } from './alert-icon';
import { Button } from './button';
import { Dialog } from './dialog';

interface AlertDialogProps {
  readonly open: boolean;
  readonly onClose: () => void;
  /** Called before `onClose` when the user agrees. */
  readonly onConfirm?: () => void;
  readonly title?: string;
  readonly message: string;
  readonly type?: AlertType;
  readonly confirmText?: string;
  /** Null for a message with nothing to choose: it has one button. */
  readonly cancelText?: string | null;
  /** Shows a check box. */
  readonly checkboxLabel?: string;
  readonly checkboxChecked?: boolean;
  readonly onCheckboxChange?: (checked: boolean) => void;
}

/** A message, or a question when `type` is "confirm" or there is something to confirm. */
export function AlertDialog({ open, onClose, onConfirm, type = 'info', ...props }: AlertDialogProps) {
  const { t } = useTranslation();
  const asks = props.cancelText !== null && (type === 'confirm' || onConfirm !== undefined);
  const confirm = () => {
    onConfirm?.();
    onClose();
  };
  return (
    <Dialog
      open={open}
      onClose={onClose}
      onConfirm={asks ? confirm : undefined}
      title={props.title || t(`alert.${type}Title`)}
      icon={<AlertIcon type={type} />}
      footer={
        <>
          {asks && (
            <Button variant="ghost" onClick={onClose}>
              {props.cancelText || t('common.cancel')}
            </Button>
          )}
          <Button variant={asks && type === 'error' ? 'destructive' : 'default'} onClick={asks ? confirm : onClose}>
            {props.confirmText || t(asks ? 'common.confirm' : 'common.ok')}
          </Button>
        </>
      }
    >
      <p className="break-words whitespace-pre-line text-ink-2">{props.message}</p>
      {props.checkboxLabel && (
        <label className="mt-4 flex items-center gap-2 text-sm">
          <input
            type="checkbox"
            checked={props.checkboxChecked ?? false}
            onChange={(event) => props.onCheckboxChange?.(event.target.checked)}
          />
          {props.checkboxLabel}
        </label>
      )}
    </Dialog>
  );
}
