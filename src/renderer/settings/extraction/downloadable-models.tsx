/*
 * Lists the vision models on offer for download, narrowed to what fits the memory and isn't there
 * yet. The server's status and the detected hardware come from extraction, so the list shrinks by
 * itself once a check finds a new model on the server. A press hands the id to the shared
 * download.
 */
import { Download } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { downloadableVisionModels, sameModelId } from '../../../shared/vision-models';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import type { ContentExtraction } from './content-extraction';
import { filterModelsByMemory } from './ollama-models';

interface DownloadableModelsProps {
  readonly extraction: ContentExtraction;
  readonly title?: string;
  /** The id of a model that is offered elsewhere. */
  readonly except?: string;
}

/** The models that this computer can carry and the server doesn't have yet. */
export function DownloadableModels({ extraction, title, except }: DownloadableModelsProps) {
  const { t } = useTranslation();
  const { ollamaStatus, gpuInfo } = useModel(extraction);
  // One download runs at a time, so a running one disables every button of the list, not just its
  // own.
  const { isRunning } = useModel(extraction.download);
  const known = [except ?? '', ...(ollamaStatus?.models ?? []).map(({ name }) => name)];
  // Memory comes first, then what is known is dropped. A detected GPU with 8192 MB keeps models
  // that need up to 8192; without a GPU, 16384 MB of system memory gives the same limit. While
  // gpuInfo is null there is no limit, and all models pass the first filter.
  const models = filterModelsByMemory(downloadableVisionModels, gpuInfo).filter(
    ({ id }) => !known.some((name) => sameModelId(name, id)),
  );
  return (
    <section>
      {title && <h4 className="mb-1 font-medium">{title}</h4>}
      <ul className="divide-y divide-line">
        {models.map(({ id, name, size, description }) => (
          <li key={id} className="flex items-center justify-between gap-4 py-2">
            <span className="text-ink-2">
              <span className="font-medium text-ink">{name}</span> ({size}) — {description}
            </span>
            <Button
              variant="outline"
              size="sm"
              aria-label={`${t('settings.ollama.download')} ${name}`}
              disabled={isRunning}
              onClick={() => extraction.download.start(id)}
            >
              <Download aria-hidden />
              {t('settings.ollama.download')}
            </Button>
          </li>
        ))}
      </ul>
    </section>
  );
}
