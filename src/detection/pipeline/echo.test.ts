/*
 * Tries the echo search on hits made by hand, without any engine. Several tests go through the
 * helper echo, which gives the texts of the new spans; others read confidence, source or the merge
 * directly. The hit that starts a search is missing from the results, since runEcho returns
 * additions only.
 */
import { beforeAll, expect, it } from 'vitest';
import type { PiiLabel } from '../../shared/pii';
import { foldEchoText } from '../profiles/fold-echo-text';
import { ensureStrategiesLoaded } from '../profiles/registry';
import { mergeEchoPersons, runEcho } from './echo';
import type { SpanHit } from './merge-spans';
import type { EchoSettings } from './mode-presets';
import { NameText } from './name-text';

// The tests call runEcho directly, and it is synchronous, so the language rules have to be in
// place beforehand.
beforeAll(ensureStrategiesLoaded);

const legal: EchoSettings = { enabled: true, requireAgreement: false, minSourceConfidence: 0.75 };
/**
 * With requireAgreement left out, two engines have to agree: one hit at 0.9 leads to nothing.
 */
const secure: EchoSettings = { enabled: true };

/** The hit of an engine on the first place of a name in the text. */
function hit(
  text: string,
  name: string,
  engineId = 'zef',
  confidence = 0.9,
  label: PiiLabel = 'private_person',
): SpanHit {
  const start = text.indexOf(name);
  return { engineId, span: { start, end: start + name.length, text: name, label, confidence } };
}

const echo = (language: string, text: string, hits: SpanHit[], settings = legal) =>
  runEcho(new NameText(text, language), hits, settings).spans.map(({ span }) => {
    expect(text.slice(span.start, span.end)).toBe(span.text);
    return span.text;
  });

// The lower-case kowalskich is left out, "NowakPESEL" gives Nowak although a word is glued to it,
// and an added accent makes Nowak another name. Arabic sheds the joined "and" before the name, and
// Japanese needs no blanks around it.
it.each<[language: string, name: string, rest: string, found: string[]]>([
  ['pl', 'Jan Kowalski', 'Pismo Kowalskiego i KOWALSKIEGO do kowalskich', ['Kowalskiego', 'KOWALSKIEGO']],
  [
    'pl-PL',
    'Nowak',
    'NowakPESEL, Nowak-Kowalska, Nowak-KOWALSKA-, Nowakowi',
    ['Nowak', 'Nowak-Kowalska', 'Nowak-KOWALSKA', 'Nowakowi'],
  ],
  ['pl', 'Jacek Dudek', 'Rozmowa z Jackiem Dudkiem', ['Jackiem Dudkiem']],
  ['en', 'McDonald', 'McDonald and MCDONALD, the McDonalds, McDonaldson', ['McDonald', 'MCDONALD', 'McDonalds']],
  ['en', 'Anna Smith-Jones', "Smith-Jones's, blacksmith, Smithy, SMITH", ['Smith-Jones', 'SMITH']],
  ['de', 'Frau Schmidt', 'SCHMIDT, Schmidts Haus', ['SCHMIDT', 'Schmidts']],
  ['tr', 'Ahmet', "Ahmet'in, Ahmet' e", ["Ahmet'in", 'Ahmet']],
  ['ar', 'كريم منصور', 'ذهب ومنصور', ['منصور']],
  ['ja', '田中太郎', '田中さんと田中太郎', ['田中', '田中太郎', '田中']],
  ['pl', 'Nowak', 'Nowa\u0301k Nowa', []],
])('%s: "%s" is found again in "%s"', (language, name, rest, found) => {
  const text = `${name}. ${rest}`;
  expect(echo(language, text, [hit(text, name)])).toEqual(found);
});

// The letters behind Nowak decide: "ami" is an ending, "owskim" is none, capitals are not taken as
// one, and at the end of a word nothing is left to add.
it('lengthens a find to the end of its word when the rest is an ending', () => {
  for (const [text, found] of [
    ['z Nowakami', ['Nowakami']],
    ['z Nowakowskim', []],
    ['z NowakAMI', []],
    ['z Nowak', []],
  ] as const)
    expect(echo('pl', text, [hit(text, 'Nowak')])).toEqual(found);
  // Turkish endings follow the vowels of the name: the last a of Yılmaz takes -lardan, so -lerden
  // is refused.
  expect(echo('tr', 'Yılmazlardan', [hit('Yılmazlardan', 'Yılmaz')])).toEqual(['Yılmazlardan']);
  expect(echo('tr', 'Yılmazlerden', [hit('Yılmazlerden', 'Yılmaz')])).toEqual([]);
});

it('trusts a source by the agreement of two engines or by its confidence, and lowers the confidence of what follows', () => {
  const text = 'Jan Kowalski spotkał Kowalskiego.';
  const one = hit(text, 'Jan Kowalski');
  const two = hit(text, 'Jan Kowalski', 'opf', 0.3);
  expect(echo('pl', text, [one], secure)).toEqual([]);
  // The same engine twice is no agreement, it takes two different ids; the second may be as unsure
  // as 0.3.
  expect(echo('pl', text, [one, { ...one }], secure)).toEqual([]);
  expect(echo('pl', text, [one, two], secure)).toEqual(['Kowalskiego']);
  expect(echo('pl', text, [two], legal)).toEqual([]);
  expect(echo('pl', text, [one], { ...legal, enabled: false })).toEqual([]);
  const confidenceOf = (hits: SpanHit[]) =>
    runEcho(new NameText(text, 'pl'), hits, secure).spans.map(({ span }) => span.confidence);
  // Sources at 0.9 and 0.3 give an echo of 0.6; two at 0.3 give 0.3.
  expect(confidenceOf([one, two])).toEqual([0.6]);
  expect(confidenceOf([two, { ...two, engineId: 'zef' }])).toEqual([0.3]);
});

it('leaves alone what any engine found, and names the source only when there is one', () => {
  const text = 'Kowalski, Kowalska. Kowalskiemu, Kowalskich';
  // The comma in the first hit is not part of the name that is echoed. Kowalskich has another
  // label and a confidence of just 0.1, but its place still counts as taken.
  const hits = [hit(text, 'Kowalski,'), hit(text, 'Kowalskich', 'opf', 0.1, 'private_org')];
  const run = (more: SpanHit[] = []) => runEcho(new NameText(text, 'pl'), [...hits, ...more], legal).spans;
  expect(run().map(({ span }) => [span.text, span.propagatedFrom])).toEqual([
    ['Kowalska', 'Kowalski'],
    ['Kowalskiemu', 'Kowalski'],
  ]);
  // With Kowalska found as well, Kowalskiemu could come from either name, so no source is given.
  expect(run([hit(text, 'Kowalska')]).map(({ span }) => [span.text, span.propagatedFrom])).toEqual([
    ['Kowalskiemu', undefined],
  ]);
});

it('looks for the first word of a company, unless it is an ordinary one', () => {
  const again = (language: string, company: string, rest: string) =>
    echo(language, `${company}. ${rest}`, [hit(company, company, 'zef', 0.9, 'private_org')]);
  // Tea and Company are not searched for, only the first word is; British, Bright and Banco are
  // ordinary words and lead to nothing.
  expect(again('en', 'Trellick Tea Company Ltd', 'Trellick sells Tea, as does the Company')).toEqual(['Trellick']);
  expect(again('en', 'British Tea Company Ltd', 'British law')).toEqual([]);
  expect(again('en', 'Bright Tea Company Ltd', 'Bright lamps, a bright day')).toEqual([]);
  expect(again('es', 'Banco Verde S.A.', 'otro Banco Verde')).toEqual([]);
});

it('joins names with only blanks or hyphens between them', () => {
  const text = 'Jan Maria-Nowak, Ola';
  // Out of text order, with confidences 0.6, 0.5, 0.4 and 0.3. The first three join and take the
  // lowest, 0.4; toFixed hides the rounding error of the subtraction. The comma keeps Ola apart.
  const hits = ['Nowak', 'Jan', 'Maria', 'Ola'].map((name, i) => hit(text, name, 'echo', 0.6 - i / 10));
  expect(mergeEchoPersons(hits, text).map(({ span }) => [span.text, span.confidence.toFixed(1)])).toEqual([
    ['Jan Maria-Nowak', '0.4'],
    ['Ola', '0.3'],
  ]);
});

it('refuses a fold that would move the offsets', () => {
  // Each character folds to two here, while spans rely on folded and plain text having the same
  // positions.
  const growing = { language: 'xx', diacriticInsensitive: true, normChar: () => 'ss' };
  expect(() => foldEchoText('groß', growing)).toThrow('from 1 to 2 (lang=xx)');
});
