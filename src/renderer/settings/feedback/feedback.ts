import type { FeedbackSubmission, FeedbackSubmitResult } from '../../../shared/app';
import type { Bridge } from '../../../shared/channels';
import { Model } from '../../model';
import { failureMessage } from '../../shell/language/failure-message';
import { i18n } from '../../shell/language/i18n';

export type FeedbackType = FeedbackSubmission['type'];

/** What a form holds. The lines of the log, which only a bug report has, are no part of the form's data. */
export type FilledForm = FeedbackSubmission['data'] & Pick<FeedbackSubmission, 'includeLogs' | 'logsText'>;

interface FeedbackState {
  readonly step: 'type' | 'form' | 'success' | 'not-sent';
  readonly type: FeedbackType | null;
  readonly submitting: boolean;
  /** Why the last attempt failed, for the user. */
  readonly error: string | null;
  /** What would have been sent if this build knew where to. */
  readonly reportText: string;
}

/** The way from "What is it about?" to "Thank you". */
export class Feedback extends Model<FeedbackState> {
  readonly #bridge: Pick<Bridge, 'feedback'>;

  constructor(bridge: Pick<Bridge, 'feedback'>) {
    super({ step: 'type', type: null, submitting: false, error: null, reportText: '' });
    this.#bridge = bridge;
  }

  readonly choose = (type: FeedbackType): void => this.update({ step: 'form', type });

  readonly goBack = (): void => this.update({ step: 'type', type: null });

  readonly submit = async ({ includeLogs = false, logsText, ...data }: FilledForm): Promise<void> => {
    const { type } = this.state;
    if (!type) return;
    this.update({ submitting: true, error: null });
    const logs = includeLogs ? { includeLogs, logsText } : { includeLogs };
    const change = await this.#bridge.feedback
      .submit({ type, data, includeContext: true, ...logs })
      .then(changeAfter, () => ({ error: i18n.t('feedback.error.networkError') }));
    this.update({ ...change, submitting: false });
  };
}

function changeAfter({ success, error, reportText }: FeedbackSubmitResult): Partial<FeedbackState> {
  if (success) return { step: 'success' };
  if (error === 'not-configured') return { step: 'not-sent', reportText: reportText ?? '' };
  return { error: failureMessage(error, 'feedback.error.submitFailed') };
}
