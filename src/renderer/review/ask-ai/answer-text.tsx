import { useTranslation } from 'react-i18next';
import { Button } from '../../shell/parts/button';
import type { AskAi } from './ask-ai';

interface AnswerTextProps {
  readonly askAi: AskAi;
  /** What was asked. */
  readonly label: string;
  readonly text: string;
}

/** An AI's answer as it came, placeholders and all, and the way to the names behind them. */
export function AnswerText({ askAi, label, text }: AnswerTextProps) {
  const { t } = useTranslation();
  return (
    <>
      <section
        aria-label={label}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
        tabIndex={0}
        className="mt-2 max-h-64 overflow-y-auto rounded-md bg-well px-4 py-3 text-sm break-words whitespace-pre-wrap"
      >
        {text}
      </section>
      <Button
        variant="outline"
        className="mt-2 h-8 px-2.5 text-xs"
        onClick={() => askAi.review.set({ answerToRestore: text })}
      >
        {t('review.restore.menu')}
      </Button>
    </>
  );
}
