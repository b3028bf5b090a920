/*
 * Tells the user that the feedback was not sent and offers its text for copying. An empty
 * `reportText` leaves out the text, its hint and the copy button, so just the notice, the contact
 * line and the close button can remain. The contact line appears when the build has a support
 * address. The result of copying is kept here and changes the button or brings up an alert.
 */
import { Check, Copy } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { supportEmail } from '../../build-settings';
import { Button } from '../../shell/parts/button';
import { Callout } from '../../shell/parts/callout';

interface FeedbackNotSentProps {
  readonly reportText: string;
  readonly onClose: () => void;
}

/** For a build that knows no place to send feedback to: the user can pass the text on. */
export function FeedbackNotSent({ reportText, onClose }: FeedbackNotSentProps) {
  const { t } = useTranslation();
  // Null until a first attempt has ended.
  const [copy, setCopy] = useState<'done' | 'failed' | null>(null);
  // Handling both outcomes in one `then` means a refused clipboard ends as `failed` and is shown,
  // not left as an unhandled rejection. The text stays selectable for copying by hand, and a later
  // attempt replaces the earlier result.
  const copyReport = () =>
    navigator.clipboard.writeText(reportText).then(
      () => setCopy('done'),
      () => setCopy('failed'),
    );
  return (
    <div className="flex flex-col gap-4">
      <Callout role="status" look="warn">
        <h3 className="font-semibold">{t('feedback.notSent.title')}</h3>
        <p>{t('feedback.notSent.message')}</p>
      </Callout>
      {reportText && (
        <>
          <p className="text-sm text-ink-2">{t('feedback.notSent.copyHint')}</p>
          <pre className="max-h-64 overflow-y-auto rounded-md bg-well p-3 font-mono text-xs wrap-anywhere whitespace-pre-wrap select-text">
            {reportText}
          </pre>
        </>
      )}
      {supportEmail && <p className="text-sm text-ink-2">{t('feedback.notSent.contact', { email: supportEmail })}</p>}
      <div className="flex items-center justify-end gap-2">
        {copy === 'failed' && (
          <p role="alert" className="mr-auto text-sm text-bad">
            {t('feedback.notSent.copyFailed')}
          </p>
        )}
        {reportText && (
          <Button variant="outline" onClick={copyReport}>
            {copy === 'done' ? <Check aria-hidden /> : <Copy aria-hidden />}
            {t(copy === 'done' ? 'feedback.notSent.copied' : 'feedback.notSent.copy')}
          </Button>
        )}
        <Button autoFocus onClick={onClose}>
          {t('feedback.notSent.close')}
        </Button>
      </div>
    </div>
  );
}
