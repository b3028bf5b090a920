/*
 * Checks both forms of the sanitiser from the outside: the plain one, which masks paths,
 * addresses, keys and long numbers, and the strict one, which also replaces unknown words. The
 * later tests hold its limits: time, length and values that can't be turned into text.
 */
import { expect, it } from 'vitest';
import { cpuTimeOf } from '../testing/cpu-time';
import { sanitizeLogText, sanitizeLogTextStrict } from './sanitize';

// The last row guards against masking too much: "12:30:45" has only three groups and no "::", so
// it is no network address, and the colons keep its digits from joining into one long number.
it.each([
  ["ENOENT: no such file, open '/home/anna/Kowalski's divorce.pdf'", "ENOENT: no such file, open '<path>'"],
  ['open C:\\Users\\Anna Maria\\My Documents\\a b.docx failed', 'open <path> failed'],
  ['read /home/anna/contract.pdf and it stopped', 'read <path> and it stopped'],
  ['see \\\\server\\share\\x or file:///home/a/b', 'see <path> or <path>'],
  ['Cannot read Kowalski.pdf', 'Cannot read <path>'],
  ['write to anna.kowalska@firma.pl, please', 'write to <email>, please'],
  ['call +48 601 234 567 on 12.03.1984', 'call +<number> on <number>'],
  ['key sk-abcDEF123 and token=hunter2', 'key <key> and token=<key>'],
  ['Authorization: Bearer abc.def', 'Authorization: <key>'],
  ['id 3f2504e0-4f89-11d3-9a0c-0305e82c3301', 'id <key>'],
  ['GET https://router.example/v1?key=abc failed', 'GET <url> failed'],
  ['from 10.0.0.1 and fe80::1', 'from <address> and <address>'],
  [
    'Page 3 of 10 is blank, and/or the text at 12:30:45 is cut.',
    'Page 3 of 10 is blank, and/or the text at 12:30:45 is cut.',
  ],
])('masks %s', (text, expected) => {
  expect(sanitizeLogText(text)).toBe(expected);
});

// Neighbouring unknown words shrink to one "?", so "Jan Kowalski" doesn't show how many words it
// had. A full stop between them prevents that, as in the third row.
it.each([
  ['Cannot read page 3 of Jan Kowalski', 'Cannot read page 3 of ?'],
  ['Mark Page will not open the page', '? will not open the page'],
  ['<Kowalski> 山田太郎 ул. Ленина', '<?> ?. ?'],
  [
    "Error invoking 'project:startOCR': OCR_NO_PAGES: nothing",
    "Error invoking 'project:startOCR': OCR_NO_PAGES: nothing",
  ],
  ['pdf-digital', 'pdf-digital'],
  ['network_error', 'network_error'],
  ['PESEL 84031212345 / ABC1234', '? <number> / ?'],
])('keeps only its own words of %s', (text, expected) => {
  expect(sanitizeLogTextStrict(text)).toBe(expected);
});

it.each([
  'a',
  '1',
  '@',
  ' ',
  '/',
  '.',
  ':',
  '-',
  'a@',
  'a/',
  '"/a"b',
  ' /a b',
  "'",
  'a.',
  '1 ',
  '?',
  'token=',
  'at ',
  '\n',
])('takes linear time on a text of repeated "%s"', async (unit) => {
  // As long as a text may be before only its size is given; a longer one would never reach the
  // patterns.
  const text = unit.repeat(20_000 / unit.length);
  sanitizeLogTextStrict(text.slice(0, 2000)); // warm
  expect(await cpuTimeOf(() => sanitizeLogTextStrict(text))).toBeLessThan(1500);
});

it('says only the size of what is too long, and never throws', () => {
  // Nine characters, 10,000 times.
  expect(sanitizeLogText('Kowalski '.repeat(10_000))).toBe('<text of 90000 characters>');
  // String() calls this toString, whose throw has to end in the placeholder.
  expect(sanitizeLogText({ toString: () => expect.fail() })).toBe('<unreadable>');
  expect(sanitizeLogText(null)).toBe('');
});
