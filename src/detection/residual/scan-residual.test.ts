/*
 * Runs the whole residual scan on short marked texts and compares its finds, written as strings,
 * with those expected for a language. `scan` takes the marks out, notes the offsets of the marked
 * pieces as spans that are covered already, and hands text and spans to `scanResidual`. The order
 * of the tests matters: the first one expects an error because nothing is loaded yet, and the
 * others stand in a block that loads the languages beforehand. The last test measures how the time
 * grows on long, monotonous input.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { cpuTimeOf } from '../../shared/testing/cpu-time';
import { type CoveringSpan, ensureResidualScanReady, type ResidualScanOptions, scanResidual } from './scan-residual';

/** The finds as "kind score text", in text order. "[...]" in the text is a redacted name, "{...}" something else redacted. */
function scan(marked: string, options: ResidualScanOptions = {}): string[] {
  const spans: CoveringSpan[] = [];
  let text = '';
  // Splits the text into marked and plain pieces. An opening mark that is never closed fits no
  // branch and drops out of the text, so marks have to come in pairs.
  for (const { 0: piece } of marked.matchAll(/\[[^\]]*\]|\{[^}]*\}|[^[{]+/g)) {
    const isSpan = /^[[{]/.test(piece);
    const value = isSpan ? piece.slice(1, -1) : piece;
    // The label matters: only persons are looked for in other places, so "{Zyra Quell}" gives no
    // echo for a later "Quell".
    const label = piece[0] === '[' ? 'private_person' : 'private_org';
    // The offsets are taken before the piece is added, so they count in the text without marks,
    // which is the one scanned.
    if (isSpan) spans.push({ start: text.length, end: text.length + value.length, label });
    text += value;
  }
  return scanResidual(text, spans, options).map(({ start, end, kind, score, text: found }) => {
    // Checks for every find that its offsets and its text agree, which the strings compared later
    // would not show.
    expect(text.slice(start, end)).toBe(found);
    return `${kind} ${score} ${found}`;
  });
}

// Has to stay ahead of the block below: once the languages are loaded in this process, the scan no
// longer throws.
it('can only start once the languages are loaded', () => {
  expect(() => scan('x')).toThrow('Call `await ensureResidualScanReady()` once before scanning.');
});

describe('after loading', () => {
  beforeAll(ensureResidualScanReady);

  it.each<[language: string, text: string, finds: string[]]>([
    // addresses on the net
    ['en', 'to jan.k+x@mail.example.com.', ['email 0.9 jan.k+x@mail.example.com']],
    ['en', 'at @ or a@b, never', []],
    [
      'en',
      'see (https://a.example/x?y=1), www.b.example.',
      ['url 0.6 https://a.example/x?y=1', 'url 0.45 www.b.example'],
    ],
    ['en', 'https://a.example/?to=jan@example.com', ['email 0.9 jan@example.com']],
    // dates of birth
    ['pl', 'ur. 3 maja 1980 r. w domu', ['birth-date 0.9 3 maja 1980 r.']],
    ['de', 'geboren am 03.05.1980 in', ['birth-date 0.9 03.05.1980']],
    ['en', 'born on May 3rd, 1980', ['birth-date 0.9 May 3rd, 1980']],
    ['es', 'nacida el 3 de mayo de 1980', ['birth-date 0.9 3 de mayo de 1980']],
    ['uk', 'народжена 9 травня 1993', ['birth-date 0.9 9 травня 1993']],
    ['ja', '生年月日：1980年3月2日', ['birth-date 0.9 1980年3月2日']],
    ['pl', 'zmarł 3 maja 1980', []],
    // streets
    ['pl', 'przy ul. gen. Andersa 5/7 m. 3, parter', ['street 0.85 ul. gen. Andersa 5/7 m. 3']],
    [
      'de',
      'in der Lindenstraße 5a und Lange Straße 7-9',
      ['street 0.85 Lindenstraße 5a', 'street 0.85 Lange Straße 7-9'],
    ],
    ['fr', 'au 12 bis, rue de la Paix', ['street 0.85 12 bis, rue de la Paix']],
    ['it', 'in via dei Mille, 4', ['street 0.85 via dei Mille, 4']],
    ['en', 'at 22 Old Mill Road by bus', ['street 0.85 22 Old Mill Road']],
    ['en', 'keys at 5 monks leys terrace, at 5 metres from the road', ['street 0.85 5 monks leys terrace']],
    ['ja', 'at 22 Old Mill Road by Lindenstraße 5', ['street 0.85 22 Old Mill Road', 'street 0.85 Lindenstraße 5']],
    // identifiers
    ['pl', 'sygn. akt II Ns 518/22', ['identifier 0.9 II Ns 518/22']],
    ['pl', 'sprawa Km 518/2022, poz Dz 5/2022', ['identifier 0.8 Km 518/2022']],
    ['pl', 'KW KR1P/00123456/3', ['identifier 0.85 KR1P/00123456/3']],
    [
      'en',
      'XX12 3456 7890 1234 5678 and ABA 300000 but USD 300000',
      ['identifier 0.85 XX12 3456 7890 1234 5678', 'identifier 0.6 ABA 300000'],
    ],
    ['en', 'code XQH8845129 in room A12, 500mg', ['identifier 0.5 XQH8845129']],
    // telephones
    ['en', 'or +44 20 7946 0958 or 601 202 303', ['phone 0.85 +44 20 7946 0958', 'phone 0.7 601 202 303']],
    ['en', 'tel. 12 423 45 67, fax: 4234567', ['phone 0.85 12 423 45 67', 'phone 0.8 4234567']],
    ['en', '601 202 303 12.03.2024', ['phone 0.7 601 202 303']],
    ['en', '601 202 303-44', ['long-number 0.65 601 202 303-44']],
    // long numbers
    [
      'en',
      'file 1234567, invoice no. 1234567, account 1234567',
      ['long-number 0.4 1234567', 'long-number 0.35 1234567', 'long-number 0.65 1234567'],
    ],
    ['en', 'nr 12345678901234567890123456', ['long-number 1 12345678901234567890123456']],
    ['ru', 'Ущерб 300 000 рублей', []],
    ['pl', '1234567,00 zł, 1234567 kg, 2019-2021, 12.03.2024, 1.234567', []],
    ['en', '2024-03-11T10:22:33', []],
  ])('%s: %s', (language, text, finds) => {
    // Compares the whole list, so a find too many fails the row just as a missing one does.
    expect(scan(text, { language })).toEqual(finds);
  });

  // The scores can be reckoned from the finders. "Zyra Quell" has 0.4 in mid-sentence, 0.3 at the
  // start of one and 0.5 alone on a line. The German "Zyra Quolk Quurz" starts at 0.3, loses 0.1
  // as the start of a sentence and 0.05 for its three words, and ends at 0.15. "Qellowską" scores
  // 0.85 because it folds to the very name that is known, "Qellowskiego" 0.7 because it only
  // shares the stem.
  it.each<[language: string, text: string, finds: string[]]>([
    // behind a title, or what somebody is
    ['en', 'seen by Dr Zyra Quell and Dr. Quell', ['name-after-title 0.88 Zyra Quell', 'name-after-title 0.8 Quell']],
    ['pl', 'oraz p. Zyrek', ['name-after-title 0.8 Zyrek']],
    [
      'en',
      'the landlord, Zyra Quell, and the tenant Quorl',
      ['name-after-title 0.78 Zyra Quell', 'name-after-title 0.6 Quorl'],
    ],
    ['en', 'He saw the landlord. Quell was out.', []],
    ['en', 'the landlord Quell Ltd', []],
    ['fr', "chez l'infirmière Zyra et l’avocat Quell", ['name-after-title 0.6 Zyra', 'name-after-title 0.6 Quell']],
    // seen elsewhere
    [
      'pl',
      '[Zyra Qellowska] zna Piora Qellowskiego, a Qellowską też',
      ['name-echo 0.7 Piora Qellowskiego', 'name-echo 0.85 Qellowską'],
    ],
    ['en', "[Zyra Quell]. Later J. Quell's aunt met QUELL", ['name-echo 0.85 J. Quell', 'name-echo 0.85 QUELL']],
    ['en', '{Zyra Quell}. Later Quell came', []],
    ['en', '[Jan Kowalski] came on 18 Jan 2024, Jan paid', ['name-echo 0.85 Jan']],
    ['en', 'with [Quell] and Zyrbo, Quurz and [Zyra Zed]', ['name-pair 0.5 Zyrbo', 'name-pair 0.5 Quurz']],
    ['de', '[Quell] und Zyrbo GmbH, [Zyra] und Vermieter', []],
    [
      'en',
      'Present: Quell, Zyrbo and Quurz',
      ['name-after-title 0.6 Quell', 'name-pair 0.5 Zyrbo', 'name-pair 0.5 Quurz'],
    ],
    ['en', '[Zyra Quell], Zyrbo', []],
    // by their form
    ['en', 'signed J. Quell', ['name-pair 0.6 J. Quell']],
    ['en', 'with Zyra Quell there', ['name-pair 0.4 Zyra Quell']],
    ['en', 'Zyra Quell went', ['name-pair 0.3 Zyra Quell']],
    ['en', 'x\nZyra Quell\ny', ['name-pair 0.5 Zyra Quell']],
    ['nl', 'met Hannah van der Quell-Orb', ['name-pair 0.7 Hannah van der Quell-Orb']],
    ['fr', 'avec Zyra Le Quell', ['name-pair 0.4 Zyra Le Quell']],
    ['de', 'eine Zyre von Quollen', []],
    ['en', 'by Zab Zec Zid Zof Zuq Zyx', ['name-pair 0.4 Zuq Zyx']],
    ['en', 'a quell is a Zyra Quell', []],
    ['en', 'in the High Court of Justice', []],
    ['de', 'Zyra Quolk Quurz ging', ['name-pair 0.15 Zyra Quolk Quurz']],
    ['en', 'on Thu, 18 Jan 2024 and Jan 18, 2024 with Jan', ['name-pair 0.5 Jan']],
    ['en', '1 Hannah 1200 2 Jan 900', ['name-pair 0.5 Hannah', 'name-pair 0.5 Jan']],
    ['en', 'met Hannah at noon. Hannah left', ['name-pair 0.5 Hannah', 'name-pair 0.4 Hannah']],
    ['en', 'the will of ZYRA QUELL was', ['caps-name 0.45 ZYRA QUELL']],
    ['en', 'THE WILL OF ZYRA QUELL', []],
    ['ja', 'Dr Zyra Quell', []],
  ])('%s names: %s', (language, text, finds) => {
    expect(scan(text, { language })).toEqual(finds);
  });

  // Parts of these names are ordinary words as well, so they must not be lost to the word lists.
  it.each([
    ['en', 'Mark Young'],
    ['de', 'Anna Fischer'],
    ['pl', 'Jan Zając'],
  ])('%s: knows that %s may be a name', (language, name) => {
    // Exactly one find must hold the full name; its kind and score are left open. The "x" on
    // either side keeps the name from standing alone on its line or starting a sentence.
    expect(scan(`x ${name} x`, { language })).toEqual([expect.stringContaining(name)]);
  });

  it('goes on in the next line where that only wraps a paragraph', () => {
    // The line is long, as in wrapped text, so its end does not part the name. The find keeps the
    // line break, since it is a plain slice of the text.
    const line = 'and so it went on for the whole of that long afternoon with Zyra';
    expect(scan(`${line}\nQuell and the others`)).toEqual(['name-pair 0.4 Zyra\nQuell']);
  });

  it('drops a find that a redaction touches, leaves out the weak and keeps the best', () => {
    // The redaction covers only the end of the address, yet the whole find goes and is not cut
    // down to "jan@examp".
    expect(scan('jan@examp{le.com} or 601 202 303')).toEqual(['phone 0.7 601 202 303']);
    const text = 'jan@example.com, 601 202 303, 1234567';
    // The bare "1234567" is the one of the three that scores below 0.5.
    expect(scan(text, { minScore: 0.5 })).toHaveLength(2);
    expect(scan(text, { cap: 1 })).toEqual(['email 0.9 jan@example.com']);
  });

  // Each unit feeds some pattern or token rule endlessly: letters, digits, capitals, blanks, or a
  // title with a name and a comma.
  it.each(['a', '7', '@', 'A', ' ', 'a.', '1-', 'Aa ', 'Dr AAAA, '])(
    'takes linear time on "%s" again and again',
    async (unit) => {
      // `repeat` drops the fraction of its count, so the nine characters of "Dr AAAA, " come
      // 88,888 times. Every text is thus close to 800,000 characters long, and "1:1" breaks the
      // pattern at its end.
      const text = `${unit.repeat(800_000 / unit.length)}1:1`;
      // Processor time is measured, so that waiting for other processes does not count. Work that
      // grew with the square of the length would come to some 640 thousand million steps and miss
      // the limit by far.
      expect(await cpuTimeOf(() => scanResidual(text, [], { language: 'sv' }))).toBeLessThan(3000);
    },
  );
});
