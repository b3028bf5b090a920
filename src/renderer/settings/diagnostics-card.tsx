/*
 * Offers two ways to get at diagnostic data: opening the logs folder, and copying a text bundle to
 * the clipboard. Both go through the diagnostics bridge and keep a small flag of their own for the
 * button's look. Failures of either are written to the console and not shown in the card.
 */
import { Check, Copy, FolderOpen, Stethoscope } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '../shell/parts/button';
import { failureOf } from './failure-of';
import { SettingsCard } from './settings-card';

/** What helps somebody else to see why something went wrong. */
export function DiagnosticsCard() {
  const { t } = useTranslation();
  const [isOpening, setOpening] = useState(false);
  const [isCopied, setCopied] = useState(false);
  // The functions are taken off their object and called bare, so they must not depend on this.
  const { openLogsFolder, getBundle } = window.quorvan.diagnostics;

  const openLogs = async () => {
    setOpening(true);
    // The failure comes back as a value, null meaning success, so the line that enables the button
    // again is reached in both cases.
    const failure = await failureOf(openLogsFolder());
    if (failure !== null) console.error('[Settings] Failed to open logs folder:', failure);
    setOpening(false);
  };
  const copyDiagnostics = async () => {
    // Covers both steps, fetching the bundle and writing to the clipboard. If either rejects, the
    // tick never appears, because the flag is set only after both are done.
    try {
      const { text } = await getBundle();
      await navigator.clipboard.writeText(text);
      setCopied(true);
      setTimeout(() => setCopied(false), 2000);
    } catch (error) {
      console.error('[Settings] Failed to copy diagnostics:', error);
    }
  };
  return (
    <SettingsCard
      icon={<Stethoscope aria-hidden />}
      title={t('settings.diagnostics.title')}
      description={t('settings.diagnostics.description')}
      below={
        <>
          <div className="flex flex-wrap gap-2">
            <Button variant="outline" size="sm" disabled={isOpening} onClick={openLogs}>
              <FolderOpen aria-hidden />
              {t('settings.diagnostics.openLogs')}
            </Button>
            <Button variant="outline" size="sm" onClick={copyDiagnostics}>
              {isCopied ? <Check aria-hidden /> : <Copy aria-hidden />}
              {t(isCopied ? 'settings.diagnostics.copied' : 'settings.diagnostics.copyDiagnostics')}
            </Button>
          </div>
          <p className="mt-3 text-xs text-ink-3">{t('settings.diagnostics.note')}</p>
        </>
      }
    />
  );
}
