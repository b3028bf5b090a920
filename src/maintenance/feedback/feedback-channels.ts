/*
 * Takes feedback from the window, builds a chat message from it and posts it, and decides when to
 * ask the user for a rating. A preview remembers the log excerpt it showed, so that a later submit
 * can send the same text unchanged. That excerpt and the time of the last success live in memory
 * for as long as the registration does, while the prompt's state is kept in the settings store.
 */
import { release } from 'node:os';
import { join } from 'node:path';
import type { Shell } from '../../desktop/shell';
import type { FeedbackContext, FeedbackSubmission, FeedbackSubmitResult } from '../../shared/app';
import { formatCodedError } from '../../shared/coded-errors';
import type { Analytics, SettingsStore } from '../../shared/services';
import { LOGS_FOLDER } from '../../shared/user-data';
import { collectRecentErrors, prepareLogsText } from '../recent-log';
import { buildFeedbackMessage } from './feedback-message';
import { postFeedbackWebhook } from './post-feedback';
import { codeSections, feedbackMessageToText } from './slack-blocks';

const shortestPause = 60_000;
const documentsForPrompt = 3;
const countKey = 'feedback.completedAudiobookCount';
const shownKey = 'feedback.milestonePromptShown';
const dismissedKey = 'feedback.milestonePromptDismissed';

/** Sends what users tell us, and shows them beforehand which lines of the log go along. */
export function registerFeedbackHandlers(shell: Shell, store: SettingsStore, analytics: Analytics): void {
  const recentErrors = () => collectRecentErrors(join(shell.app.path('userData'), LOGS_FOLDER));
  // A setting that is missing becomes null.
  const setting = (key: string) => (store.get(key) as string | undefined) ?? null;
  const context = (platform: string): FeedbackContext => ({
    appVersion: shell.app.version,
    platform,
    osVersion: release(),
    ocrProvider: setting('ocrProvider'),
    uiLanguage: setting('ui.language'),
  });
  // Minus infinity lets the first feedback through at once. Zero would refuse it during the first
  // minute of the process, as performance.now() starts near zero.
  let lastSent = Number.NEGATIVE_INFINITY;
  // The excerpt of the latest preview, or null if there was none or it found no errors.
  let shown: string | null = null;

  /** What the user was shown goes as it is. Any other text is scrubbed first. */
  function excerptFor({ includeLogs, logsText }: FeedbackSubmission): string | null {
    if (!includeLogs) return null;
    // Without a text from the window the excerpt is gathered now, and may be null.
    if (typeof logsText !== 'string') return recentErrors();
    return logsText === shown ? shown : prepareLogsText(logsText);
  }

  async function submit(feedback: FeedbackSubmission): Promise<FeedbackSubmitResult> {
    const now = performance.now(); // the clock of the computer may be set back
    if (now - lastSent < shortestPause) {
      return {
        success: false,
        error: formatCodedError('FEEDBACK_TOO_SOON', 'Feedback was sent less than a minute ago'),
      };
    }
    const { type, data, includeContext } = feedback;
    // Only an explicit false leaves the facts out. The release is joined to the platform here
    // because the message prints the platform but not osVersion.
    const facts = includeContext === false ? undefined : context(`${process.platform} ${release()}`);
    const { blocks, attachments } = buildFeedbackMessage(type, data, facts);
    const excerpt = excerptFor(feedback);
    const message = {
      blocks: excerpt ? [...blocks, ...codeSections('Recent log errors:', excerpt)] : blocks,
      attachments,
    };
    const result = await postFeedbackWebhook(message);
    // Nothing was sent, so the user gets the message as text to pass on, and the pause does not
    // start.
    if (result.error === 'not-configured') return { ...result, reportText: feedbackMessageToText(message) };
    if (result.success) {
      // Only a success starts the pause, counted from when the submit began. A failed one may be
      // repeated right away.
      lastSent = now;
      analytics.trackEvent('feedback_sent', { type });
    }
    return result;
  }

  // A count that is missing or not a number becomes 0, and a flag holds only if exactly true is
  // stored.
  const preferences = () => ({
    milestonePromptShown: store.get(shownKey) === true,
    milestonePromptDismissed: store.get(dismissedKey) === true,
    completedAudiobookCount: Number(store.get(countKey)) || 0,
  });

  shell.handle('feedback:submit', (_sender, feedback) => submit(feedback));
  shell.handle('feedback:previewLogs', () => {
    shown = recentErrors();
    return { text: shown };
  });
  shell.handle('feedback:getContext', () => context(process.platform));
  shell.handle('feedback:checkMilestone', () => {
    const { milestonePromptShown, milestonePromptDismissed, completedAudiobookCount: count } = preferences();
    // A count of 2 does not ask yet, 3 does, and either flag stops it for good.
    return { shouldShow: count >= documentsForPrompt && !milestonePromptShown && !milestonePromptDismissed, count };
  });
  shell.handle('feedback:markMilestoneShown', (_sender, dismissed) => {
    // Stored whether or not the user dismissed the prompt, so it is not shown again.
    store.set(shownKey, true);
    if (dismissed === true) store.set(dismissedKey, true);
  });
  shell.handle('feedback:getPreferences', preferences);
  console.log('[Feedback] ready');
}
