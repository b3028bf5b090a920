import { chatApps, isChatApp } from '../../../shared/chat-apps';
import type { RestoreKind, SnapshotUse } from '../../../shared/restore';
import { formatMoment } from '../../shell/language/format';
import { i18n } from '../../shell/language/i18n';
import type { SavedText } from './restore-answer';

const { t } = i18n;

/** What became of a placeholder. */
export const outcomeLabel = (kind: RestoreKind): string => t(`review.restore.kind.${kind}`);

const labelOfUse = ({ purpose, target }: SnapshotUse): string =>
  t(`review.restore.use.${purpose}`, { target: isChatApp(target) ? chatApps[target].name : target });

/** How the text was used last, when, and the code in its placeholders. */
export const savedTextLabel = ({ uses: [last], lastUsedAt, createdAt, namespace }: SavedText): string =>
  t('review.restore.row', {
    what: last ? labelOfUse(last) : t('review.restore.use.none'),
    when: formatMoment(lastUsedAt || createdAt),
    code: namespace,
  });

/** Its placeholders look like those of texts that can be restored, but name none. */
export const copiedFromViewNote = (): string =>
  t('review.restore.fromView', { copy: t('review.packs.copy'), askAi: t('review.packs.title') });
