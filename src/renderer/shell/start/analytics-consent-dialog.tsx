import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '../parts/button';
import { Dialog } from '../parts/dialog';
import { websiteUrl } from '../parts/website-url';

/** Asks whether usage events and crash reports may leave the machine. Closing it means no. */
export function AnalyticsConsentDialog({ onClose }: { readonly onClose: () => void }) {
  const { t, i18n } = useTranslation();
  const failedBefore = useRef(false);
  const privacy = websiteUrl(i18n.language, 'privacy/');

  /** An answer that can't be stored leaves the dialog open, but only once: the question comes back at the next start. */
  const answer = async (consent: boolean) => {
    try {
      await window.quorvan.analytics.setConsent(consent);
    } catch (error) {
      if (!failedBefore.current) {
        failedBefore.current = true;
        throw error;
      }
    }
    onClose();
  };

  return (
    <Dialog
      onClose={() => void answer(false)}
      title={t('analytics.consentTitle')}
      footer={
        <>
          <Button variant="ghost" onClick={() => void answer(false)}>
            {t('analytics.decline')}
          </Button>
          <Button onClick={() => void answer(true)}>{t('analytics.enable')}</Button>
        </>
      }
    >
      <p className="text-ink-2">{t('analytics.consentBody')}</p>
      <p className="mt-3 text-xs text-ink-3">{t('analytics.settingsNote')}</p>
      {privacy && (
        <Button variant="link" className="mt-3" onClick={() => void window.quorvan.shell.openExternal(privacy)}>
          {t('analytics.consentLearnMore')}
        </Button>
      )}
    </Dialog>
  );
}
