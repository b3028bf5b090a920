/*
 * Turns a refusal into a callout: a mild one when the user can act on it, a plain failure with its
 * code otherwise.
 */
import { useTranslation } from 'react-i18next';
import type { RestoreRefusal } from '../../../shared/restore';
import { Callout } from '../../shell/parts/callout';
import { copiedFromViewNote } from './restore-labels';

/** Why an answer was not restored. Where the user can choose a saved text, it says so. */
export function RestoreRefusalNote({ refusal }: { readonly refusal: RestoreRefusal }) {
  const { t } = useTranslation();
  const { code, namespaces = [] } = refusal;
  // All three texts are built at each render, whatever the code, so namespaces needs its empty
  // default for join. A code without an entry falls through to the failure below.
  const choices: Readonly<Record<string, string>> = {
    CHOOSE_SNAPSHOT: t('review.restore.chooseMany'),
    UNKNOWN_CODE: t('review.restore.unknownCode', { codes: namespaces.join(', ') }),
    NO_CODE: `${t('review.restore.noCode')} ${copiedFromViewNote()}`,
  };
  return choices[code] ? (
    <Callout role="status" look="warn" className="mt-3">
      {choices[code]}
    </Callout>
  ) : (
    <Callout look="bad" className="mt-3">
      {t('review.restore.failed', { code })}
    </Callout>
  );
}
