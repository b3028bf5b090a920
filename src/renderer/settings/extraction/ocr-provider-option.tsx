/*
 * Draws one reading engine as a radio choice with a line below that tells its readiness. It holds
 * no state: the parent decides what is selected and what ready means.
 */
import { CircleCheck, TriangleAlert } from 'lucide-react';
import type { OcrProvider } from '../../../shared/extraction';
import { RadioChoice } from '../../shell/parts/radio-choice';

interface OcrProviderOptionProps {
  /**
   * Set on the wrapping element, which makes the option a target to scroll to.
   */
  readonly id: string;
  /**
   * Becomes the radio's value. The group name is fixed as 'ocrProvider', so options on the same
   * page exclude each other.
   */
  readonly name: OcrProvider;
  readonly label: string;
  readonly description: string;
  readonly selected: boolean;
  readonly onSelect: () => void;
  /**
   * Changes only the colour and icon; an engine that isn't ready can still be selected.
   */
  readonly ready: boolean;
  /** How ready it is, in words. */
  readonly readiness: string;
}

/** One engine to read pages with, and whether it can. */
export function OcrProviderOption(props: OcrProviderOptionProps) {
  const { name, label, description, selected, onSelect, ready, readiness } = props;
  return (
    <div id={props.id} className="scroll-mt-4">
      <RadioChoice
        name="ocrProvider"
        value={name}
        title={label}
        description={description}
        checked={selected}
        onChange={onSelect}
      >
        <span className={`mt-2 flex items-center gap-1.5 text-xs ${ready ? 'text-good' : 'text-warn'}`}>
          {ready ? (
            <CircleCheck aria-hidden className="size-3.5" />
          ) : (
            <TriangleAlert aria-hidden className="size-3.5" />
          )}
          {readiness}
        </span>
      </RadioChoice>
    </div>
  );
}
