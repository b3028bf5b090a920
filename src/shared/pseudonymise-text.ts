import type { MaskEntry } from './mask-entries';
import type { TextRange } from './page-quality';
import type { PiiLabel } from './pii';
import { identityOf } from './placeholder-numbering';
import { type FormatVersion, tokenBody, tokenText } from './snapshot-tokens';

type RunProvenance = 'seed' | 'echo' | 'merge_tail' | 'manual' | 'legacy';

/** A stretch of the source that one token stands for. */
export interface SnapshotRun {
  readonly ordinal: number;
  readonly body: string;
  readonly sourceStart: number;
  readonly sourceEnd: number;
  /** Where the token stands in the output, or -1 when the run does not start in the window. */
  readonly outputStart: number;
  readonly originalText: string;
  readonly provenance: RunProvenance;
  /** How many further mask entries overlapped into this run. */
  readonly absorbedSpans: number;
}

export interface SnapshotToken {
  readonly body: string;
  readonly label: PiiLabel;
  readonly number: number;
  /** The value that is put back for the token. */
  readonly representative: string;
  readonly representativeKind: 'seed' | 'manual' | 'first_occurrence';
  readonly occurrenceCount: number;
  readonly hasEcho: boolean;
}

export interface PseudonymisedText {
  readonly text: string;
  readonly tokens: readonly SnapshotToken[];
  readonly runs: readonly SnapshotRun[];
  /** True when some spans are too old to say where they came from, so that each form of a name has its own token. */
  readonly legacyGrouping: boolean;
}

interface Run {
  readonly head: MaskEntry;
  readonly start: number;
  end: number;
  absorbed: number;
}

function mergeIntoRuns(source: string, mask: readonly MaskEntry[]): Run[] {
  for (const { start, end } of mask)
    if (!Number.isInteger(start) || !Number.isInteger(end) || start < 0 || end > source.length || start >= end)
      throw new RangeError('SPAN_OUT_OF_RANGE');

  const byPlace = (a: MaskEntry, b: MaskEntry) =>
    a.start - b.start || b.end - a.end || (a.label < b.label ? -1 : Number(a.label > b.label));
  const runs: Run[] = [];
  for (const entry of [...mask].sort(byPlace)) {
    const last = runs.at(-1);
    if (last && entry.start < last.end) {
      last.end = Math.max(last.end, entry.end);
      last.absorbed++;
    } else runs.push({ head: entry, start: entry.start, end: entry.end, absorbed: 0 });
  }
  return runs;
}

function provenanceOf({ origin, mergeTail, propagatedFrom }: MaskEntry): RunProvenance {
  if (origin === 'manual') return 'manual';
  if (mergeTail) return 'merge_tail';
  if (propagatedFrom) return 'echo';
  return origin === null ? 'legacy' : 'seed';
}

/** What the runs of one token have in common. A run without such a thing gets a symbol of its own. */
function groupRuns(runs: readonly (Run & { text: string; provenance: RunProvenance })[]): (string | symbol)[] {
  const isEcho = ({ provenance, absorbed }: (typeof runs)[number]) => provenance === 'echo' && absorbed === 0;
  const own = runs.map(({ head, text }) => identityOf(head.label, text));
  const seeds = new Set(own.filter((key, i) => key && runs[i]!.provenance !== 'merge_tail' && !isEcho(runs[i]!)));

  return runs.map((run, i) => {
    if (run.provenance === 'merge_tail') return Symbol();
    const source = isEcho(run) ? identityOf(run.head.label, run.head.propagatedFrom!) : '';
    return (seeds.has(source) ? source : own[i]) || Symbol();
  });
}

function writeWindow(source: string, runs: readonly Run[], tokenTexts: readonly string[], window: TextRange) {
  const parts: string[] = [];
  let length = 0;
  const append = (part: string) => {
    parts.push(part);
    length += part.length;
  };
  let cursor = window.start;
  const outputStarts = runs.map(({ start, end }, i) => {
    if (start >= window.end) return -1;
    const isInside = start >= window.start;
    if (isInside) append(source.slice(cursor, start));
    const outputStart = isInside ? length : -1;
    if (isInside) append(tokenTexts[i]!);
    cursor = Math.max(cursor, end);
    return outputStart;
  });
  if (cursor < window.end) append(source.slice(cursor, window.end));
  return { text: parts.join(''), outputStarts };
}

/**
 * Puts a token in place of every masked stretch; equal values share one. The same input gives the same output for ever:
 * snapshots store only its hash and are refused when a later version of Quorvan writes anything else.
 * A window cuts the output, never the numbering.
 */
export function pseudonymiseText(
  source: string,
  mask: readonly MaskEntry[],
  options: { readonly namespace: string | null; readonly formatVersion?: FormatVersion; readonly window?: TextRange },
): PseudonymisedText {
  const runs = mergeIntoRuns(source, mask).map((run) => ({
    ...run,
    text: source.slice(run.start, run.end),
    provenance: provenanceOf(run.head),
  }));

  const groups = new Map<string | symbol, { label: PiiLabel; number: number; body: string; runs: typeof runs }>();
  const counts = new Map<PiiLabel, number>();
  const bodies = groupRuns(runs).map((key, i) => {
    const run = runs[i]!;
    let group = groups.get(key);
    if (!group) {
      const { label } = run.head;
      const number = (counts.get(label) ?? 0) + 1;
      counts.set(label, number);
      group = { label, number, body: tokenBody(label, number, options.formatVersion), runs: [] };
      groups.set(key, group);
    }
    group.runs.push(run);
    return group.body;
  });

  const tokens = [...groups.values()].map(({ runs: own, ...token }): SnapshotToken => {
    const chosen = own.find(({ provenance }) => provenance !== 'echo' && provenance !== 'merge_tail');
    return {
      ...token,
      representative: (chosen ?? own[0]!).text,
      representativeKind: !chosen ? 'first_occurrence' : chosen.provenance === 'manual' ? 'manual' : 'seed',
      occurrenceCount: own.length,
      hasEcho: own.some(({ provenance }) => provenance === 'echo'),
    };
  });

  const tokenTexts = bodies.map((body) => tokenText(options.namespace, body));
  const { text, outputStarts } = writeWindow(
    source,
    runs,
    tokenTexts,
    options.window ?? { start: 0, end: source.length },
  );
  return {
    text,
    tokens,
    runs: runs.map((run, ordinal) => ({
      ordinal,
      body: bodies[ordinal]!,
      sourceStart: run.start,
      sourceEnd: run.end,
      outputStart: outputStarts[ordinal]!,
      originalText: run.text,
      provenance: run.provenance,
      absorbedSpans: run.absorbed,
    })),
    legacyGrouping: runs.some(({ provenance }) => provenance === 'legacy'),
  };
}
