/*
 * Checks the detector from end to end: redaction, restoring values, engines that are not ready,
 * running time and texts in several languages. Small fake engines with fixed words serve where a
 * test needs exact control over who finds what; the last three tests run the real regex engine
 * alone, so their results rest on rules.
 */
import { expect, it } from 'vitest';
import type { EngineId, PiiLabel } from '../../shared/pii';
import { cpuTimeOf } from '../../shared/testing/cpu-time';
import type { PiiEngine } from '../engines/pii-engine';
import { RegexEngine } from '../engines/regex-engine';
import { PiiDetector } from './detector';

/** An engine that finds each of some words wherever it stands. */
const finder = (id: EngineId, words: string[], label: PiiLabel = 'private_person', ready = true): PiiEngine => ({
  id,
  isReady: () => ready,
  // The lookahead refuses a letter right behind the word, so "Jan Kowalski" is not found inside
  // "Jan Kowalskiego" and inflected forms are left to the echo. Words go into the pattern as they
  // are and must hold no regex characters.
  detect: async (text) =>
    words.flatMap((word) =>
      Array.from(text.matchAll(new RegExp(`${word}(?!\\p{L})`, 'gu')), ({ index }) => ({
        start: index,
        end: index + word.length,
        text: word,
        label,
        confidence: 0.9,
      })),
    ),
});

it('redacts, and puts the values back into an answer', async () => {
  const text = 'Jan Kowalski pisze. Pan Nowak zna Kowalskiego i Sąd Rejonowy w Gdyni.';
  const engines = [finder('zef', ['Jan Kowalski']), finder('opf', ['Jan Kowalski'])];
  const court = finder('presidio', ['Sąd Rejonowy w Gdyni'], 'private_org');
  const output = await new PiiDetector([...engines, court]).detect(text, { language: 'pl-PL', mode: 'secure' });
  // Nowak comes from the title rule behind "Pan" and Kowalskiego from the echo, with the number of
  // Jan Kowalski. The court is reported by an engine, yet it stays in the text and is not among
  // the three counted spans.
  expect(output.redactedText).toBe(
    '<PRIVATE_PERSON_1> pisze. Pan <PRIVATE_PERSON_2> zna <PRIVATE_PERSON_1> i Sąd Rejonowy w Gdyni.',
  );
  expect(output.summary).toEqual({
    spanCount: 3,
    byLabel: { private_person: 3 },
    echoed: { boundary: 0, propagated: 1 },
    titlePersons: { found: 1, skipped: 0 },
    engines: { requested: ['zef', 'opf', 'presidio'], ready: ['zef', 'opf', 'presidio'], failed: [] },
  });
  const values = PiiDetector.buildPlaceholderMap(output);
  // One value is kept per placeholder, so the inflected form comes back as Jan Kowalski.
  expect(PiiDetector.unmap(output.redactedText, values)).toBe(text.replace('Kowalskiego', 'Jan Kowalski'));
  expect(PiiDetector.unmap('&lt;osoba 1&gt;, <PRIVATE_PERSON_9>', values, { mode: 'narrow' })).toBe(
    'Jan Kowalski, <PRIVATE_PERSON_9>',
  );
});

it('remembers for a placeholder the value that was found directly', async () => {
  // The echoed form stands first, so plain list order would pick Nowakiem; of the two direct
  // finds, the earlier one wins.
  const spans = [{ text: 'Nowakiem', propagatedFrom: 'Nowak' }, { text: 'Nowak' }, { text: 'NOWAK' }].map((span) => ({
    ...span,
    start: 0,
    end: 1,
    label: 'private_person' as const,
    confidence: 1,
    detectedBy: [],
    placeholder: '<PRIVATE_PERSON_1>',
  }));
  expect(PiiDetector.buildPlaceholderMap({ detectedSpans: spans }).get('<PRIVATE_PERSON_1>')).toBe('Nowak');
});

it('leaves the text alone when no engine is ready, and says so', async () => {
  const output = await new PiiDetector([finder('zef', ['Jan'], 'private_person', false)]).detect('Jan');
  expect(output).toEqual({
    redactedText: 'Jan',
    detectedSpans: [],
    summary: { spanCount: 0, byLabel: {}, engines: { requested: ['zef'], ready: [], failed: ['zef'] } },
  });
});

it.each(['pl', 'en', 'ar'])('takes linear time on hostile text (%s)', async (language) => {
  // A single engine cannot agree with another, so agreement is switched off to let the echo search
  // for the name.
  const detector = new PiiDetector([finder('zef', ['Ada Aaa'])], { echo: { enabled: true, requireAgreement: false } });
  for (const piece of ['a', 'A', ' ', '-', "'", 'dr ', 'Dr. Aa ', 'Aa-', 'aaa-A', 'ul. ', '\u0301', '1']) {
    // A fractional count is cut off by repeat: "dr " comes 66,666 times, so the text has close to
    // 200,000 characters whatever the piece.
    const text = `Ada Aaa ${piece.repeat(200_000 / piece.length)}`;
    expect(await cpuTimeOf(() => detector.detect(text, { language })), JSON.stringify(piece)).toBeLessThan(5000);
  }
});

it('knows the rules of every language in the text', async () => {
  const text = 'Le patient habite à Lille.\n\nMrs Holroyd moved to 12 Roundhay Road, Leeds LS8 5AN.';
  const { redactedText } = await new PiiDetector([new RegexEngine()]).detect(text, {
    language: 'fr',
    otherLanguages: ['en'],
  });
  expect(redactedText).toContain('Mrs <PRIVATE_PERSON_1> moved to <PRIVATE_ADDRESS_1>.');
});

it('takes no German noun for a name beside a French letter', async () => {
  const german = 'Der Antrag auf Kostenerstattung ist mit der Honorarnote zur Behandlung von NAME bei der Kasse.';
  const french = 'Le patient a été examiné ce matin par NAME avant sa sortie du service de chirurgie.';
  const redact = async (text: string) =>
    (await new PiiDetector([new RegexEngine()]).detect(text, { language: 'de', otherLanguages: ['fr'] })).redactedText;
  // Comparing the whole text also shows that nouns such as Antrag or Kasse stay, which a check for
  // the names alone would miss.
  const [one, other] = ['<PRIVATE_PERSON_1>', '<PRIVATE_PERSON_2>'];
  expect(await redact(`${german.replace('NAME', 'Emil Huber')}\n\n${french.replace('NAME', 'Solène Perrichon')}`)).toBe(
    `${german.replace('NAME', one)}\n\n${french.replace('NAME', other)}`,
  );
});

it('gives the spellings of a company one number, but two companies two', async () => {
  const redact = async (text: string) =>
    (await new PiiDetector([new RegexEngine()]).detect(text, { language: 'en' })).redactedText;
  // The dot of "Ltd." belongs to the find, which is why no full stop is left before "Later".
  expect(
    await redact('NORTHWIND FREIGHT LTD and Northwind Freight Ltd. Later Northwind Freight paid Northwind Rail Ltd.'),
  ).toBe('<PRIVATE_ORG_1> and <PRIVATE_ORG_1> Later <PRIVATE_ORG_1> paid <PRIVATE_ORG_2>');
});
