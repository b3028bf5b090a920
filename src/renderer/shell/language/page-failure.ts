import type { ParseKeys } from 'i18next';
import { parseCodedError } from '../../../shared/coded-errors';
import { failureMessage } from './failure-message';
import { i18n } from './i18n';

interface PageFailureInfo {
  /** The message in the user's language. */
  readonly friendly: string;
  /** The stored error text. */
  readonly raw: string;
  readonly retryable: boolean;
}

interface PageFailureRule {
  readonly test: RegExp;
  readonly friendlyKey: ParseKeys;
  readonly retryable: boolean;
}

/** What the messages of engines, services and file systems mean to the user. The first rule that matches decides. */
export const pageFailureRules: readonly PageFailureRule[] = [
  {
    test: /503|high demand|overloaded|unavailable|capacity/i,
    friendlyKey: 'failure.page.overloaded',
    retryable: true,
  },
  {
    test: /429|rate.limit|too many requests|quota exceeded|resource.exhausted/i,
    friendlyKey: 'failure.page.rateLimited',
    retryable: true,
  },
  {
    test: /401|unauthorized|invalid.*key|authentication|api.key/i,
    friendlyKey: 'failure.page.badKey',
    retryable: false,
  },
  {
    test: /403|forbidden|permission denied|access denied/i,
    friendlyKey: 'failure.page.accessDenied',
    retryable: false,
  },
  { test: /400|bad request|invalid.*request/i, friendlyKey: 'failure.page.rejected', retryable: false },
  { test: /timeout|timed?\s*out|ETIMEDOUT|ECONNABORTED/i, friendlyKey: 'failure.page.timeout', retryable: true },
  {
    test: /ECONNREFUSED|ENOTFOUND|network|DNS|fetch failed|ERR_CONNECTION/i,
    friendlyKey: 'failure.page.network',
    retryable: true,
  },
  {
    test: /safety|blocked|content.filter|harmful|RECITATION/i,
    friendlyKey: 'failure.page.blocked',
    retryable: false,
  },
  { test: /done_reason=length|response truncated/i, friendlyKey: 'failure.page.truncated', retryable: false },
  {
    test: /context.length|token.limit|too long|max.*token/i,
    friendlyKey: 'failure.page.tooLarge',
    retryable: false,
  },
  { test: /ollama.*not.*running|cannot connect to ollama/i, friendlyKey: 'failure.page.ollamaDown', retryable: true },
  { test: /model.*not found|ollama pull/i, friendlyKey: 'failure.page.modelMissing', retryable: false },
  {
    test: /ENOENT|no such file|file.*missing|file not found|not found.*path/i,
    friendlyKey: 'failure.page.fileMissing',
    retryable: false,
  },
  { test: /EACCES|EPERM|permission/i, friendlyKey: 'failure.page.filePermission', retryable: false },
  { test: /consecutive failures/i, friendlyKey: 'failure.page.repeated', retryable: true },
  { test: /5\d\d\b|internal.server|server error/i, friendlyKey: 'failure.page.serverError', retryable: true },
];

/** The sentence inside a service's JSON answer, or the text itself. */
function messageOf(text: string): string {
  if (!/^[{[]/.test(text)) return text;
  try {
    const { error, message } = JSON.parse(text);
    return [error?.message, message, error].find((part) => typeof part === 'string' && part) ?? text;
  } catch {
    return text;
  }
}

/** Turns the stored error of a page, or of another request, into one short message. Never fails. */
export function mapPageFailure(
  error: string | null | undefined,
  unknownKey: ParseKeys = 'failure.page.generic',
): PageFailureInfo {
  if (!error) return { friendly: i18n.t('failure.page.unexpected'), raw: '', retryable: false };
  const raw = error.trim();
  if (parseCodedError(raw)) return { friendly: failureMessage(raw, unknownKey), raw, retryable: false };
  const message = messageOf(raw);
  const rule = pageFailureRules.find(({ test }) => test.test(message));
  return {
    friendly: i18n.t(rule?.friendlyKey ?? unknownKey),
    raw,
    retryable: rule?.retryable ?? false,
  };
}
