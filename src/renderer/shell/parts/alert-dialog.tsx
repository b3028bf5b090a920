import { useTranslation } from 'react-i18next';
import { AlertIcon, type AlertType } from './alert-icon';
import { Button } from './button';
import { Dialog } from './dialog';

/** What the user is told or asked. */
export interface ConfirmOptions {
  readonly title?: string;
  readonly message: string;
  readonly type?: AlertType;
  readonly confirmText?: string;
  /** Null for a message with nothing to choose: it has one button. */
  readonly cancelText?: string | null;
  /** Shows a check box. */
  readonly checkboxLabel?: string;
  /** Hears of every change of the check box. */
  readonly onCheckboxChange?: (checked: boolean) => void;
}

interface AlertDialogProps extends ConfirmOptions {
  readonly checkboxChecked?: boolean;
  /** True when the user agrees; false for every other way out. */
  readonly onAnswer: (confirmed: boolean) => void;
}

export function AlertDialog({ onAnswer, type = 'confirm', ...props }: AlertDialogProps) {
  const { t } = useTranslation();
  const asks = props.cancelText !== null;
  return (
    <Dialog
      onClose={() => onAnswer(false)}
      onConfirm={asks ? () => onAnswer(true) : undefined}
      title={props.title || t(`alert.${type}Title`)}
      icon={<AlertIcon type={type} />}
      footer={
        <>
          {asks && (
            <Button variant="ghost" onClick={() => onAnswer(false)}>
              {props.cancelText || t('common.cancel')}
            </Button>
          )}
          <Button variant={asks && type === 'error' ? 'destructive' : 'default'} onClick={() => onAnswer(asks)}>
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
