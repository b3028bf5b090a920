/*
 * Draws one prompt with its ways out: run by a model, copied, or opened in a chat app. Each button
 * starts a function that writes its outcome into the shared model under this row's key, and the
 * row reads its message, answer and copied mark back from there.
 */
import { Check, Copy } from 'lucide-react';
import { useTranslation } from 'react-i18next';
import { chatAppIds, chatApps } from '../../../shared/chat-apps';
import type { RedactionMode } from '../../../shared/pii';
import { useModel } from '../../model';
import { Button } from '../../shell/parts/button';
import { AnswerText } from './answer-text';
import type { AskAi } from './ask-ai';
import { handOverPrompt } from './hand-over-prompt';
import { packItemDescription, packItemTitle } from './prompt-texts';
import { RunButton } from './run-button';
import { runPackItem } from './run-pack-item';

interface PackItemRowProps {
  readonly askAi: AskAi;
  /**
   * Has to be the review's current mode: the texts are looked up with this one, but the key is
   * built from the review's own.
   */
  readonly mode: RedactionMode;
  readonly id: string;
}

/** One question for an AI: run it here, copy it, or open it in a chat app. */
export function PackItemRow({ askAi, mode, id }: PackItemRowProps) {
  const { t } = useTranslation();
  const state = useModel(askAi);
  // With a cloud provider and no model chosen, `provider` is set while `generator` is null. The
  // run button then shows but can't be pressed.
  const { provider, generator } = askAi;
  const key = askAi.keyOf(id);
  const title = packItemTitle(mode, id);
  const message = state.messages[key];
  // A failed run sets only the message, so an older answer can stand below the reason why the new
  // one didn't come.
  const result = state.results[key];
  // Without `as const`, `variant` would widen to `string` and lose its literal type when it is
  // spread into the buttons.
  const small = { variant: 'outline', className: 'h-8 min-w-8 px-2 text-xs' } as const;
  return (
    <li aria-label={title} className="py-3">
      <div className="flex items-center gap-4">
        <div className="min-w-0 flex-1">
          <h3 className="font-medium">{title}</h3>
          <p className="text-sm text-ink-2">{packItemDescription(mode, id)}</p>
        </div>
        <div className="flex flex-none gap-1.5">
          {provider && (
            <RunButton
              title={t(provider === 'openrouter' ? 'review.packs.runCloud' : 'review.packs.runLocal')}
              running={state.runningItem === key}
              disabled={state.runningItem !== null || !generator}
              onClick={() => void runPackItem(askAi, id)}
            />
          )}
          <Button
            {...small}
            title={t('review.packs.copy')}
            aria-label={t('review.packs.copy')}
            onClick={() => void handOverPrompt(askAi, id)}
          >
            {state.copied === key ? <Check className="text-good" /> : <Copy />}
          </Button>
          {chatAppIds.map((app) => (
            <Button
              key={app}
              {...small}
              title={t(chatApps[app].hint)}
              onClick={() => void handOverPrompt(askAi, id, app)}
            >
              {chatApps[app].button}
            </Button>
          ))}
        </div>
      </div>
      {message && (
        <p role="alert" className="mt-2 text-sm text-bad">
          {message}
        </p>
      )}
      {result && <AnswerText label={title} text={result} />}
    </li>
  );
}
