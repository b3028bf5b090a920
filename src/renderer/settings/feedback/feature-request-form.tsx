/*
 * Builds the form for a feature request out of the shared form parts. The text fields and selects
 * are read by name when the form is sent, and the answer about paying is added through `more`. The
 * categories are the areas of the bug report with one more entry placed before "other".
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { areas, otherArea } from './bug-report-form';
import type { Feedback } from './feedback';
import { FeedbackForm, type Option, SelectField, TextField } from './feedback-form';

const priorities: readonly Option[] = [
  ['nice', 'feedback.feature.priorityNice'],
  ['important', 'feedback.feature.priorityImportant'],
  ['critical', 'feedback.feature.priorityCritical'],
];

export function FeatureRequestForm({ feedback }: { readonly feedback: Feedback }) {
  const { t } = useTranslation();
  // The checkbox has no `name`, so the form's own reading passes it by. Held here, the answer goes
  // out as a real boolean, and as false when the box was never touched.
  const [wouldPay, setWouldPay] = useState(false);
  return (
    <FeedbackForm feedback={feedback} headline="title" more={() => ({ wouldPay })}>
      <TextField text="feedback.feature.title" maxLength={100} required />
      <TextField text="feedback.feature.description" maxLength={500} required rows={4} />
      <TextField text="feedback.feature.useCase" maxLength={300} required rows={3} />
      <div className="flex flex-wrap gap-4 *:grow">
        <SelectField text="feedback.feature.priority" defaultValue="important" options={priorities} />
        <SelectField
          text="feedback.feature.category"
          defaultValue="other"
          options={[...areas, ['performance', 'feedback.feature.categoryPerformance'], otherArea]}
        />
      </div>
      <label className="flex items-center gap-3 text-sm">
        <input type="checkbox" checked={wouldPay} onChange={(event) => setWouldPay(event.target.checked)} />
        {t('feedback.feature.wouldPay')}
      </label>
    </FeedbackForm>
  );
}
