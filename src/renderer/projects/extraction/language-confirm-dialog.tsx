/*
 * Lets the user pick a document's language from the OCR languages and confirm or cancel. The
 * choice stays in local state until it is confirmed, and then goes to the caller as a language
 * code. Saving and closing are left to the caller, which reports through isLoading that the answer
 * is on its way; until that ends, the select and both buttons are disabled.
 */
import { LoaderCircle } from 'lucide-react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AlertIcon } from '../../shell/parts/alert-icon';
import { Button } from '../../shell/parts/button';
import { Dialog } from '../../shell/parts/dialog';
import { localLanguageName, ocrLanguages } from './ocr-languages';

interface LanguageConfirmDialogProps {
  readonly onClose: () => void;
  readonly onConfirm: (languageCode: string) => void;
  /** The answer is being saved. */
  readonly isLoading: boolean;
}

/** Asks for a document's language, which could not be recognised. */
export function LanguageConfirmDialog({ onClose, onConfirm, isLoading }: LanguageConfirmDialogProps) {
  const { t } = useTranslation();
  // Confirming without touching the list answers 'en'. The value has to be one of the codes in
  // ocrLanguages, or the select has no option to match it.
  const [language, setLanguage] = useState('en');
  // Shared by the dialog itself and the button in the footer, so both ways of confirming send the
  // language that is selected.
  const confirm = () => onConfirm(language);
  return (
    <Dialog
      onClose={onClose}
      onConfirm={confirm}
      busy={isLoading}
      icon={<AlertIcon type="warning" />}
      title={t('languageConfirm.title')}
      footer={
        <>
          <Button variant="ghost" disabled={isLoading} onClick={onClose}>
            {t('common.cancel')}
          </Button>
          <Button disabled={isLoading} onClick={confirm}>
            {isLoading && <LoaderCircle aria-hidden className="animate-spin" />}
            {t(isLoading ? 'common.saving' : 'languageConfirm.confirm')}
          </Button>
        </>
      }
    >
      <p className="text-ink-2">{t('languageConfirm.description')}</p>
      <label className="mt-5 block text-sm font-medium">
        {t('languageConfirm.selectLabel')}
        <select
          className="field mt-1.5 font-normal"
          disabled={isLoading}
          value={language}
          onChange={(event) => setLanguage(event.target.value)}
        >
          {ocrLanguages.map((each) => (
            <option key={each.code} value={each.code}>
              {`[${each.code.toUpperCase()}] ${localLanguageName(each)}`}
            </option>
          ))}
        </select>
      </label>
      <p className="mt-2 text-sm text-ink-3">{t('languageConfirm.warningNote')}</p>
    </Dialog>
  );
}
