/*
 * Turns a raw error text into one translated sentence. A text with a code goes to
 * `failureMessage`; any other is first reduced to the sentence inside its JSON, if it has one, and
 * then held against the ordered rules. A new rule therefore takes over whatever it matches from
 * the rules below it: `EACCES: permission denied` already stops at the rule for 403.
 */
import type { ParseKeys } from 'i18next';
import { parseCodedError } from '../../../shared/coded-errors';
import { failureMessage } from './failure-message';
import { i18n } from './i18n';

/** What the messages of engines, services and file systems mean to the user. The first rule that matches decides. */
export const pageFailureRules: readonly { readonly test: RegExp; readonly key: ParseKeys }[] = [
  { test: /503|high demand|overloaded|unavailable|capacity/i, key: 'failure.page.overloaded' },
  { test: /429|rate.limit|too many requests|quota exceeded|resource.exhausted/i, key: 'failure.page.rateLimited' },
  { test: /401|unauthorized|invalid.*key|authentication|api.key/i, key: 'failure.page.badKey' },
  { test: /403|forbidden|permission denied|access denied/i, key: 'failure.page.accessDenied' },
  { test: /400|bad request|invalid.*request/i, key: 'failure.page.rejected' },
  { test: /timeout|timed?\s*out|ETIMEDOUT|ECONNABORTED/i, key: 'failure.page.timeout' },
  { test: /ECONNREFUSED|ENOTFOUND|network|DNS|fetch failed|ERR_CONNECTION/i, key: 'failure.page.network' },
  { test: /safety|blocked|content.filter|harmful|RECITATION/i, key: 'failure.page.blocked' },
  { test: /done_reason=length|response truncated/i, key: 'failure.page.truncated' },
  { test: /context.length|token.limit|too long|max.*token/i, key: 'failure.page.tooLarge' },
  { test: /ollama.*not.*running|cannot connect to ollama/i, key: 'failure.page.ollamaDown' },
  { test: /model.*not found|ollama pull/i, key: 'failure.page.modelMissing' },
  { test: /ENOENT|no such file|file.*missing|file not found|not found.*path/i, key: 'failure.page.fileMissing' },
  { test: /EACCES|EPERM|permission/i, key: 'failure.page.filePermission' },
  { test: /consecutive failures/i, key: 'failure.page.repeated' },
  { test: /5\d\d\b|internal.server|server error/i, key: 'failure.page.serverError' },
];

/** The sentence inside a service's JSON answer, or the text itself. */
function messageOf(text: string): string {
  // The caller has trimmed the text, so its first character tells whether it can be a JSON object
  // or array. Neither parses to null, so taking it apart below cannot fail.
  if (!/^[{[]/.test(text)) return text;
  try {
    const { error, message } = JSON.parse(text);
    // `{"error":"x"}` has no inner message and yields `x`. `{"error":{"code":"request timed
    // out"}}` yields no string at all, so the whole text is kept and the timeout rule still finds
    // its words.
    return [error?.message, message, error].find((part) => typeof part === 'string' && part) ?? text;
  } catch {
    // JSON that was cut off is matched as it stands.
    return text;
  }
}

/** Turns the stored error of a page, or of another request, into one short message. Never fails. */
export function pageFailureMessage(
  error: string | null | undefined,
  unknownKey: ParseKeys = 'failure.page.generic',
): string {
  // Null, undefined and "" end here. A text of blanks gets past, is trimmed to "", matches no rule
  // and ends as `unknownKey`.
  if (!error) return i18n.t('failure.page.unexpected');
  const raw = error.trim();
  if (parseCodedError(raw)) return failureMessage(raw, unknownKey);
  const message = messageOf(raw);
  // The patterns have no `g` flag, so `test` keeps no position from one call to the next; with
  // one, the same text could match now and fail the next time.
  return i18n.t(pageFailureRules.find(({ test }) => test.test(message))?.key ?? unknownKey);
}
