import { detectAll } from 'jschardet';
import { decodeAs } from './decode-as';
import { lettersOfLanguages, lettersOfNames } from './letters-of-languages';

/**
 * The character sets of languages in Latin letters, and how many letters at home each must have more than the first one.
 * Today's come before those of DOS and of old Macs: a file with one or two accents can't tell them apart.
 */
const latinSets: Readonly<Record<string, number>> = {
  'Windows-1252': 0,
  'iso8859-15': 0.3,
  'Windows-1250': 0.3,
  'ISO-8859-2': 0.4,
  'Windows-1254': 0.7,
  'Windows-1257': 0.7,
  cp850: 0.8,
  cp852: 0.8,
  MacRoman: 0.8,
  MacLatin2: 0.9,
  cp437: 0.9,
  cp858: 0.9,
  'ISO-8859-13': 1,
  'iso8859-3': 1.2,
  'iso8859-4': 1.2,
  cp775: 1.2,
  cp857: 1.2,
  cp860: 1.2,
  cp861: 1.2,
  cp863: 1.2,
  cp865: 1.2,
  MacIceland: 1.2,
  MacTurkish: 1.2,
};

/** The character sets of other scripts. */
const otherSets = [
  ...['cp1251', 'koi8-r', 'koi8-u', 'cp866', 'cp855', 'iso8859-5', 'mac-cyrillic'],
  ...['cp1253', 'iso8859-7', 'cp737', 'cp869', 'mac-greek', 'cp1255', 'iso8859-8', 'cp862'],
  ...['cp1256', 'iso8859-6', 'cp720', 'cp874', 'tis-620', 'cp1258'],
  ...['cp932', 'shift_jis_2004', 'euc_jis_2004', 'cp949', 'euc_kr', 'gb18030', 'big5hkscs'],
];

const letter = String.raw`(?![ªºµƒ]|Ø(?!\p{L}))(?=\P{ASCII})\p{L}`;
const frame = String.raw`\u2500-\u259F`;
/** Letters and signs where no language has them: a text with many was read in a wrong character set. */
const misplaced = new RegExp(
  [
    String.raw`[\x80-\x9F\uFFFD¤¥₧╒╓╕╖╘╙╛╜╞╟╡╢╤╥╧╨╪╫]`,
    // a capital in the middle of a word, a small letter between capitals, a letter before a digit, three alike
    String.raw`(?<=\p{Ll})(?=\P{ASCII})\p{Lu}`,
    String.raw`(?<=\p{Lu})(?=\P{ASCII})\p{Ll}(?=\p{Lu})`,
    String.raw`(?<!\p{L})${letter}(?=\d)`,
    String.raw`(?=\P{ASCII})(\p{L})(?=\1\1)`,
    // letters that are no word by themselves
    String.raw`(?<=\s)[ñÑðÐþÞäÄüÜçÇûÛùÙïÏëËêÊâÂãÃõÕÿßúÚîÎôÔ](?=\s)`,
    // signs inside a word, behind one, before one, and alone
    String.raw`(?<=\p{L})(?![’·\xA0\xAD–—\p{M}])(?=\P{ASCII})\P{L}(?=\p{L})`,
    String.raw`(?<=\p{L})(?:[„‚‘¿¡€£¢¦¨¯¬¶´¸¹¼½¾×÷±µƒ‰‹•\u0370-\u03FF${frame}]|[–—](?=\s))`,
    String.raw`[€£¢¦¨¯¬¶´¸¹¼½¾×÷±™®ªº²³ƒ‰›†‡…”${frame}](?=\p{L})`,
    String.raw`(?<=\s)[…²³‚„‘’‹¸´¨¯](?=\s)`,
    String.raw`¿(?![^?]{0,300}\?)|¡(?![^!]{0,300}!)`,
  ].join('|'),
  'gu',
);
const letters = new RegExp(letter, 'gu');
const lettersAndSigns = /[^\0-\xA0]/gu;
const anyOf = (those: string) => new RegExp(`[${those}]`, 'giu');
const count = (text: string, pattern: RegExp): number => text.match(pattern)?.length ?? 0;

const highBytes = /[\x80-\xFF]/g;
/** Greek, Thai or Chinese words consist of such bytes, in pairs with others too. Accents stand among Latin letters. */
const wordsWithoutLatin =
  /(?<![a-z\x80-\xFF])(?:(?:[\x80-\xFF][\x40-\xFF]){2,}[\x80-\xFF]?|[\x80-\xFF]{2,}(?![a-z]))/gi;
/** The frames of tables in old DOS files. */
const rules = /([\x80-\xFF])\1{2,}/g;
const latinWords = /(?<![\x80-\xFFa-z])[a-z]{3,}(?![\x80-\xFFa-z])/gi;

/** The likeliest character set of a text that declares none and is not in Unicode. */
export function guessCharacterSet(sample: Buffer): string {
  const text = sample.toString('latin1');
  const total = count(text, highBytes);
  const words = text.replace(rules, '');
  const isLatin = count(words.match(wordsWithoutLatin)?.join('') ?? '', highBytes) <= 0.5 * count(words, highBytes);
  return isLatin ? guessLatin(sample, total) : guessOther(Buffer.from(text.replace(latinWords, ''), 'latin1'));
}

/** The detector knows which letters follow each other; which belong to the language it finds decides between the rest. */
function guessLatin(sample: Buffer, total: number): string {
  const guesses = detectAll(sample, { minimumThreshold: 0 }).filter(({ encoding }) => encoding! in latinSets);
  const most = guesses[0]?.confidence || 1;
  return (
    highest(guesses, ({ encoding, confidence, language }) => {
      const likely = (1.5 * total * confidence) / most;
      return likely + homeliness(decodeAs(sample, encoding!), language) - latinSets[encoding!]!;
    })?.encoding ?? 'Windows-1252'
  );
}

/** How many letters and signs stand where the language has them. Each that stands where none has it costs more. */
function homeliness(text: string, language: string | null): number {
  const own = lettersOfLanguages[language ?? ''] ?? '';
  const atHome = 0.6 * (own ? count(text, anyOf(own)) : 0) + 0.4 * count(text, anyOf(own + lettersOfNames));
  const signs = count(text, lettersAndSigns) - count(text, letters);
  return atHome + 0.6 * signs - 1.6 * count(text, misplaced);
}

function guessOther(sample: Buffer): string {
  const guesses = detectAll(sample, { minimumThreshold: 0, detectEncodings: otherSets });
  const alike = guesses.filter(({ confidence }) => confidence > 0.98 * guesses[0]!.confidence);
  return highest(alike, ({ encoding }) => -count(decodeAs(sample, encoding!), misplaced))?.encoding ?? 'Windows-1252';
}

function highest<T>(items: readonly T[], worth: (item: T) => number): T | undefined {
  const worths = items.map(worth);
  return items[worths.indexOf(Math.max(...worths))];
}
