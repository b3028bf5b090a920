import { CircleAlert, Monitor, ShieldCheck, TriangleAlert } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import type { OcrProvider } from '../../../shared/extraction';
import { isLocalOllamaUrl } from '../../../shared/local-ollama';
import { useModel } from '../../model';
import { useFailureNotice } from '../use-failure-notice';
import type { ContentExtraction } from './content-extraction';
import { OcrProviderOption } from './ocr-provider-option';
import { OllamaServerPanel } from './ollama-server-panel';

/** Chooses what reads page images, and sets up the server for local vision models. */
export function ContentExtractionSection({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  const notice = useFailureNotice();
  const { ollamaStatus, ollamaBaseUrl, ollamaUrlError } = useModel(extraction);
  const { value: provider } = useModel(extraction.ocrProvider);
  const { value: selectedModel } = useModel(extraction.selectedModel);
  const isOllamaReady = ollamaStatus?.running === true && selectedModel !== '';
  const addressError =
    ollamaUrlError ?? (isLocalOllamaUrl(ollamaBaseUrl) ? null : t('settings.ocrLocal.remoteOllamaRejected'));
  const choose = (name: OcrProvider) => () => notice(t('ocrModal.provider'), extraction.chooseProvider(name));
  return (
    <div className="flex flex-col gap-4">
      <p className="text-sm text-ink-2">{t('settings.ocrDesc')}</p>
      <fieldset className="flex flex-col gap-2">
        <legend className="mb-2 flex items-center gap-2 text-xs font-medium text-ink-3">
          <Monitor aria-hidden className="size-3.5" />
          {t('settings.ocrLocal.heading')}
          {provider === 'ollama' && !isOllamaReady && <TriangleAlert aria-hidden className="size-3.5 text-warn" />}
        </legend>
        <OcrProviderOption
          id="contentExtraction-tesseract"
          name="tesseract"
          label={t('settings.ocrLocal.tesseractLabel')}
          description={t('settings.ocrLocal.tesseractDesc')}
          selected={provider === 'tesseract'}
          onSelect={choose('tesseract')}
          ready
          readiness={t('settings.ocrLocal.tesseractReady')}
        />
        <OcrProviderOption
          id="contentExtraction-ollama"
          name="ollama"
          label={t('settings.ocrLocal.ollamaLabel')}
          description={t('settings.ocrLocal.ollamaDesc')}
          selected={provider === 'ollama'}
          onSelect={choose('ollama')}
          ready={isOllamaReady}
          readiness={
            isOllamaReady
              ? t('settings.ocrLocal.ollamaReady', { model: selectedModel })
              : t('settings.ocrLocal.ollamaSetup')
          }
        />
        <p className="mt-1 flex items-start gap-2 text-xs text-ink-3">
          <ShieldCheck aria-hidden className="mt-px size-3.5 flex-none" />
          {t('settings.ocrLocal.verifiedLocalOnlyNote')}
        </p>
      </fieldset>
      {provider === 'ollama' && addressError && (
        <p role="alert" className="callout callout-bad">
          <CircleAlert aria-hidden />
          {addressError}
        </p>
      )}
      {provider === 'ollama' && <OllamaServerPanel extraction={extraction} />}
    </div>
  );
}
