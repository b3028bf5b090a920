/*
 * Yields the writers of transcripts and copied chats in two passes over the text. The first takes
 * labels before a colon that occur at least twice and begin with a possible first name. The second
 * takes lines that end in a time, and trusts them only if some speaker returns.
 */
import { possibleFirstNames } from '../../vocabulary/possible-first-names';
import { isPerson } from '../person-checks';
import type { EngineSpan } from '../pii-engine';

/**
 * The newline at the end is only looked at, not consumed, so that the next line can begin its own
 * match with it. The d flag supplies the offsets of the value without its indent.
 */
const head =
  /(?:^|\n)[ \t]{0,9}(?<value>\p{L}[\p{L}\p{M}.'’-]{0,30}(?: [\p{L}\p{M}.'’-]{1,30}){0,3})(?:,? {1,20}|\t)[[(]?\d{1,2}[:.][0-5]\d(?::\d{2})?(?: ?(?:[AaPp][Mm]|Uhr|uur))?[\])]?[ \t]{0,9}(?=\n)/dgu;

/** "Release notes for 2.16" */
const phrase = /^\p{Lu}.* (?!v[ao]n|de[nr]|te[nr]|dell?a?|d[ao]s)\p{Ll}{3}/u;
/** "Marisa: Hello", as transcripts have it */
const line =
  /(?:^|\n)[ \t]{0,9}(?<value>(?<first>\p{Lu}\p{Ll}{2,20})(?: \p{Lu}[\p{L}'’.-]{0,30}){0,2}): (?=["“'(]?\p{L})/dgu;

/** Finds who writes in a copied chat, where names and times stand above the messages: "kathi m.  08:02". */
export function* findSpeakers(text: string): Generator<EngineSpan> {
  const lines = Array.from(text.matchAll(line));
  const once = new Set<string>();
  const again = new Set<string>();
  // The first sighting of a label goes into once, each later one into again.
  for (const { groups } of lines) (once.has(groups!.value!) ? again : once).add(groups!.value!);
  for (const match of lines) {
    const { value, first } = match.groups!;
    if (!again.has(value!) || !possibleFirstNames.has(first!)) continue;
    const [start, end] = match.indices!.groups!.value!;
    yield { start, end, text: value!, label: 'private_person', confidence: 0.85 };
  }
  const heads = Array.from(text.matchAll(head));
  const speakers = new Set(heads.map((match) => match.groups!.value));
  // Three heads by two speakers go on, three by three speakers stop here.
  if (heads.length < 3 || speakers.size === heads.length) return; // a timetable names each thing once
  for (const match of heads) {
    const [start, end] = match.indices!.groups!.value!;
    const value = text.slice(start, end);
    if (isPerson(value) && !phrase.test(value))
      yield { start, end, text: value, label: 'private_person', confidence: 0.8 };
  }
}
