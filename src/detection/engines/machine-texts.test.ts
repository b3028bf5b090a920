/*
 * Runs the whole detector in developer mode, with the pattern engine alone, over logs, code and
 * chats. One table holds texts that must stay untouched, the other the exact values to be hidden,
 * so a change to a rule shows both false finds and missed ones.
 */
import { expect, it } from 'vitest';
import { PiiDetector } from '../pipeline/detector';
import { RegexEngine } from './regex-engine';

const detector = new PiiDetector([new RegexEngine()]);
async function found(text: string, language = 'en') {
  const { detectedSpans } = await detector.detect(text, { language, mode: 'developer' });
  return detectedSpans.map((span) => span.text);
}

// One find fails a row, even if only part of a number or a single word is taken.
it.each([
  ['the normal range of a blood value', 'Cholesterol 212 mg/dl (120 - 200)\nHDL 55 mg/dL 40 - 60'],
  [
    'the dates of a log',
    'server.log\n2025-04-17 08:11:02 started\n2025-04-17T08:11:09Z stopped\njob: 2025-04-18 09:12',
  ],
  ['a date and a time beside each other', '2012/04/09 11:53:29 [error] 2865#0: open() failed'],
  ['the decorators of Python', '@contextmanager\ndef patch(cls):\n\n@abc.abstractmethod\ndef run(self):\n'],
  ['the tags of a comment', '/**\n * Frames.\n *\n * @remarks\n * The page makes them.\n */'],
  ['the words behind "user"', 'user not known to the underlying module\nuser authentication failed'],
  ['a line of a program', 'sofia_reg.c:1533 auth challenge'],
  ['part numbers', 'Part 0191 498 0225 is out of stock, item 212-555-0142 too'],
  ['what is named after a doctor', 'Flushed the Hickman line and put on a Thomas splint.'],
  ['a revision', 'Changes from Rev B: load caps'],
  ['a link to a manual', 'See https://docs.python.org/3/library/re.html and http://localhost:3000/index.html'],
])('leaves %s readable', async (_what, text) => {
  expect(await found(text)).toEqual([]);
});

// Both meanings stand in one text: the name found in the first line must not make the "Jan" of the
// log line a find.
it('tells a month from somebody who is called so', async () => {
  expect(await found('Account of Jan Novak\nJan 29 08:11:45 web sshd[12]: session closed')).toEqual(['Jan Novak']);
});

// The values must match in full and in order, so what stands beside them, like "expires 11/27",
// has to stay out. The card has a Luhn sum of 74, which is no multiple of ten, so it has to be
// found without a valid check digit. "AnnaBrandt" gives two values, while "invoice_march" gives
// none.
it.each([
  ['a number of groups', 'Microchip 985 112 003456789.', ['985 112 003456789']],
  ['a card with a misread digit', 'Card number: 4539 1488 0343 6461, expires 11/27', ['4539 1488 0343 6461']],
  ['an extension', 'Call 0191 498 0225 ext. 57', ['0191 498 0225 ext. 57']],
  ['a postcode behind the town', 'at 14 Wexford Street, Dublin D02 XY56', ['14 Wexford Street, Dublin D02 XY56']],
  ['accounts in a sentence', 'It went to anna.brandt and joost.hamelink.', ['anna.brandt', 'joost.hamelink']],
  ['names in file names', 'lease_brandt.docx, AnnaBrandt_scan.jpg, invoice_march.pdf', ['brandt', 'Anna', 'Brandt']],
  ['two signatures on a line', 'Signed,\n\nJ. Womersley T. Brackwell', ['J. Womersley', 'T. Brackwell']],
  ['a password before its word', 'use Kestrel#Nine41 as the password', ['Kestrel#Nine41']],
  ['a password in a chat', 'wifi: Kestrelnet, pass Kestrel#Nine41', ['Kestrel#Nine41']],
])('hides %s whole', async (_what, text, values) => {
  expect(await found(text)).toEqual(values);
});
