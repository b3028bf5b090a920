/*
 * Shows what can be asked about a redacted text: a notice that fits the risk, any error, a choice
 * of model for OpenRouter, then the single prompts and the chains of the current mode. The state
 * is in one AskAi, which this dialog starts when it opens and passes on to each row. The rows do
 * the asking; the dialog itself only loads the list of models.
 */
import clsx from 'clsx';
import { TriangleAlert } from 'lucide-react';
import { useEffect, useId } from 'react';
import { useTranslation } from 'react-i18next';
import type { RedactionMode } from '../../../shared/pii';
import { promptChains, promptPacks } from '../../../shared/prompt-catalogue';
import { useModel } from '../../model';
import { Callout } from '../../shell/parts/callout';
import { Dialog } from '../../shell/parts/dialog';
import type { AskAi } from './ask-ai';
import { chooseHandOffRail } from './choose-provider';
import { PackItemRow } from './pack-item-row';
import { PromptChainRow } from './prompt-chain-row';
import { packDisclaimer } from './prompt-texts';

interface AskAiDialogProps {
  readonly askAi: AskAi;
  readonly mode: RedactionMode;
  readonly onClose: () => void;
}

/**
 * Low risk adds no class, so the notice keeps the plain look of a callout.
 */
const riskLooks = { low: '', medium: 'callout-warn', high: 'callout-bad' } as const;

/** What an AI can be asked about the redacted text, and the ways to hand it over. */
export function AskAiDialog({ askAi, mode, onClose }: AskAiDialogProps) {
  const { t } = useTranslation();
  const { error, capabilities } = useModel(askAi);
  // start returns its own clean-up, which React runs when the dialog closes or gets another AskAi.
  // A snapshot frozen while it was open isn't used after that: the next hand-over freezes again.
  useEffect(() => askAi.start(), [askAi]);
  const { provider, risk } = askAi;
  // The capabilities arrive after the dialog has opened, so the provider may turn into OpenRouter
  // on a later render. That is why it is a dependency.
  useEffect(() => {
    if (provider === 'openrouter') void askAi.loadModels();
  }, [askAi, provider]);
  // The advice depends on the risk and on Ollama, not on a key. At low risk it names the clipboard
  // even where the provider is OpenRouter; at medium risk with Ollama it names the local model.
  const rail = chooseHandOffRail(risk.level, capabilities.ollamaAvailable);
  const items = promptPacks[mode];
  const chains = promptChains[mode];
  // Null for a mode without one, such as "secure".
  const disclaimer = packDisclaimer(mode);
  return (
    <Dialog onClose={onClose} title={t('review.packs.title')} className="w-190">
      <div className={clsx('callout', riskLooks[risk.level])}>
        <TriangleAlert aria-hidden />
        <div>
          <p>{t(`review.packs.route.${rail}`)}</p>
          <p>{t('review.packs.pseudonymisedNote')}</p>
        </div>
      </div>
      {error && (
        <Callout look="bad" className="mt-2">
          {error}
        </Callout>
      )}
      {provider === 'openrouter' && <ModelChoice askAi={askAi} />}
      {items.length === 0 && <p className="mt-4 text-ink-2">{t('review.packs.empty')}</p>}
      <ul className="mt-2 divide-y divide-line">
        {items.map((id) => (
          <PackItemRow key={id} askAi={askAi} mode={mode} id={id} />
        ))}
      </ul>
      {chains.length > 0 && (
        <>
          <h3 className="mt-4 font-semibold">{t('review.packs.chainsTitle')}</h3>
          <ul className="divide-y divide-line">
            {chains.map((chain) => (
              <PromptChainRow key={chain.id} askAi={askAi} chain={chain} />
            ))}
          </ul>
        </>
      )}
      {disclaimer && <p className="mt-2 border-t border-line pt-3 text-xs text-ink-3">{disclaimer}</p>}
    </Dialog>
  );
}

/** Which of the cloud's models runs the prompts. */
function ModelChoice({ askAi }: { readonly askAi: AskAi }) {
  const { t } = useTranslation();
  const id = useId();
  // Without models the select is disabled and holds a single option, whose text tells a running
  // load from an empty result.
  const { models, modelsLoading, modelId } = useModel(askAi);
  return (
    <div className="mt-4 flex items-center gap-3">
      <label htmlFor={id} className="text-sm font-medium">
        {t('review.packs.model')}
      </label>
      <select
        id={id}
        className="field h-9 min-w-0 flex-1"
        disabled={!models.length}
        value={modelId}
        onChange={({ target }) => askAi.chooseModel(target.value)}
      >
        {models.map((model) => (
          <option key={model.id} value={model.id}>
            {model.name}
          </option>
        ))}
        {!models.length && (
          <option value="">{t(modelsLoading ? 'review.packs.modelLoading' : 'review.packs.modelNone')}</option>
        )}
      </select>
    </div>
  );
}
