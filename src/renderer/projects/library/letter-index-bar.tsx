/*
 * Draws a row of toggle buttons, one for all letters and one for each letter given, and leaves the
 * choice itself to the parent.
 */
import { useTranslation } from 'react-i18next';
import { useOneStop } from '../../shell/parts/use-one-stop';

interface LetterIndexBarProps {
  readonly letters: readonly string[];
  /** Null for all. */
  readonly activeLetter: string | null;
  /**
   * Gets null from the first button. Pressing the active letter reports that letter again and does
   * not clear it.
   */
  readonly onLetterClick: (letter: string | null) => void;
}

export function LetterIndexBar({ letters, activeLetter, onLetterClick }: LetterIndexBarProps) {
  const { t } = useTranslation();
  const oneStop = useOneStop();
  return (
    <div {...oneStop} className="flex flex-wrap gap-1">
      {[null, ...letters].map((letter) => (
        <button
          key={letter}
          type="button"
          tabIndex={-1}
          aria-pressed={letter === activeLetter}
          className="chip h-7 min-w-7 justify-center not-aria-pressed:bg-transparent not-aria-pressed:hover:bg-well"
          onClick={() => onLetterClick(letter)}
        >
          {letter ?? t('statusFilter.all')}
        </button>
      ))}
    </div>
  );
}
