/*
 * Lets the user paste an answer, restores it and shows either the result or the reason for a
 * refusal. A RestoreAnswer model holds all the state: the textarea writes into it, the button
 * starts the request, and useModel renders again when it changes. The result and its footer hang
 * on the same shown value, so they appear and vanish together.
 */
import { LoaderCircle } from 'lucide-react';
import { useEffect, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import { Dialog } from '../../shell/parts/dialog';
import { takeFocus } from '../../shell/parts/use-focus-trap';
import { useConfirm } from '../../shell/services/confirm';
import { RestoreAnswer } from './restore-answer';
import { RestoreRefusalNote } from './restore-refusal-note';
import { RestoredActions, RestoredAnswer } from './restored-answer';
import { SavedTextList } from './saved-text-list';

interface RestoreAnswerDialogProps {
  readonly projectId: string;
  readonly onClose: () => void;
}

/** Takes an AI's answer and shows it with the real values in place. Each opening begins anew: nothing of it is kept. */
export function RestoreAnswerDialog({ projectId, onClose }: RestoreAnswerDialogProps) {
  const { t } = useTranslation();
  const ask = useConfirm();
  // The initializer runs once per mount, so the model and what was typed survive each render. It
  // also means that a projectId changed later would not reach the model.
  const [restoring] = useState(() => {
    // The wrapper calls writeText as a method of the clipboard; passed on by itself it would lose
    // its receiver and fail.
    const copy = (text: string) => navigator.clipboard.writeText(text);
    return new RestoreAnswer(projectId, { bridge: window.quorvan, ask, copy });
  });
  // The void keeps the promise from being returned, since React would take a returned value for
  // the cleanup function.
  useEffect(() => void restoring.loadSavedTexts(), [restoring]);
  // While savedTexts is null neither the notice nor the list shows; an empty list brings the
  // notice, a filled one the list.
  const { savedTexts, listFailed, answer, busy, reply } = useModel(restoring);
  // Both are getters worked out from the state, so they have to be read at each render. Editing
  // the answer makes shown null although the reply is kept. The button is only marked as disabled
  // and can still be clicked; restore itself returns early when canRestore is false.
  const { shown, canRestore } = restoring;
  const answerId = useId();
  return (
    <Dialog
      onClose={onClose}
      title={t('review.restore.title')}
      className="w-220"
      footer={shown && <RestoredActions restoring={restoring} shown={shown} onClose={onClose} />}
    >
      <p className="text-ink-2">{t('review.restore.intro')}</p>
      {savedTexts?.length === 0 && <p className="callout mt-3">{t('review.restore.noSnapshots')}</p>}
      {listFailed && (
        <p role="alert" className="callout callout-bad mt-3">
          {t('review.restore.listFailed')}
        </p>
      )}
      <label htmlFor={answerId} className="mt-4 mb-1.5 block text-sm font-medium">
        {t('review.restore.answerLabel')}
      </label>
      <textarea
        id={answerId}
        ref={takeFocus}
        rows={6}
        spellCheck={false}
        className="field block font-mono text-sm"
        value={answer}
        onChange={({ target }) => restoring.write(target.value)}
      />
      <div className="mt-2 flex justify-end">
        <Button
          variant={shown ? 'outline' : 'default'}
          className="aria-disabled:opacity-50"
          aria-disabled={!canRestore} // it keeps the focus while it works
          onClick={() => void restoring.restore()}
        >
          {busy && <LoaderCircle className="animate-spin" />}
          {t('review.restore.button')}
        </Button>
      </div>
      {reply?.ok === false && <RestoreRefusalNote refusal={reply} />}
      {savedTexts && savedTexts.length > 0 && <SavedTextList restoring={restoring} savedTexts={savedTexts} />}
      {shown && <RestoredAnswer restoring={restoring} shown={shown} />}
    </Dialog>
  );
}
