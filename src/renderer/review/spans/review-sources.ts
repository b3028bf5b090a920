import { fileNameOf } from '../../../shared/file-name';
import { firstIndex } from '../../../shared/first-index';
import { overlapsAny } from '../../../shared/overlaps-any';
import { expectsFinds, isLowQuality, type TextRange } from '../../../shared/page-quality';
import type { ReviewSource, ReviewSpan } from '../../../shared/review';

/** Neighbouring sources that come from the same file. */
interface SourceGroup {
  /** The file's name, or null for sources that name no file. */
  readonly label: string | null;
  /** The place of the first source in the whole list. */
  readonly first: number;
  readonly sources: readonly ReviewSource[];
}

/** What the text pane shows: one source, or all of a group. */
export interface SelectedUnit {
  readonly kind: 'group' | 'unit';
  readonly i: number;
}

export function groupSources(sources: readonly ReviewSource[]): SourceGroup[] {
  const groups: { label: string | null; first: number; sources: ReviewSource[] }[] = [];
  let path: string | null = null;
  sources.forEach((source, index) => {
    const own = source.group ?? null;
    const last = groups.at(-1);
    if (last && own === path) last.sources.push(source);
    else groups.push({ label: own === null ? null : fileNameOf(own), first: index, sources: [source] });
    path = own;
  });
  return groups;
}

/** Where a source begins in the text. Only `textRange` is exact where blank pages stand before it. */
export const sourceStart = ({ textRange, startOffset }: ReviewSource, textLength: number): number =>
  Math.min(textRange?.start ?? startOffset, textLength);

/** The sources that the units of one kind begin with. */
const unitStarts = (sources: readonly ReviewSource[], kind: SelectedUnit['kind']): readonly ReviewSource[] =>
  kind === 'unit' ? sources : groupSources(sources).map((group) => group.sources[0]!);

/** The stretch from one unit to the next, or null when there is no such unit. */
function stretchOf(units: readonly ReviewSource[], i: number, textLength: number): TextRange | null {
  const [source, next] = [units[i], units[i + 1]];
  if (!source) return null;
  const start = sourceStart(source, textLength);
  return { start, end: Math.max(start, next ? sourceStart(next, textLength) : textLength) };
}

/** What a review opens with: the first file with a find that nobody has decided on, else the first with any find. */
export function firstUnit(
  sources: readonly ReviewSource[],
  spans: readonly ReviewSpan[],
  textLength: number,
): SelectedUnit {
  const files = unitStarts(sources, 'group');
  const firstWith = (some: readonly ReviewSpan[]) => {
    const holdsSpan = overlapsAny(some);
    return files.findIndex((_file, i) => {
      const { start, end } = stretchOf(files, i, textLength)!;
      return holdsSpan(start, end);
    });
  };
  const undecided = firstWith(spans.filter(({ decision }) => decision === 'pending'));
  return { kind: 'group', i: Math.max(0, undecided < 0 ? firstWith(spans) : undecided) };
}

/** How many finds of each source nobody has decided on yet. */
export function countPendingBySource(
  sources: readonly ReviewSource[],
  spans: readonly ReviewSpan[],
  textLength: number,
): readonly number[] {
  const starts = sources.map((source) => sourceStart(source, textLength));
  const counts = sources.map(() => 0);
  for (const { start, decision } of spans) {
    const source = firstIndex(starts, (each) => each > start) - 1;
    if (decision === 'pending' && source >= 0) counts[source]!++;
  }
  return counts;
}

/** Where a unit stands in a list that was read anew, or null when it has gone. */
export function findUnitAgain(
  selected: SelectedUnit | null,
  before: readonly ReviewSource[],
  now: readonly ReviewSource[],
): SelectedUnit | null {
  const known = selected && unitStarts(before, selected.kind)[selected.i];
  if (!known) return null;
  const i = unitStarts(now, selected.kind).findIndex(
    ({ kind, index, group }) =>
      group === known.group && (selected.kind === 'group' || (kind === known.kind && index === known.index)),
  );
  return i < 0 ? null : { kind: selected.kind, i };
}

/** The stretch of text on show, or null while the user has to pick one of several sources. */
export function currentRange(
  sources: readonly ReviewSource[],
  selected: SelectedUnit | null,
  textLength: number,
): TextRange | null {
  if (sources.length <= 1) return { start: 0, end: textLength };
  if (!selected) return null;
  return stretchOf(unitStarts(sources, selected.kind), selected.i, textLength);
}

/** Whether a span belongs to what is on show. */
export const isInRange = ({ start }: Pick<ReviewSpan, 'start'>, range: TextRange | null): boolean =>
  range !== null && start >= range.start && start < range.end;

/** The places of the sources that were read poorly. */
export const lowQualitySources = (sources: readonly ReviewSource[]): number[] =>
  sources.flatMap(({ quality }, index) => (isLowQuality(quality) ? [index] : []));

/** The places of the pages that hold words but no span. */
export function zeroSpanPages(sources: readonly ReviewSource[], spans: readonly ReviewSpan[]): ReadonlySet<number> {
  const holdsSpan = overlapsAny(spans);
  const isBare = ({ kind, quality, textRange }: ReviewSource) =>
    kind === 'page' &&
    quality !== undefined &&
    expectsFinds(quality) &&
    !(textRange && holdsSpan(textRange.start, textRange.end));
  return new Set(sources.flatMap((source, index) => (isBare(source) ? [index] : [])));
}
