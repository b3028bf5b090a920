import { parseRecord } from '../../shared/is-record';
import type { OcrCharacter } from '../ocr/ocr-engine';

/** Where a list of characters begins: with the first thing that it tells of somebody, in front of it the name. */
const listStart = /(?:\[characters:\s*)?(?:\{\s*)?(?:"[^"\n]+"\s*:\s*)?\{\s*"gender"\s*:/i;
/** Nothing but JSON, of which the last text may be cut off. */
const onlyJson = /^(?:"(?:[^"\\]|\\.)*"|[[\]{},:\s\d.-]|true|false|null)*(?:"[^"]*)?$/;

/**
 * Earlier versions asked models for the people in a story, who were listed as JSON after a page's text. Cuts that list
 * off, whole or in pieces. JSON that the page itself shows stays, since more of the page follows it or it tells of
 * other things.
 */
export function splitCharacterBlock(answer: string): { text: string; characters: OcrCharacter[] } {
  const start = listStart.exec(answer);
  const list = start && answer.slice(start.index);
  if (!list || !onlyJson.test(list.replace(/^\[characters:/i, '['))) return { text: answer.trim(), characters: [] };
  const people = parseRecord(list.slice(list.indexOf('{'), list.lastIndexOf('}') + 1)) ?? {};
  return {
    text: answer.slice(0, start.index).trim(),
    characters: Object.entries(people).flatMap(([name, person]) =>
      typeof person === 'object' ? [{ ...unknownCharacter, ...person, name }] : [],
    ),
  };
}

const unknownCharacter = { gender: 'unknown', age: 'unknown', traits: [], description: '' };
