/*
 * Draws a disclosure with the server's address and the context window used for extraction. Both
 * values come from `extraction` and its `contextWindow` setting through `useModel`, so the
 * component keeps no copy of its own. An edit of the address goes straight to `setOllamaBaseUrl`,
 * and the button beside it calls `connect`. A newly chosen size goes through
 * `contextWindow.change`, whose result is handed to the failure notice.
 */
import { RefreshCw } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { defaultOllamaUrl } from '../../../shared/local-ollama';
import { useModel } from '../../model';
import { IconButton } from '../../shell/parts/icon-button';
import { Disclosure } from '../disclosure';
import { useFailureNotice } from '../use-failure-notice';
import type { ContentExtraction } from './content-extraction';

const contextWindows = [2048, 4096, 8192];

/** Where the server is, and how much its models read at once. It stays while the server comes and goes. */
export function OllamaServerSettings({ extraction }: { readonly extraction: ContentExtraction }) {
  const { t } = useTranslation();
  const notice = useFailureNotice();
  const { ollamaBaseUrl } = useModel(extraction);
  const { value: contextWindow } = useModel(extraction.contextWindow);
  // Without a value the select shows 8192. This is for display alone: nothing is written until the
  // user picks a size.
  const shown = contextWindow ?? 8192;
  // Keeps the current value selectable when it is not one of the usual sizes: 16384 gives 2048,
  // 4096, 8192, 16384, while 4096 adds nothing because the set drops the duplicate. The comparator
  // is needed, as a plain `sort` compares numbers as text.
  const choices = [...new Set([...contextWindows, shown])].sort((a, b) => a - b);
  return (
    <div className="border-t border-line pt-4">
      <Disclosure title={t('settings.ollama.advancedSettings')}>
        <div className="flex flex-wrap gap-4">
          <div className="min-w-60 flex-1">
            <label htmlFor="ollamaBaseUrl" className="font-medium">
              {t('settings.ollama.url')}
            </label>
            <div className="mt-1.5 flex gap-2">
              <input
                id="ollamaBaseUrl"
                type="url"
                className="field"
                spellCheck={false}
                placeholder={defaultOllamaUrl}
                value={ollamaBaseUrl}
                onChange={({ target }) => extraction.setOllamaBaseUrl(target.value)}
              />
              <IconButton
                icon={RefreshCw}
                label={t('common.retry')}
                variant="outline"
                className="size-10"
                onClick={extraction.connect}
              />
            </div>
          </div>
          <label className="block font-medium">
            {t('settings.ollama.contextWindow')}
            <select
              className="field mt-1.5 block w-40 font-normal"
              value={shown}
              onChange={({ target }) =>
                notice(t('settings.ollama.contextWindow'), extraction.contextWindow.change(Number(target.value)))
              }
            >
              {choices.map((tokens) => (
                <option key={tokens}>{tokens}</option>
              ))}
            </select>
          </label>
        </div>
      </Disclosure>
    </div>
  );
}
