import { memo, useMemo } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import type { PiiLabel } from '../../../shared/pii';
import type { PseudonymisedText } from '../../../shared/pseudonymise-text';
import { tokenText } from '../../../shared/snapshot-tokens';
import { labelTone } from '../page/labels';
import { TextBlockView } from './text-block-view';
import { dealToBlocks, splitIntoBlocks } from './text-blocks';

interface Token extends TextRange {
  readonly label: PiiLabel;
}

const drawToken = ({ label }: Token, text: string) => (
  <span className="token" style={labelTone(label)}>
    {text}
  </span>
);

/** The text as it would leave Quorvan, its placeholders in the colours of what they stand for. */
export const RedactedText = memo(function RedactedText({ output }: { readonly output: PseudonymisedText }) {
  const blocks = useMemo(() => splitIntoBlocks(output.text, { start: 0, end: output.text.length }), [output]);
  const tokens = useMemo(() => {
    const labels = new Map(output.tokens.map(({ body, label }) => [body, label]));
    return output.runs
      .filter(({ outputStart }) => outputStart >= 0)
      .map(({ outputStart: start, body }): Token => {
        return { start, end: start + tokenText(null, body).length, label: labels.get(body)! };
      });
  }, [output]);
  const dealt = useMemo(() => dealToBlocks(blocks, tokens), [blocks, tokens]);
  return (
    <div className="review-text">
      {blocks.map((block, index) => (
        <TextBlockView key={block.start} block={block} ranges={dealt[index]!} mark={drawToken} />
      ))}
    </div>
  );
});
