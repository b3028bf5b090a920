/*
 * Posts a feedback message as JSON and reports success or the reason for failure as a value, so
 * the caller needs no try.
 */
import type { Outcome } from '../../shared/app';
import { errorMessageOf } from '../../shared/logging/errors';
import type { FeedbackMessage } from './feedback-message';

const patience = 15_000;

/** Sends a message where QUORVAN_FEEDBACK_WEBHOOK_URL says. Without it nothing is sent: "not-configured". */
export async function postFeedbackWebhook(message: FeedbackMessage): Promise<Outcome> {
  // Read at each call, so a changed address takes effect without registering again.
  const url = process.env.QUORVAN_FEEDBACK_WEBHOOK_URL;
  if (!url) {
    console.log(`[Feedback] Slack webhook URL not configured; not sent (${message.blocks.length} blocks)`);
    return { success: false, error: 'not-configured' };
  }
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(message),
      signal: AbortSignal.timeout(patience),
    });
    // fetch resolves for a status such as 500 too, so the refusal has to be told from ok.
    return response.ok ? { success: true } : { success: false, error: `The feedback was refused: ${response.status}` };
  } catch (error) {
    return { success: false, error: errorMessageOf(error) };
  }
}
