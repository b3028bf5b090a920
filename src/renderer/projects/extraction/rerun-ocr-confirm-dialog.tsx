/*
 * Asks one question with three answers: cancel, run but keep the sections, or run and replace
 * them. Confirming the dialog itself counts as keeping, so the user's work is replaced only by a
 * click on the button that says so. The component holds no state; the caller gets the answer
 * through the callbacks and has to take the dialog away.
 */
import { useTranslation } from 'react-i18next';
import { AlertIcon } from '../../shell/parts/alert-icon';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';
import { Dialog } from '../../shell/parts/dialog';

interface RerunOcrConfirmDialogProps {
  /**
   * Changes only the explanation. `RunQuestions` gives "editing" for a project in that status, and
   * otherwise "split" when there is more than one chapter.
   */
  readonly reason: 'editing' | 'split';
  /**
   * True replaces the sections, false runs without replacing them.
   */
  readonly onConfirm: (replace: boolean) => void;
  /**
   * Called by the cancel button and by closing the dialog; there is to be no run then.
   */
  readonly onCancel: () => void;
}

/** Asks whether new OCR text may replace sections that the user has shaped. */
export function RerunOcrConfirmDialog({ reason, onConfirm, onCancel }: RerunOcrConfirmDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog
      onClose={onCancel}
      onConfirm={() => onConfirm(false)}
      icon={<AlertIcon type="warning" />}
      title={t('rerunOCRConfirm.title')}
      className="w-130"
      footer={
        <div className="flex flex-wrap-reverse justify-end gap-2">
          <Button variant="ghost" onClick={onCancel}>
            {t('common.cancel')}
          </Button>
          <Button variant="outline" onClick={() => onConfirm(false)}>
            {t('rerunOCRConfirm.keepEdits')}
          </Button>
          <Button variant="destructive" onClick={() => onConfirm(true)}>
            {t('rerunOCRConfirm.replace')}
          </Button>
        </div>
      }
    >
      <p className="text-ink-2">
        {t(reason === 'split' ? 'rerunOCRConfirm.descriptionSplit' : 'rerunOCRConfirm.descriptionEdits')}
      </p>
      <p className="mt-3 text-ink-2">{t('rerunOCRConfirm.helper')}</p>
      <Callout look="warn" className="mt-4">
        {t('rerunOCRConfirm.replaceWarning')}
      </Callout>
    </Dialog>
  );
}
