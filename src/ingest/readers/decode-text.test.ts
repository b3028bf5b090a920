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
