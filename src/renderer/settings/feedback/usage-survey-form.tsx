/*
 * Builds the two surveys, a rating and a set of questions on usage, on the shared feedback form.
 * Selects and text fields are read by name on submission. The score and the content types are
 * chosen with plain buttons, which form data doesn't cover, so each survey keeps them in state and
 * adds them through `more`. `aria-pressed` tells assistive technology which buttons are chosen.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Feedback } from './feedback';
import { FeedbackForm, type Option, SelectField, TextField } from './feedback-form';

const uses: readonly Option[] = [
  ['personal', 'feedback.usage.useCasePersonal'],
  ['family', 'feedback.usage.useCaseFamily'],
  ['professional', 'feedback.usage.useCaseProfessional'],
  ['educational', 'feedback.usage.useCaseEducational'],
  ['other', 'feedback.usage.useCaseOther'],
];
const frequencies: readonly Option[] = [
  ['daily', 'feedback.usage.frequencyDaily'],
  ['weekly', 'feedback.usage.frequencyWeekly'],
  ['monthly', 'feedback.usage.frequencyMonthly'],
  ['occasionally', 'feedback.usage.frequencyOccasionally'],
];
const contents: readonly Option[] = [
  ['books', 'feedback.usage.contentBooks'],
  ['documents', 'feedback.usage.contentDocuments'],
  ['articles', 'feedback.usage.contentArticles'],
  ['notes', 'feedback.usage.contentNotes'],
];
/**
 * Eleven entries, because both ends count: 0 to 10.
 */
const scores = Array.from({ length: 11 }, (_, score) => score);

interface UsageSurveyFormProps {
  readonly feedback: Feedback;
  readonly type: 'nps' | 'usage';
}

/** Asks for a rating, or for what Quorvan is used for. */
export const UsageSurveyForm = ({ feedback, type }: UsageSurveyFormProps) =>
  type === 'nps' ? <Rating feedback={feedback} /> : <Usage feedback={feedback} />;

/**
 * The buttons need `type="button"`, as a button in a form otherwise submits it, and a click on a
 * score would send the rating.
 */
function Rating({ feedback }: { readonly feedback: Feedback }) {
  const { t } = useTranslation();
  // Null means not chosen yet. It can't be 0, which is a rating of its own.
  const [score, setScore] = useState<number | null>(null);
  // The comparison with null lets a score of 0 be sent; a test for truthiness would block it.
  return (
    <FeedbackForm feedback={feedback} isReady={score !== null} more={() => ({ score })}>
      <fieldset>
        <legend className="text-sm font-medium">{t('feedback.nps.question')}</legend>
        <div className="segments mt-2 flex text-base">
          {scores.map((each) => (
            <button
              key={each}
              type="button"
              className="h-10 flex-1 px-0 tabular-nums"
              aria-pressed={score === each}
              onClick={() => setScore(each)}
            >
              {each}
            </button>
          ))}
        </div>
        <p className="mt-1.5 flex justify-between text-xs text-ink-3">
          <span>{t('feedback.nps.notLikely')}</span>
          <span>{t('feedback.nps.veryLikely')}</span>
        </p>
      </fieldset>
      <TextField text="feedback.nps.likeMost" maxLength={300} rows={3} />
      <TextField text="feedback.nps.improve" maxLength={300} rows={3} />
    </FeedbackForm>
  );
}

/**
 * Neither a headline nor `isReady` is passed, so this survey can be sent as it opens: `personal`,
 * `weekly`, no content types and an empty comment.
 */
function Usage({ feedback }: { readonly feedback: Feedback }) {
  const { t } = useTranslation();
  const [contentTypes, setContentTypes] = useState<readonly string[]>([]);
  // Removes a type that is chosen and appends one that isn't: from `books`, a click on `notes`
  // gives `books, notes`, and another on `books` leaves `notes`. Building a new array matters,
  // since React skips an update that returns the same one. The order is that of the clicks, not of
  // the list.
  const toggle = (type: string) =>
    setContentTypes((chosen) => (chosen.includes(type) ? chosen.filter((each) => each !== type) : [...chosen, type]));
  return (
    <FeedbackForm feedback={feedback} more={() => ({ contentTypes })}>
      <SelectField text="feedback.usage.primaryUse" defaultValue="personal" options={uses} />
      <SelectField text="feedback.usage.frequency" defaultValue="weekly" options={frequencies} />
      <fieldset>
        <legend className="text-sm font-medium">{t('feedback.usage.contentTypes')}</legend>
        <div className="mt-2 flex flex-wrap gap-2">
          {contents.map(([type, text]) => (
            <button
              key={type}
              type="button"
              className="chip h-8 px-3.5 text-sm"
              aria-pressed={contentTypes.includes(type)}
              onClick={() => toggle(type)}
            >
              {t(text)}
            </button>
          ))}
        </div>
      </fieldset>
      <TextField text="feedback.usage.comments" maxLength={300} rows={3} />
    </FeedbackForm>
  );
}
