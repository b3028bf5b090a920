/*
 * Shows the running version and what is known of updates, with a button that asks for a new check.
 * One `Updates` model belongs to each mounted card and holds the state; its status carries a
 * translation key instead of text, so the words are chosen here.
 */
import { RefreshCw } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../model';
import { Button } from '../shell/parts/button';
import { SettingsCard } from './settings-card';
import { Updates } from './updates';

export function UpdatesCard() {
  const { t } = useTranslation();
  // The initializer runs for the first render only. A plain `new Updates(...)` would build another
  // model each time.
  const [updates] = useState(() => new Updates(window.quorvan));
  // What `start` returns becomes the effect's cleanup.
  useEffect(() => updates.start(), [updates]);
  const { version, status } = useModel(updates);
  return (
    <SettingsCard
      icon={<RefreshCw aria-hidden />}
      title={t('settings.updates.title')}
      description={t('settings.updates.description')}
      below={
        <p className="flex flex-wrap gap-x-6 text-sm">
          <span>
            <span className="text-ink-2">{t('settings.updates.currentVersion')}</span>{' '}
            <span id="app-version">{version ? `v${version}` : t('settings.updates.loading')}</span>
          </span>
          <span id="update-status" role="status" className="text-ink-2">
            {t(status.key, { version: status.version })}
          </span>
        </p>
      }
    >
      <Button variant="outline" size="sm" onClick={updates.check}>
        {t('settings.updates.check')}
      </Button>
    </SettingsCard>
  );
}
