/*
 * Draws a chain of prompts with one run button, its progress and the answers so far. The run
 * writes each finished step into the shared model, and the row draws from that, so answers appear
 * one by one.
 */
import { useTranslation } from 'react-i18next';
import type { PromptChain } from '../../../shared/prompt-catalogue';
import { useModel } from '../../model';
import { AnswerText } from './answer-text';
import type { AskAi } from './ask-ai';
import { chainDescription, chainTitle, lensLabel } from './prompt-texts';
import { RunButton } from './run-button';
import { runPromptChain } from './run-prompt-chain';

interface PromptChainRowProps {
  readonly askAi: AskAi;
  readonly chain: PromptChain;
}

/** Questions that build on each other, and the answers so far. */
export function PromptChainRow({ askAi, chain }: PromptChainRowProps) {
  const { t } = useTranslation();
  // `runningChain` names one chain for the whole dialog: while it is set, the run button of every
  // chain is disabled, but only the row with that id shows progress.
  const { messages, runningChain, chainOutputs } = useModel(askAi);
  const { provider, generator } = askAi;
  const title = chainTitle(chain.id);
  // There is no entry before the first run. A new run starts with an empty list, so with three
  // steps the progress goes from 0 of 3 to 1 of 3 after the first answer.
  const outputs = chainOutputs[chain.id] ?? [];
  const total = chain.steps.length;
  return (
    <li aria-label={title} className="py-3">
      <div className="flex items-center gap-4">
        <div className="min-w-0 flex-1">
          <h4 className="font-medium">{title}</h4>
          <p className="text-sm text-ink-2">{chainDescription(chain.id)}</p>
        </div>
        <RunButton
          title={t(provider ? 'review.packs.runChain' : 'review.packs.needProvider')}
          running={runningChain === chain.id}
          disabled={runningChain !== null || !generator}
          steps={total}
          onClick={() => void runPromptChain(askAi, chain)}
        />
      </div>
      {messages[chain.id] && (
        <p role="alert" className="mt-2 text-sm text-bad">
          {messages[chain.id]}
        </p>
      )}
      {runningChain === chain.id && (
        <p role="status" className="mt-2 text-sm text-ink-2 tabular-nums">
          {t('review.packs.chainProgress', { done: outputs.length, total })}
        </p>
      )}
      {outputs.map(({ stepId, lens, output }) => (
        <div key={stepId} className="mt-3">
          <h5 className="text-sm font-medium">{lensLabel(lens)}</h5>
          <AnswerText label={lensLabel(lens)} text={output} />
        </div>
      ))}
    </li>
  );
}
