/*
 * Decides which view of the local server to show, going from the most basic condition to the most
 * specific. Without a running server it prompts to install one, during the first look at the
 * hardware it shows a spinner, and after that the chosen model decides between the ready and the
 * running panel. The status, the flag and the model all come from extraction, so a finished check
 * moves the view on by itself.
 */
import { CircleCheck, LoaderCircle, TriangleAlert } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { ollamaSite } from '../../build-settings';
import { useModel } from '../../model';
import { Callout } from '../../shell/parts/callout';
import type { ContentExtraction } from './content-extraction';
import { isOllamaVersionOlder, minimumOllamaVersion } from './ollama-models';
import { OllamaReadyPanel } from './ollama-ready-panel';
import { OllamaRunningPanel } from './ollama-running-panel';
import { OllamaServerSettings } from './ollama-server-settings';

/** The local server for vision models: whether it runs, what it has, and where it is. */
export function OllamaServerPanel({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  // isDetectingGPU starts true and turns false when the first detection ends, even a failed one.
  // Later checks don't raise it again, so the panels stay in place while they run.
  const { ollamaStatus, isDetectingGPU } = useModel(extraction);
  const { value: selectedModel } = useModel(extraction.selectedModel);
  // The server settings stand outside the conditions, so the address can still be corrected when
  // no server answers. localOnly changes only the heading: the panels below it depend on the model
  // alone.
  return (
    <div className="flex flex-col gap-4 rounded-md border border-line p-4 text-sm">
      {!ollamaStatus?.running ? (
        <NotDetected />
      ) : isDetectingGPU ? (
        <p role="status" className="flex items-center gap-2 text-ink-2">
          <LoaderCircle aria-hidden className="size-4 animate-spin" />
          {t('settings.ollama.detecting')}
        </p>
      ) : (
        <>
          <p className="flex items-center gap-2 font-medium">
            {ollamaStatus.localOnly ? (
              <>
                <CircleCheck aria-hidden className="size-4 text-good" />
                {t(selectedModel ? 'settings.ollama.ready' : 'settings.ollama.running')}
              </>
            ) : (
              <>
                <TriangleAlert aria-hidden className="size-4 text-warn" />
                {t('settings.ollama.cloudOn')}
              </>
            )}
            {ollamaStatus.version && <span className="font-normal text-ink-3">v{ollamaStatus.version}</span>}
          </p>
          <OutdatedWarning version={ollamaStatus.version} />
          {selectedModel ? (
            <OllamaReadyPanel extraction={extraction} />
          ) : (
            <OllamaRunningPanel extraction={extraction} />
          )}
        </>
      )}
      <OllamaServerSettings extraction={extraction} />
    </div>
  );
}

/**
 * Also shown before the first check has answered, because a null status counts as not running.
 */
function NotDetected() {
  const { t } = useTranslation();
  return (
    <div className="flex flex-wrap items-center justify-between gap-3">
      <div>
        <p className="flex items-center gap-2 font-medium">
          <TriangleAlert aria-hidden className="size-4 text-warn" />
          {t('settings.ollama.notDetected')}
        </p>
        <p className="mt-1 text-ink-2">{t('settings.ollama.installPrompt')}</p>
      </div>
      <a className="btn btn-outline btn-sm" href={ollamaSite} target="_blank" rel="noreferrer">
        {t('settings.ollama.openOllama')}
      </a>
    </div>
  );
}

function OutdatedWarning({ version }: { readonly version?: string }) {
  const { t } = useTranslation();
  // A server that reports no version gets no warning. '0.19.3' is older than the minimum of 0.20.0
  // and warns, '0.20.0-rc1' counts as 0.20.0 and doesn't. Text with no version in it counts as
  // 0.0.0, so it warns too.
  if (!version || !isOllamaVersionOlder(version, minimumOllamaVersion)) return null;
  return (
    <Callout look="warn">
      {t('settings.ollama.outdated', { version, min: minimumOllamaVersion })}{' '}
      <a className="link" href={ollamaSite} target="_blank" rel="noreferrer">
        {t('settings.ollama.downloadUpdate')}
      </a>
    </Callout>
  );
}
