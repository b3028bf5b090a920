/*
 * Sums up the outcomes that occurred at least once and lists the places that were not plain exact
 * matches or that need review. A click on a row scrolls the restored text to that place and
 * selects it. The link between the two is the index of the diagnostic, which the pane has to carry
 * as data-place.
 */
import { memo, type RefObject } from 'react';
import { type RestoreApplyResult, restoreKinds } from '../../../shared/restore';
import { glide } from '../../shell/parts/glide';
import { useOneStop } from '../../shell/parts/use-one-stop';
import { outcomeLabel } from './restore-labels';

interface PlacesToCheckProps {
  /** Where the restored text stands. */
  readonly pane: RefObject<HTMLElement | null>;
  readonly result: RestoreApplyResult['result'];
}

/** What became of the placeholders, and a way to each that needs a second look. */
export const PlacesToCheck = memo(function PlacesToCheck({ pane, result }: PlacesToCheckProps) {
  const { counts, diagnostics } = result;
  const oneStop = useOneStop<HTMLUListElement>();
  // The index counts all diagnostics, including those without a row. That is why the list maps
  // them to null: filtering first would shift the numbers and lead to the wrong place. An index
  // with no element in the pane throws here.
  const show = (index: number) => {
    const place = pane.current!.querySelector(`[data-place="${index}"]`)!;
    place.scrollIntoView({ block: 'center', behavior: glide() });
    getSelection()?.selectAllChildren(place);
  };
  const summary = restoreKinds
    .filter((kind) => counts[kind] > 0)
    .map((kind) => `${outcomeLabel(kind)}: ${counts[kind]}`);
  return (
    <div className="text-sm">
      <p className="text-ink-2">{summary.join(' · ')}</p>
      <ul {...oneStop} className="mt-1 max-h-40 overflow-y-auto empty:hidden">
        {diagnostics.map(({ kind, raw, needsReview }, index) =>
          kind === 'exact' && !needsReview ? null : (
            // biome-ignore lint/suspicious/noArrayIndexKey: the places of an answer never change
            <li key={index} className="source-row">
              <button type="button" tabIndex={-1} className="row w-full" onClick={() => show(index)}>
                <span className="min-w-0 truncate">
                  <span className="font-mono text-xs text-ink">{raw}</span> · {outcomeLabel(kind)}
                </span>
              </button>
            </li>
          ),
        )}
      </ul>
    </div>
  );
});
