/*
 * Lets the user pick the engine for reading page images and shows beside each one whether it is
 * ready. Readiness is worked out on each render from the server's status and the chosen model, and
 * nothing of it is stored. A choice goes through chooseProvider, which saves it and then has the
 * server checked if it was 'ollama'. Only with that engine chosen do the address error and the
 * server panel appear.
 */
import { CircleCheck, Monitor, ShieldCheck, TriangleAlert } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { builtInOcr } from '../../../shared/ocr-providers';
import { useModel } from '../../model';
import { Callout } from '../../shell/parts/callout';
import { RadioChoice } from '../../shell/parts/radio-choice';
import { useFailureNotice } from '../use-failure-notice';
import type { ContentExtraction } from './content-extraction';
import { OllamaServerPanel } from './ollama-server-panel';

/** Chooses what reads page images, and sets up the server for local vision models. */
export function ContentExtractionSection({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  const notice = useFailureNotice();
  const { ollamaStatus, ollamaUrlError } = useModel(extraction);
  // The provider and the model are models of their own inside extraction, so each needs its own
  // subscription: a change of one of them is not an update of extraction's state.
  const { value: provider } = useModel(extraction.ocrProvider);
  const { value: selectedModel } = useModel(extraction.selectedModel);
  // Keeping this apart from isOllamaReady lets the text below tell two causes apart. A running
  // server with a chosen model but localOnly false gives hasModel true and isOllamaReady false,
  // which reads as cloudOn; a missing status or model reads as ollamaSetup.
  const hasModel = ollamaStatus?.running === true && selectedModel !== '';
  const isOllamaReady = hasModel && ollamaStatus.localOnly;
  // The refusal by the main process wins over the local check. isLocalAddress is a plain getter on
  // the typed address; it stays current because typing updates extraction, which renders this
  // again.
  const addressError =
    ollamaUrlError ?? (extraction.isLocalAddress ? null : t('settings.ocrLocal.remoteOllamaRejected'));
  // The names double as radio values and as parts of translation keys and element ids, so a new
  // engine needs its Label and Desc texts. The const assertion keeps them as literal types, which
  // chooseProvider and the typed keys rely on.
  const engines = [
    { name: builtInOcr, isReady: true, readiness: t('settings.ocrLocal.tesseractReady') },
    {
      name: 'ollama',
      isReady: isOllamaReady,
      readiness: isOllamaReady
        ? t('settings.ocrLocal.ollamaReady', { model: selectedModel })
        : t(hasModel ? 'settings.ollama.cloudOn' : 'settings.ocrLocal.ollamaSetup'),
    },
  ] as const;
  return (
    <div className="flex flex-col gap-4">
      <p className="text-sm text-ink-2">{t('settings.ocrDesc')}</p>
      <fieldset className="flex flex-col gap-2">
        <legend className="mb-2 flex items-center gap-2 text-xs font-medium text-ink-3">
          <Monitor aria-hidden className="size-3.5" />
          {t('settings.ocrLocal.heading')}
          {provider === 'ollama' && !isOllamaReady && <TriangleAlert aria-hidden className="size-3.5 text-warn" />}
        </legend>
        {engines.map(({ name, isReady, readiness }) => (
          <div key={name} id={`contentExtraction-${name}`} className="scroll-mt-4">
            <RadioChoice
              name="ocrProvider"
              value={name}
              title={t(`settings.ocrLocal.${name}Label`)}
              description={t(`settings.ocrLocal.${name}Desc`)}
              checked={provider === name}
              onChange={() => notice(t('ocrModal.provider'), extraction.chooseProvider(name))}
            >
              <span
                className={`mt-2 flex items-center gap-1.5 text-xs [&>svg]:size-3.5 ${isReady ? 'text-good' : 'text-warn'}`}
              >
                {isReady ? <CircleCheck aria-hidden /> : <TriangleAlert aria-hidden />}
                {readiness}
              </span>
            </RadioChoice>
          </div>
        ))}
        <p className="mt-1 flex items-start gap-2 text-xs text-ink-3">
          <ShieldCheck aria-hidden className="mt-px size-3.5 flex-none" />
          {t('settings.ocrLocal.verifiedLocalOnlyNote')}
        </p>
      </fieldset>
      {provider === 'ollama' && addressError && <Callout look="bad">{addressError}</Callout>}
      {provider === 'ollama' && <OllamaServerPanel extraction={extraction} />}
    </div>
  );
}
