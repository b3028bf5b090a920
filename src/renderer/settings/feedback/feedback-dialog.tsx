/*
 * Shows one step of giving feedback at a time inside a dialog. A `Feedback` model holds the step
 * and the chosen type; the list and the forms call its methods, and the change of state brings up
 * the next view. Both `nps` and `usage` lead to the survey form, which tells them apart by `type`.
 * The two closing views get `onClose` to end the dialog.
 */
import { MessageSquare } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { Dialog } from '../../shell/parts/dialog';
import { BugReportForm } from './bug-report-form';
import { FeatureRequestForm } from './feature-request-form';
import { Feedback } from './feedback';
import { FeedbackNotSent } from './feedback-not-sent';
import { FeedbackSuccess } from './feedback-success';
import { FeedbackTypeList } from './feedback-type-list';
import { UsageSurveyForm } from './usage-survey-form';

/** Lets the user tell what they think of Quorvan. */
export function FeedbackDialog({ onClose }: { readonly onClose: () => void }) {
  const { t } = useTranslation();
  // Kept in state so that re-rendering doesn't start over at the list of types.
  const [feedback] = useState(() => new Feedback(window.quorvan));
  const { step, type, reportText } = useModel(feedback);
  return (
    <Dialog
      onClose={onClose}
      title={t('feedback.title')}
      icon={<MessageSquare aria-hidden className="size-5 text-ink-3" />}
      className="w-150"
    >
      {step === 'type' && <FeedbackTypeList onSelect={feedback.choose} />}
      {step === 'form' && type === 'bug' && <BugReportForm feedback={feedback} />}
      {step === 'form' && type === 'feature' && <FeatureRequestForm feedback={feedback} />}
      {step === 'form' && (type === 'nps' || type === 'usage') && <UsageSurveyForm feedback={feedback} type={type} />}
      {step === 'success' && <FeedbackSuccess type={type} onClose={onClose} />}
      {step === 'not-sent' && <FeedbackNotSent reportText={reportText} onClose={onClose} />}
    </Dialog>
  );
}
