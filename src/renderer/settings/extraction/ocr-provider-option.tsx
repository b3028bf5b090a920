import { CircleCheck, TriangleAlert } from 'lucide-react';
import type { OcrProvider } from '../../../shared/extraction';

interface OcrProviderOptionProps {
  readonly id: string;
  readonly name: OcrProvider;
  readonly label: string;
  readonly description: string;
  readonly selected: boolean;
  readonly onSelect: () => void;
  readonly ready: boolean;
  /** How ready it is, in words. */
  readonly readiness: string;
}

/** One engine to read pages with, and whether it can. */
export function OcrProviderOption(props: OcrProviderOptionProps) {
  const { name, label, description, selected, onSelect, ready, readiness } = props;
  return (
    <label id={props.id} className="choice scroll-mt-4">
      <input type="radio" name="ocrProvider" value={name} checked={selected} onChange={onSelect} />
      <span className="min-w-0 flex-1 text-sm">
        <span className="block font-medium">{label}</span>
        <span className="mt-0.5 block text-ink-2">{description}</span>
        <span className={`mt-2 flex items-center gap-1.5 text-xs ${ready ? 'text-good' : 'text-warn'}`}>
          {ready ? (
            <CircleCheck aria-hidden className="size-3.5" />
          ) : (
            <TriangleAlert aria-hidden className="size-3.5" />
          )}
          {readiness}
        </span>
      </span>
    </label>
  );
}
