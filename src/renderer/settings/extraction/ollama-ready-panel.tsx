/*
 * Shows the model in use, how the hardware will run it, and any download under way. Switching to
 * another model is folded away in a disclosure with the installed and the downloadable models. It
 * reads everything from extraction and changes nothing itself; the lists inside it do that.
 */
import { Zap } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { useModel } from '../../model';
import { Callout } from '../../shell/parts/callout';
import { Disclosure } from '../disclosure';
import type { ContentExtraction } from './content-extraction';
import { DownloadProgress } from './download-progress';
import { DownloadableModels } from './downloadable-models';
import { InstalledModels } from './installed-models';
import { visionModelDisplayName } from './ollama-models';

/** The server runs and has the model that was chosen. */
export function OllamaReadyPanel({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  // There are three cases for the chip. Null means that no hardware result has arrived and shows
  // neither chip, detected true shows GPU, and false shows the CPU text. The strict comparison
  // with false keeps null from passing as "no GPU". The cpuFallback warning is separate and can
  // stand beside the GPU chip.
  const { gpuInfo } = useModel(extraction);
  const { value: selectedModel } = useModel(extraction.selectedModel);
  return (
    <>
      <p className="flex flex-wrap items-center gap-2">
        <span className="text-ink-2">{t('settings.ollama.using')}</span>
        {visionModelDisplayName(selectedModel)}
        {gpuInfo?.gpu.detected && (
          <span className="chip bg-good-soft text-good">
            <Zap aria-hidden />
            GPU
          </span>
        )}
        {gpuInfo?.gpu.detected === false && (
          <span className="chip bg-warn-soft text-warn">{t('settings.ollama.cpuMode')}</span>
        )}
      </p>
      {gpuInfo?.ollamaProcess?.cpuFallback && <Callout look="warn">{t('settings.ollama.cpuWarning')}</Callout>}
      <DownloadProgress download={extraction.download} />
      <Disclosure title={t('settings.ollama.changeModel')}>
        <div className="flex flex-col gap-5">
          <InstalledModels extraction={extraction} />
          <DownloadableModels extraction={extraction} title={t('settings.ollama.downloadMore')} />
        </div>
      </Disclosure>
    </>
  );
}
