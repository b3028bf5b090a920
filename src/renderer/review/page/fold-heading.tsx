import { ChevronDown, ChevronUp } from 'lucide-react';
import { Button } from '../../shell/parts/button';
import { controlName } from '../../shell/parts/control-name';

interface FoldHeadingProps {
  readonly text: string;
  /** What a press does, such as "Collapse spans". */
  readonly action: string;
  readonly open: boolean;
  readonly onToggle: () => void;
}

/** Heads a panel below the document, and folds it. */
export const FoldHeading = ({ text, action, open, onToggle }: FoldHeadingProps) => (
  <h2>
    <Button
      variant="ghost"
      className="-ml-1.5 h-7 px-1.5 font-semibold text-ink tabular-nums"
      title={action}
      aria-label={controlName(text, action)}
      aria-expanded={open}
      onClick={onToggle}
    >
      {open ? <ChevronDown /> : <ChevronUp />}
      {text}
    </Button>
  </h2>
);
