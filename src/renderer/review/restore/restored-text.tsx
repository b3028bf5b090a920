/*
 * Turns a restore result into a scrollable run of text in which the places of interest stand out.
 * A segment without a diagnostic is drawn as plain text. A segment with one leads by its number to
 * an entry in the result's diagnostics, and that entry's body leads on to the token details. Place
 * then chooses between a chip, a marked value and text left as it was, with a tooltip to match.
 */
import { memo, type RefObject } from 'react';
import type { RestoreApplyResult, RestoreDiagnostic, RestoreSegment, RestoreTokenInfo } from '../../../shared/restore';
import { i18n } from '../../shell/language/i18n';
import { labelDisplayName } from '../labels';
import { outcomeLabel } from './restore-labels';

const { t } = i18n;

/**
 * The caller owns the ref, so it can reach the section. Marked places in it carry their diagnostic
 * number as data-place.
 */
interface RestoredTextProps {
  readonly pane: RefObject<HTMLElement | null>;
  readonly shown: RestoreApplyResult;
}

/** The restored answer, with a mark on everything that was a placeholder or looked like one. */
export const RestoredText = memo(function RestoredText({ pane, shown }: RestoredTextProps) {
  const { result, tokenInfo } = shown;
  return (
    <section
      ref={pane}
      aria-label={t('review.restore.title')}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
      tabIndex={0}
      className="review-text restored-text max-h-[50vh] overflow-y-auto rounded-md border border-line px-5 py-4"
    >
      {result.segments.map((segment, index) => {
        // Compared with undefined because 0 is a valid diagnostic number; a truthiness test would
        // leave the first place unmarked.
        if (segment.diagnostic === undefined) return segment.text;
        // The number is an index, so segments and diagnostics must come from the same result and
        // keep their order.
        const place = result.diagnostics[segment.diagnostic]!;
        const info = tokenInfo[place.body ?? ''];
        // biome-ignore lint/suspicious/noArrayIndexKey: the segments of an answer never change
        return <Place key={index} segment={segment} place={place} info={info} />;
      })}
    </section>
  );
});

interface PlaceProps {
  readonly segment: RestoreSegment;
  readonly place: RestoreDiagnostic;
  readonly info: RestoreTokenInfo | undefined;
}

function Place({ segment, place, info }: PlaceProps) {
  const { kind, body, label } = place;
  // Comes first because a withheld place shows a translated note with its body instead of the
  // segment's text.
  if (kind === 'withheld') {
    return (
      <span data-place={segment.diagnostic} className="chip font-mono" title={label && labelDisplayName(label)}>
        {t('review.restore.hidden', { body })}
      </span>
    );
  }
  const wordFormHint = t('review.restore.wordFormMayDiffer');
  const isGlued = Boolean(place.attachedBefore || place.attachedAfter);
  // An exact match that touches no other text counts as restored. The same match with
  // attachedAfter set becomes restored-check if the segment holds a value, and left-alone if not.
  const look = kind === 'exact' && !isGlued ? 'restored' : segment.kind === 'value' ? 'restored-check' : 'left-alone';
  const hints = [
    info && labelDisplayName(info.label),
    info?.forms.join(' / '),
    kind === 'normalised' && t('review.restore.checkForm'),
    isGlued && t('review.restore.checkForm'),
  ];
  // A value lists its hints, such as "label | form / form", with the absent ones filtered out.
  // Text that holds no value says what became of it instead.
  const title = segment.kind === 'value' ? hints.filter(Boolean).join(' | ') : outcomeLabel(kind);
  return (
    <>
      <span data-place={segment.diagnostic} className={look} title={title}>
        {segment.text}
      </span>
      {segment.kind === 'value' && info?.wordFormMayDiffer && (
        <span role="img" className="word-form" aria-label={wordFormHint} title={wordFormHint} />
      )}
    </>
  );
}
