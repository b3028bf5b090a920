/** Where a known placeholder stands in a text, perhaps rewritten by whoever handled the text. */
interface PlaceholderMatch {
  readonly start: number;
  readonly end: number;
  /** What the text says there. */
  readonly raw: string;
  /** The known placeholder it stands for. */
  readonly token: string;
}

interface AmbiguousPlaceholder {
  readonly start: number;
  readonly end: number;
  readonly raw: string;
  /** Every known placeholder that it could stand for. */
  readonly tokens: readonly string[];
}

/** A set or map of placeholders. Only its keys are read. */
interface KnownTokens {
  readonly size: number;
  has(token: string): boolean;
  keys(): Iterable<string>;
}

const exactToken = /<[A-Z][A-Z0-9_]*_\d+>/g;

const fillerWord = /^(?:PRIVATE|PRYWATN\p{L}*|PRIWATN\p{L}*|PRIV|NUMBER|NUMER|NR|E|LABEL)$/u;

const labelWords = {
  PERSON: ['PERSON', 'OSOBA', 'OSOBY', 'OSOBĘ', 'NAME', 'IMIĘ', 'IMIE', 'NAZWISKO'],
  ADDRESS: ['ADDRESS', 'ADRES', 'ADRESU'],
  EMAIL: ['EMAIL', 'MAIL', 'POCZTA'],
  PHONE: ['PHONE', 'TELEPHONE', 'TEL', 'TELEFON', 'TELEFONU'],
  DATE: ['DATE', 'DATA', 'DATY'],
  ID: ['ID', 'IDENTIFIER', 'IDENTYFIKATOR', 'PESEL'],
  ACCOUNT_NUMBER: ['ACCOUNT', 'KONTO', 'KONTA', 'RACHUNEK', 'RACHUNKU', 'IBAN'],
};
const canonicalWords = new Map(
  Object.entries(labelWords).flatMap(([canonical, words]) => words.map((word) => [word, canonical] as const)),
);

/** The label that a placeholder's words name, whatever their case, language and order of fillers. Empty when none is left. */
export function canonicalPlaceholderLabel(words: readonly string[]): string {
  const canonical = words
    .map((word) => word.toUpperCase())
    .filter((word) => !fillerWord.test(word))
    .map((word) => canonicalWords.get(word) ?? word);
  return canonical.filter((word) => word !== 'ADDRESS' || !canonical.includes('EMAIL')).join('_');
}

/** True for a word that the search for placeholders would read as part of a label. */
export function isPlaceholderLabelWord(word: string): boolean {
  const upper = word.toUpperCase();
  return fillerWord.test(upper) || canonicalWords.has(upper);
}

const separator = /\\?_| /;
const rewrittenToken =
  /(<|&lt;|\\<|\\u003c|\[\[|\\\[\\\[) ?((?:[\p{L}\p{N}]{1,32}(?:\\?_| )){1,6}?)(\d{1,6}) ?(>|&gt;|\\>|\\u003e|\]\]|\\\]\\\])/giu;

type Family = 'angle' | 'square';
const bracketFamily = (delimiter: string): Family => (/[[\]]/.test(delimiter) ? 'square' : 'angle');

function placeholderKey(family: Family, words: readonly string[], number: string): string | null {
  const label = canonicalPlaceholderLabel(words);
  return label ? `${family}|${label}|${number}` : null;
}

/** What all spellings of one placeholder have in common, or null for a text that is no placeholder. */
function parsePlaceholderKey(token: string): string | null {
  const [, angleLabel, angleNumber, squareLabel, squareNumber] =
    /^(?:<(.+)_(\d+)>|\[\[(.+)_(\d+)\]\])$/.exec(token) ?? [];
  if (angleLabel) return placeholderKey('angle', angleLabel.split('_'), angleNumber!);
  return squareLabel ? placeholderKey('square', squareLabel.split('_'), squareNumber!) : null;
}

/**
 * Finds the known placeholders in a text, in text order. "narrow" also accepts spellings that mean exactly one of them:
 * other case, escaped brackets, blanks for underscores, label words left out or translated.
 */
export function findPlaceholderTokens(
  text: string,
  known: KnownTokens,
  mode: 'exact' | 'narrow' = 'exact',
): { matches: PlaceholderMatch[]; ambiguous: AmbiguousPlaceholder[] } {
  if (known.size === 0) return { matches: [], ambiguous: [] };

  const exact = [...text.matchAll(exactToken)]
    .filter(([token]) => known.has(token))
    .map(({ 0: token, index }) => ({ start: index, end: index + token.length, raw: token, token }));
  if (mode === 'exact') return { matches: exact, ambiguous: [] };

  const tokensByKey = new Map<string, string[]>();
  for (const token of known.keys()) {
    const key = parsePlaceholderKey(token);
    if (key) tokensByKey.set(key, [...(tokensByKey.get(key) ?? []), token]);
  }

  const rewritten: PlaceholderMatch[] = [];
  const ambiguous: AmbiguousPlaceholder[] = [];
  let gapStart = 0;
  for (const next of [...exact, { start: text.length, end: text.length }]) {
    for (const match of text.slice(gapStart, next.start).matchAll(rewrittenToken)) {
      const [raw, open, words, number, close] = match as unknown as [string, string, string, string, string];
      const family = bracketFamily(open);
      if (family !== bracketFamily(close)) continue;
      const key = placeholderKey(family, words.split(separator).slice(0, -1), number);
      const tokens = key && tokensByKey.get(key);
      if (!tokens) continue;
      const start = gapStart + match.index;
      const place = { start, end: start + raw.length, raw };
      if (tokens.length === 1) rewritten.push({ ...place, token: tokens[0]! });
      else ambiguous.push({ ...place, tokens });
    }
    gapStart = next.end;
  }
  return { matches: [...exact, ...rewritten].sort((a, b) => a.start - b.start), ambiguous };
}

/** Puts the map's value in place of each match. What the map does not know stays as it was written. */
export function replaceTokenMatches(
  text: string,
  matches: readonly PlaceholderMatch[],
  values: ReadonlyMap<string, string>,
): string {
  let end = 0;
  const parts = matches.map((match) => {
    const before = text.slice(end, match.start);
    end = match.end;
    return before + (values.get(match.token) ?? match.raw);
  });
  return parts.join('') + text.slice(end);
}
