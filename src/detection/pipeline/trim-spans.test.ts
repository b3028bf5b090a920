/*
 * Puts one span at a time through trimDetectedSpans and reduces the outcome to a string: the text
 * that is left, or the drop reason in brackets. The table runs in legal mode; the last test
 * changes the mode and sets mergeTail.
 */
import { beforeAll, expect, it } from 'vitest';
import type { PiiLabel, RedactionMode } from '../../shared/pii';
import { ensureStrategiesLoaded } from '../profiles/registry';
import { trimDetectedSpans } from './trim-spans';

// A language whose strategy can't be fetched gets its spans back untrimmed, without an error.
beforeAll(ensureStrategiesLoaded);

/** What is left of a find, or why it was dropped. */
function trim(language: string, label: PiiLabel, text: string, mode: RedactionMode, mergeTail = false): string {
  // Not zero, so that offsets are tested too: cutting "pan " must move the start from 10 to 14.
  const start = 10;
  let reason = '';
  const span = { start, end: start + text.length, text, label, confidence: 1, detectedBy: ['zef'], mergeTail };
  const [left] = trimDetectedSpans([span], language, mode, (_, why) => (reason = why), []);
  if (left) expect(text.slice(left.start - start, left.end - start)).toBe(left.text);
  return left?.text ?? `(${reason})`;
}

// "E-mail:" survives because a cut that would take the whole text is refused. "z Janem" is a
// fragment: "z" is too short to be cut as a small word, and a name may not begin small.
it.each<[language: string, label: PiiLabel, text: string, left: string]>([
  ['pl', 'private_person', 'mec. dr Jan Kowalski,', 'Jan Kowalski'],
  ['pl', 'private_person', 'pan Jan Kowalski', 'Jan Kowalski'],
  ['pl', 'private_person', 'dr', '(fragment)'],
  ['pl', 'private_person', 'z Janem', '(fragment)'],
  ['pl', 'private_person', 'Pozwany', '(only-role-words)'],
  ['pl', 'private_person', ' . ', '(no-letter-or-digit)'],
  ['pl', 'private_org', 'pan Jan,', 'pan Jan,'],
  ['pl', 'private_org', 'Sąd Rejonowy w Gdyni', '(public-body)'],
  ['pl', 'private_address', 'zamieszkały przy ul. Długiej 5;', 'ul. Długiej 5'],
  ['pl', 'private_address', 'głos. Adam, al. Róż 1', 'al. Róż 1'],
  ['pl', 'private_email', 'E-mail: jan@example.com', 'jan@example.com'],
  ['pl', 'private_email', 'E-mail:', 'E-mail:'],
  ['cs', 'private_person', 'svědek Jan Novák', 'Jan Novák'],
  ['es', 'private_address', 'domicilio en Calle Mayor 5', 'Calle Mayor 5'],
  ['uk', 'private_person', 'свідок Іван Франко', 'Іван Франко'],
  ['en', 'private_person', 'mr. John Smith,', 'mr. John Smith,'],
])('%s %s "%s" becomes "%s"', (language, label, text, left) => expect(trim(language, label, text, 'legal')).toBe(left));

it('takes role words for names outside legal documents, and never touches the tail of a cut span', () => {
  expect(trim('pl', 'private_person', 'Pozwany', 'secure')).toBe('Pozwany');
  // Without mergeTail, the small first letter would make this a fragment.
  expect(trim('pl', 'private_person', 'ski', 'legal', true)).toBe('ski');
});
