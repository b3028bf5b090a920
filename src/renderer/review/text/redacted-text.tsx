/*
 * Turns pseudonymised output into coloured text blocks. The output text is cut into blocks, the
 * runs become tokens with offsets and a label, and the tokens are dealt to the blocks they reach
 * into before TextBlocksView draws them. Each step is memoised on the one before, so scrolling
 * alone computes none of them again.
 */
import { memo, useMemo } from 'react';
import type { TextRange } from '../../../shared/page-quality';
import type { PiiLabel } from '../../../shared/pii';
import type { PseudonymisedText } from '../../../shared/pseudonymise-text';
import { tokenText } from '../../../shared/snapshot-tokens';
import { labelTone } from '../labels';
import { dealToBlocks, splitIntoBlocks } from './text-blocks';
import { TextBlocksView, useBlocksInView } from './text-blocks-view';

interface Token extends TextRange {
  readonly label: PiiLabel;
}

const drawToken = ({ label, start }: Token, text: string) => (
  <span key={start} className="token" style={labelTone(label)}>
    {text}
  </span>
);

interface RedactedTextProps {
  readonly output: PseudonymisedText;
  readonly scroller: Element;
}

/** The text as it would leave Quorvan, its placeholders in the colours of what they stand for. */
export const RedactedText = memo(function RedactedText({ output, scroller }: RedactedTextProps) {
  const blocks = useMemo(() => splitIntoBlocks(output.text, { start: 0, end: output.text.length }), [output]);
  const tokens = useMemo(() => {
    const labels = new Map(output.tokens.map(({ body, label }) => [body, label]));
    // Runs with a negative `outputStart` are left out. Nothing sorts the rest, and dealToBlocks
    // needs them in text order.
    return output.runs
      .filter(({ outputStart }) => outputStart >= 0)
      .map(({ outputStart: start, body }): Token => {
        // A token of 8 characters at 40 covers 40 to 48.
        return { start, end: start + tokenText(null, body).length, label: labels.get(body)! };
      });
  }, [output]);
  const dealt = useMemo(() => dealToBlocks(blocks, tokens), [blocks, tokens]);
  const inView = useBlocksInView(blocks, scroller);
  return (
    <div className="review-text">
      <TextBlocksView blocks={blocks} inView={inView} ranges={dealt} mark={drawToken} />
    </div>
  );
});
