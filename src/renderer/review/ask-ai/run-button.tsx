import { LoaderCircle, Play } from 'lucide-react';
import { Button } from '../../shell/parts/button';
import { controlName } from '../../shell/parts/control-name';

interface RunButtonProps {
  readonly title: string;
  readonly running: boolean;
  readonly disabled: boolean;
  readonly onClick: () => void;
  /** How often the model is asked, when it is more than once. */
  readonly steps?: number;
}

/** Runs a prompt inside Quorvan. It keeps the focus, and can say what it does, while it can't be pressed. */
export const RunButton = ({ title, running, disabled, onClick, steps }: RunButtonProps) => (
  <Button
    variant="outline"
    className="h-8 min-w-8 px-2 text-xs aria-disabled:opacity-50"
    title={title}
    aria-label={steps ? controlName(`${steps}×`, title) : title}
    aria-disabled={disabled}
    onClick={disabled ? undefined : onClick}
  >
    {running ? <LoaderCircle className="animate-spin" /> : <Play />}
    {steps && `${steps}×`}
  </Button>
);
