import iconv from 'iconv-lite';
import { expect, it } from 'vitest';
import { decodeText } from './decode-text';

const english = 'The patient paid £35 – “in full”, he says – and went home on Monday.';
const englishInWestern = Buffer.from(
  english.replace(/[–“”]/g, (sign) => ({ '–': '\x96', '“': '\x93', '”': '\x94' })[sign]!),
  'latin1',
);

it.each([
  [
    'Spanish',
    Buffer.from('Paciente: Íñigo Muñoz. Su hija Begoña acudirá a la revisión mañana.', 'latin1'),
    'Íñigo Muñoz',
  ],
  ['French', Buffer.from('Le père de Mme Lefèvre a été hospitalisé à Orléans après la fête.', 'latin1'), 'Lefèvre'],
  ['English', englishInWestern, english],
  [
    'Polish',
    Buffer.from('Pani Bo\xbfena Wi\x9cniewska mieszka w \xa3odzi i pracuje w szkole.', 'latin1'),
    'Bożena Wiśniewska',
  ],
  [
    'Polish between English markup',
    Buffer.from(
      `<title>The list of all the people who live in this house</title>\n<p class="name of the person">Pani Bo\xbfena Wi\x9cniewska mieszka w \xa3odzi i pracuje w szkole.</p>`,
      'latin1',
    ),
    'Wiśniewska mieszka w Łodzi',
  ],
])('reads an old file in %s with its own letters', (_, bytes, expected) => {
  expect(decodeText(bytes)).toContain(expected);
});

const russian = 'Договор аренды: Анна Ковальская платит в первый рабочий день месяца.';

it.each([
  [
    'Russian in KOI8-R',
    Buffer.from(
      'e4cfc7cfd7cfd220c1d2c5cec4d93a20e1cecec120ebcfd7c1ccd8d3cbc1d120d0ccc1d4c9d420d720d0c5d2d7d9ca20d2c1c2cfdec9ca20c4c5ced820cdc5d3d1c3c12e',
      'hex',
    ),
    russian,
  ],
  [
    'Japanese in Shift JIS',
    Buffer.from(
      '8e52936391be985982b382f182cd96888c8e82cc89c692c082f08e7895a582a282dc82b781429841978d90e682cd8ea991ee82c582b78142',
      'hex',
    ),
    '山田太郎さんは毎月の家賃を支払います。連絡先は自宅です。',
  ],
  ['UTF-16 without a mark', Buffer.from(russian, 'utf16le'), russian],
])('reads %s', (_, bytes, expected) => {
  expect(decodeText(bytes)).toBe(expected);
});

const german = 'Frau Jäger aus Köln grüßt Herrn Müller. Die Gebühr von 35 Euro ist bezahlt.';
const polish = 'Pani Bożena Wiśniewska mieszka w Łodzi i pracuje w szkole. Płaci pięćset złotych.';

it.each([
  ['cp850', german],
  ['cp437', `╔═══════╗\n║ Größe ║\n╚═══════╝\n${german}`],
  ['macroman', german],
  ['macroman', 'Le père de Mme Lefèvre a été hospitalisé à Orléans après la fête.'],
  ['cp852', polish],
  ['maccenteuro', polish],
  ['iso-8859-2', polish],
  ['cp857', 'Sayın Ayşe Yıldırım, kira sözleşmeniz İstanbul şubemizde imzalanmıştır.'],
  ['cp737', 'Η κυρία Παπαδοπούλου πληρώνει το ενοίκιο την πρώτη ημέρα του μήνα.'],
  ['cp862', 'הגברת כהן משלמת את שכר הדירה ביום הראשון של כל חודש.'],
  ['tis620', 'คุณสมชาย ใจดี จ่ายค่าเช่าทุกวันแรกของเดือน'],
])('reads a file of DOS, an old Mac or Unix: %s', (set, text) => {
  expect(decodeText(iconv.encode(text, set))).toBe(text);
});

it.each([
  'Lab: glucose 5 µg/l – “normal”…',
  'Well… she’s here — with José, naïve as ever.',
  'Bohr-Ø 13 mm, 20 °C ± 2, ½ Zoll, m² und €',
])('takes a text with few signs for one of today: %s', (text) => {
  expect(decodeText(iconv.encode(text, 'windows-1252'))).toBe(text);
});

it('keeps the letters of a UTF-8 file in which one byte is wrong', () => {
  const bytes = Buffer.concat([Buffer.from('Wiśniewski, Łódź, caf'), Buffer.from([0xe9]), Buffer.from(', żółć')]);
  expect(decodeText(bytes)).toBe('Wiśniewski, Łódź, café, żółć');
});
