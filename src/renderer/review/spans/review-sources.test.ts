/*
 * Checks how a list of sources is cut into stretches of text, grouped by file, and matched with
 * spans. Most cases share one small scan of four pages from two files, with two blank pages in the
 * middle. Expected values are places in a list, counted from 0, not page numbers.
 */
import { expect, it } from 'vitest';
import type { ReviewSource } from '../../../shared/review';
import { readMarkedSpans } from '../../testing/read-marked-spans';
import {
  countPendingBySource,
  currentRange,
  findUnitAgain,
  firstUnit,
  groupSources,
  zeroSpanPages,
} from './review-sources';

/**
 * `startOffset` is only the fallback for a missing `textRange`, so the scan below lets the two
 * disagree to show which one is used.
 */
const page = (index: number, startOffset: number, start: number, end: number, group?: string): ReviewSource => ({
  kind: 'page',
  index,
  label: `Page ${index}`,
  startOffset,
  textRange: { start, end },
  group,
  quality: { pageScore: 'good', wordCount: 10, confirmed: false },
});

const text = 'Hello\n\nWorld';
const scan = [
  page(1, 0, 0, 5, '/scans/a.pdf'),
  page(2, 7, 5, 5, '/scans/a.pdf'),
  page(3, 9, 5, 5, 'C:\\scans\\b.pdf'),
  page(4, 11, 7, 12, 'C:\\scans\\b.pdf'),
];

it('shows each source its own text, blank pages before it or not', () => {
  const shown = (kind: 'unit' | 'group', i: number) => {
    const range = currentRange(scan, { kind, i }, text.length);
    return range && text.slice(range.start, range.end);
  };
  // Pages 2 and 3 both start at 5. A unit ends where the next one starts, so page 2 is empty and
  // page 3 gets the line breaks from 5 to 7.
  expect([0, 1, 2, 3, 4].map((i) => shown('unit', i))).toEqual(['Hello', '', '\n\n', 'World', null]);
  expect([0, 1].map((i) => shown('group', i))).toEqual(['Hello', '\n\nWorld']);
  expect(currentRange(scan, null, text.length)).toBeNull();
  // A single source shows the whole text without a selection, even though its own range lies past
  // the end.
  expect(currentRange([page(1, 40, 40, 40)], null, text.length)).toEqual({ start: 0, end: 12 });
});

it('stays inside the text where only an estimate is known', () => {
  // Page 4 falls back to its offset 11, which is cut to the text length of 10 and leaves an empty
  // stretch.
  const lost = scan.map((source) => ({ ...source, textRange: null }));
  expect(currentRange(lost, { kind: 'unit', i: 3 }, 10)).toEqual({ start: 10, end: 10 });
});

it('groups neighbours of one file, under its name', () => {
  // The last page comes from the first file again, but other pages stand between, so it starts a
  // group of its own.
  const mixed = [page(0, 0, 0, 0), ...scan, page(9, 0, 0, 0, '/scans/a.pdf')];
  expect(groupSources(mixed).map(({ label, first, sources }) => [label, first, sources.length])).toEqual([
    [null, 0, 1],
    ['a.pdf', 1, 2],
    ['b.pdf', 3, 2],
    ['a.pdf', 5, 1],
  ]);
});

it('opens the file where decisions are due, and after that what was open', () => {
  const { spans } = readMarkedSpans('Hello\n\n{private_person:World}');
  expect(firstUnit(scan, spans, text.length)).toEqual({ kind: 'group', i: 1 });
  const decided = { ...spans[0]!, start: 0, end: 5, decision: 'accepted' } as const;
  // The first file holds an accepted span, yet the pending one in the second file wins.
  expect(firstUnit(scan, [decided, ...spans], text.length)).toEqual({ kind: 'group', i: 1 });
  expect(firstUnit(scan, [decided], text.length)).toEqual({ kind: 'group', i: 0 });
  expect(countPendingBySource(scan, [decided, ...spans], text.length)).toEqual([0, 0, 0, 1]);
  expect(firstUnit(scan, [], text.length)).toEqual({ kind: 'group', i: 0 });

  // Page 3 moves from place 2 to 1, while the second file stays at 1 because page 2 still
  // represents the first file.
  const withoutFirstPage = scan.slice(1);
  const again = (kind: 'unit' | 'group', i: number) => findUnitAgain({ kind, i }, scan, withoutFirstPage)?.i;
  expect([again('unit', 0), again('unit', 2), again('group', 1)]).toEqual([undefined, 1, 1]);
});

it('finds the pages with words but no span', () => {
  const { spans } = readMarkedSpans('Hello\n\n{private_person:World}');
  const poor = { ...scan[0]!, quality: { pageScore: 'poor', wordCount: 90, confirmed: false } } as const;
  const short = { ...scan[0]!, quality: { pageScore: 'good', wordCount: 9, confirmed: false } } as const;
  // Without a text range no span can be matched to the page, so it counts as bare although its
  // text has one.
  const lost = { ...scan[3]!, textRange: null };
  expect([...zeroSpanPages([scan[0]!, scan[3]!, poor, short, lost], spans)]).toEqual([0, 4]);
});
