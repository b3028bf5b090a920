/*
 * Shows a restored answer with its warnings, and the footer actions that copy or save it. Both
 * components get the reply as shown and read the rest of the state through useModel, so they
 * follow the model while the reply itself stays the same. The pane ref goes to both RestoredText
 * and PlacesToCheck, which looks up the places in it. Follow-up requests go back through the
 * model, whose next reply arrives as a new shown.
 */
import { Check, TriangleAlert } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { RestoreApplyResult } from '../../../shared/restore';
import { useModel } from '../../model';
import { formatMoment } from '../../shell/language/format';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';
import { glide } from '../../shell/parts/glide';
import { PlacesToCheck } from './places-to-check';
import type { RestoreAnswer } from './restore-answer';
import { copiedFromViewNote } from './restore-labels';
import { RestoredText } from './restored-text';

/**
 * The reply must not be null here, so the dialog renders these parts only while the model's shown
 * has a value.
 */
interface RestoredAnswerProps {
  readonly restoring: RestoreAnswer;
  readonly shown: RestoreApplyResult;
}

/** How many restored values may need another ending where they stand. */
const countWordForms = ({ result, tokenInfo }: RestoreApplyResult): number =>
  result.diagnostics.filter(
    ({ kind, body }) => (kind === 'exact' || kind === 'normalised') && body && tokenInfo[body]?.wordFormMayDiffer,
  ).length;

/** The answer with the values in place, and all that the user should know before relying on it. */
export function RestoredAnswer({ restoring, shown }: RestoredAnswerProps) {
  const { t } = useTranslation();
  // The state's restored tells whether the reply on show was made with credentials.
  const { savedTexts, restored } = useModel(restoring);
  // The effect below hangs on the identity of the reply. Each new reply scrolls the section into
  // view, while a render for another reason, such as the copied mark, leaves the scroll position
  // alone.
  const section = useRef<HTMLElement>(null);
  const pane = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new answer is brought into view
  useEffect(() => void section.current!.scrollIntoView({ behavior: glide() }), [shown]);

  const { result, suggestion } = shown;
  // Counts places and not values: a value that may need another ending and stands in the answer
  // three times adds three. Only exact and normalised matches are counted.
  const wordForms = countWordForms(shown);
  // Undefined while the saved texts are not read, and false when the list no longer holds this
  // one; in both cases the note is left out. This is apart from sourceCurrent, which comes with
  // the reply itself.
  const isEarlier = savedTexts?.some(({ id, current }) => id === shown.snapshotId && !current);
  // The reveal button needs withheld values and a reply made without credentials. Once they were
  // revealed it disappears, even if the count of withheld values is not zero.
  return (
    <section ref={section} className="mt-4 flex flex-col gap-2 border-t border-line pt-4">
      <Callout look="warn">{t('review.restore.banner')}</Callout>
      {!shown.sourceCurrent && (
        <Callout look="bad" icon={TriangleAlert}>
          {t('review.restore.sourceChanged')}
        </Callout>
      )}
      {suggestion && (
        <div className="callout items-center">
          <p className="flex-1">{t('review.restore.suggestion', { when: formatMoment(suggestion.createdAt) })}</p>
          <Button variant="outline" size="sm" onClick={() => void restoring.followSuggestion(suggestion.snapshotId)}>
            {t('review.restore.useSuggestion')}
          </Button>
        </div>
      )}
      <div className="text-sm text-ink-2">
        {wordForms > 0 && <p>{t('review.restore.wordFormSummary', { count: wordForms })}</p>}
        {shown.recognised && <p>{t('review.restore.recognised', { code: shown.namespace })}</p>}
        {isEarlier && <p>{t('review.restore.earlierStateNote')}</p>}
        {shown.legacyGrouping && <p>{t('review.restore.legacyGrouping')}</p>}
        {result.counts.legacy > 0 && (
          <p>
            {t('review.restore.legacyTokens', { count: result.counts.legacy })} {copiedFromViewNote()}
          </p>
        )}
      </div>
      <RestoredText pane={pane} shown={shown} />
      {result.counts.withheld > 0 && !restored.revealCredentials && (
        <Button variant="outline" size="sm" className="self-start" onClick={() => void restoring.reveal(shown)}>
          {t('review.restore.reveal')}
        </Button>
      )}
      <PlacesToCheck pane={pane} result={result} />
    </section>
  );
}

/**
 * Adds the way to close to the props of the answer, as the footer stands outside the section.
 */
interface RestoredActionsProps extends RestoredAnswerProps {
  readonly onClose: () => void;
}

/** The ways out for the restored text. */
export function RestoredActions({ restoring, shown, onClose }: RestoredActionsProps) {
  // Copying joins the segments of the reply on show, whereas saving sends the answer and the id of
  // the saved text over the bridge. Each asks the user first.
  const { t } = useTranslation();
  // The copied mark goes back by itself after 2500 ms. An error stays until a copy or save
  // succeeds or another restore begins.
  const { copied, actionError } = useModel(restoring);
  return (
    <>
      {actionError && (
        <Callout look="bad" className="w-full">
          {actionError}
        </Callout>
      )}
      <p className="w-full text-xs text-ink-3">{t('review.restore.clipboardNote')}</p>
      <Button variant="ghost" onClick={onClose}>
        {t('common.close')}
      </Button>
      <Button variant="outline" onClick={() => void restoring.save(shown)}>
        {t('review.restore.save')}
      </Button>
      <Button onClick={() => void restoring.copy(shown)}>
        {copied && <Check />}
        {t(copied ? 'review.restore.copied' : 'review.restore.copy')}
      </Button>
    </>
  );
}
