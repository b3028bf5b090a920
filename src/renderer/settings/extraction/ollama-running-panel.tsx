/*
 * Leads from a running server to a first usable model. It picks one model to offer from the
 * hardware's recommendation, lists installed ones above it if there are any, and folds the
 * remaining downloads away below. After a successful download extraction selects the model, and
 * the parent panel then shows the ready view in place of this one.
 */
import { Download } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { defaultVisionModel, downloadableVisionModels, sameModelId } from '../../../shared/vision-models';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import { Disclosure } from '../disclosure';
import type { ContentExtraction } from './content-extraction';
import { DownloadProgress } from './download-progress';
import { DownloadableModels } from './downloadable-models';
import { InstalledModels } from './installed-models';
import { filterModelsByMemory } from './ollama-models';

/** The server runs, but none of its models is in use: it offers one for this computer, and those that are there. */
export function OllamaRunningPanel({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  // The status is used below without a null check, which holds because the server panel renders
  // this only while the status says running.
  const { gpuInfo, ollamaStatus } = useModel(extraction);
  const { isRunning } = useModel(extraction.download);
  const recommended = gpuInfo?.recommendation.recommendedModel ?? defaultVisionModel;
  // The recommended model is taken as it is if it can be downloaded, with no memory check here.
  // Otherwise the first one that fits steps in: with 8192 MB and models needing 9000 and 4000,
  // that is the second. If none fits, offered is undefined and the button stays disabled, which is
  // what makes its non-null assertion hold. The offered id is left out of the list below so that
  // it doesn't appear twice.
  const offered =
    downloadableVisionModels.find(({ id }) => sameModelId(id, recommended)) ??
    filterModelsByMemory(downloadableVisionModels, gpuInfo)[0];
  return (
    <>
      {ollamaStatus!.models.length > 0 && <InstalledModels extraction={extraction} />}
      <div className="flex flex-wrap items-center justify-between gap-3 rounded-md bg-well p-4">
        <div>
          <p>
            {t('settings.ollama.hardwareFit')}{' '}
            <span className="font-medium">{offered?.name ?? t('settings.ollama.noDownloadFit')}</span>{' '}
            <span className="text-ink-2">({offered?.size ?? '~5 GB'})</span>
          </p>
          <p className="mt-0.5 text-xs text-ink-3">{t('settings.ollama.hardwareNotQuality')}</p>
        </div>
        {!isRunning && (
          <Button size="sm" disabled={!offered} onClick={() => extraction.download.start(offered!.id)}>
            <Download aria-hidden />
            {t('settings.ollama.downloadModel')}
          </Button>
        )}
      </div>
      <DownloadProgress download={extraction.download} />
      <Disclosure title={t('settings.ollama.showOtherOptions')}>
        <DownloadableModels extraction={extraction} except={offered?.id} />
      </Disclosure>
    </>
  );
}
