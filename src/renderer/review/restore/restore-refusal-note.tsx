import { CircleAlert, TriangleAlert } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import type { RestoreRefusal } from '../../../shared/restore';

/** Why an answer was not restored. Where the user can choose a saved text, it says so. */
export function RestoreRefusalNote({ refusal }: { readonly refusal: RestoreRefusal }) {
  const { t } = useTranslation();
  const { code, namespaces = [] } = refusal;
  const choices: Readonly<Record<string, string>> = {
    CHOOSE_SNAPSHOT: t('review.restore.chooseMany'),
    UNKNOWN_CODE: t('review.restore.unknownCode', { codes: namespaces.join(', ') }),
    NO_CODE: t('review.restore.noCode'),
  };
  return choices[code] ? (
    <p role="status" className="callout callout-warn mt-3">
      <TriangleAlert aria-hidden />
      {choices[code]}
    </p>
  ) : (
    <p role="alert" className="callout callout-bad mt-3">
      <CircleAlert aria-hidden />
      {t('review.restore.failed', { code })}
    </p>
  );
}
