import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, parse, relative } from 'node:path';
import { createParser } from '../src/ingest/readers/create-parser';
import { detectFormat } from '../src/shared/document-formats';
import { errorMessageOf } from '../src/shared/logging/errors';
import { stripNarrationTags } from '../src/shared/narration-tags';

/*
 * How many words of the documents in a folder come in, and which get lost: npm run bench words FOLDER
 *
 * A document is held against the text of the same name beside it (letter.pdf, letter.txt), else against what pdftotext
 * or pandoc reads. Where that errs, as pdftotext does with Arabic, look at the drawn page.
 */

const enoughWords = 0.99;
const enoughDocuments = 0.97;

/**
 * What a program gives instead of words: signs that it doesn't name, as in "di\x1berent", and the single letters of a
 * word that is spaced out.
 */
const unnamed = /[\x01-\x08\v\f\x0E-\x1F\x7F-\x9F\uE000-\uF8FF]/.source;
const noWords = new RegExp(`\\S*(?:${unnamed}\\S*)+|(?<![\\p{L}\\p{N}])(?:\\p{L} ){3,}\\p{L}(?![\\p{L}\\p{N}])`, 'gu');

const output = (program: string, ...options: string[]): string =>
  spawnSync(program, options, { encoding: 'utf8', maxBuffer: 2 ** 28 }).stdout ?? '';
const run = (program: string, ...options: string[]) => wordsOf(output(program, ...options).replace(noWords, ' '));

/**
 * What several readers of a PDF find is sure. The two ways in which pdftotext reads differ where it is wrong. What a
 * formula or a diagram has as words of one or two signs is a matter of taste, so that mutool, if installed, must agree.
 */
function expectedWords(path: string): string[] {
  const { dir, name, ext } = parse(path);
  const source = join(dir, `${name}.txt`);
  if (existsSync(source)) return wordsOf(readFileSync(source, 'utf8'));
  if (ext.toLowerCase() !== '.pdf') return run('pandoc', '--to=plain', '--wrap=none', path);
  const shown = shownPart(path);
  const words = run('pdftotext', '-q', ...shown, path, '-');
  const sure = missingWords(words, missingWords(words, run('pdftotext', '-q', '-raw', ...shown, path, '-')));
  const others = run('mutool', 'draw', '-q', '-F', 'txt', path);
  if (!others.length) return sure;
  return missingWords(
    sure,
    missingWords(sure, others).filter((word) => word.length <= 2),
  );
}

/** pdftotext reads what is cut off from the pages too, unless it is told where they end. */
function shownPart(path: string): string[] {
  const boxes = output('pdfinfo', '-box', path);
  const box = (name: string) => (boxes.match(`${name}Box:(.*)`)?.[1]?.match(/\S+/g) ?? []).map(Number);
  const [[left = 0, , , top = 0], [x1 = 0, y1 = 0, x2 = 0, y2 = 0]] = [box('Media'), box('Crop')];
  const sizes = { '-x': x1 - left, '-y': top - y2, '-W': x2 - x1, '-H': y2 - y1 };
  return sizes['-x'] || sizes['-y'] ? Object.entries(sizes).flatMap(([name, size]) => [name, size.toFixed()]) : [];
}

/**
 * A line may break at any hyphen, and in some scripts behind any letter, so neither hyphens nor words count there. Some
 * programs set an accent apart from its letter, or signs without a width into a word.
 */
const wordsOf = (text: string): string[] =>
  text
    .normalize('NFKD')
    .replace(/[\u200B-\u200F\u2060]/g, '')
    .replace(/\s+(?=\p{M})/gu, '')
    .replace(/ı(?=\p{M})/gu, 'i')
    .normalize()
    .toLowerCase()
    .replace(/(?<=\p{L})[-\u00AD\u2010\u2011]\s*(?=\p{L})/gu, '')
    .match(
      /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}ー]|[\p{L}\p{N}][\p{L}\p{M}\p{N}]*/gu,
    ) ?? [];

function missingWords(expected: readonly string[], read: readonly string[]): string[] {
  const counts = new Map<string, number>();
  for (const word of read) counts.set(word, (counts.get(word) ?? 0) + 1);
  return expected.filter((word) => {
    const left = counts.get(word) ?? 0;
    counts.set(word, left - 1);
    return left <= 0;
  });
}

/** Of LaTeX, pdftotext reads an angle bracket as "h" or "i", and a blank as "ÿ". */
const withoutBrackets = (word: string): string => word.replace(/^h|[iÿ]$/g, '');

const folder = process.argv[2];
if (!folder) {
  console.log('Name a folder of documents: npm run bench words FOLDER');
  process.exit();
}
const documents = readdirSync(folder, { recursive: true })
  .map((name) => join(folder, String(name)))
  .filter((path) => /\.(?:pdf|docx|epub|html)$/i.test(path))
  .sort();
let whole = 0;
let count = 0;
for (const path of documents) {
  const expected = expectedWords(path);
  if (expected.length < 10) continue; // a scan
  count++;
  const start = performance.now();
  let share = 0;
  let lost: string;
  try {
    const { text } = await createParser(detectFormat(path)).parse(path);
    const words = wordsOf(stripNarrationTags(text));
    const read = new Set(['', ...words]);
    const missing = missingWords(expected, words).filter(
      (word) => withoutBrackets(word) === word || !read.has(withoutBrackets(word)),
    );
    share = 1 - missing.length / expected.length;
    lost = missing.slice(0, 12).join(' ');
  } catch (error) {
    lost = errorMessageOf(error);
  }
  if (share > enoughWords) whole++;
  else console.log(`${(100 * share).toFixed(1).padStart(5)} %  ${relative(folder, path)}: ${lost}`);
  const seconds = (performance.now() - start) / 1000;
  if (seconds > 10) console.log(`${seconds.toFixed(0).padStart(5)} s  ${relative(folder, path)}`);
}
console.log(`${whole} of ${count} documents come in with over ${100 * enoughWords} % of their words`);
if (whole < enoughDocuments * count) process.exitCode = 1;
