import { readdirSync } from 'node:fs';
import { maskPathsInLine } from './mask-paths';
import { isSafeWord } from './safe-words';

/** A longer text is replaced by its size. */
const maximalLength = 20_000;

/*
 * Each pattern begins where no earlier match could reach, or has a fixed length, so that a text of one repeated letter
 * costs no more than any other.
 */
const masks: readonly [pattern: RegExp, replace: string | ((match: string) => string)][] = [
  [/\b(?:https?|wss?|ftp):\/\/[^\s"'<>]+/gi, '<url>'],
  [/(?<![^\s"'<>(),;:=[\]])[^\s"'<>(),;:=[\]@]+(?:@[^\s"'<>(),;:=[\]@]+)+/g, '<email>'],
  [
    /(password|passwd|secret|token|api[ _-]?key|authorization|credential)(["']?\s{0,3}[:=]\s{0,3})["']?(?:bearer |basic )?[^\s"',;<]+/gi,
    '$1$2<key>',
  ],
  [/\bBearer [^\s"',;<]+/g, 'Bearer <key>'],
  [/(?<![\w-])(?:sk|pk|ghp|gho|ghs|hf|xox[a-z])[-_][\w-]{6,}/g, '<key>'],
  [/(?<![\w+/-])[\w+/-]{20,}={0,2}/g, (run) => (/\d/.test(run) || run.length >= 40 ? '<key>' : run)],
  [
    /(?<![\w:])(?:[\da-f]{0,4}:){2,7}[\da-f]{0,4}(?![\w:])/gi,
    (run) => (run.includes('::') || run.split(':').length > 4 ? '<address>' : run),
  ],
  [/(?<![\d.])\d{1,3}(?:\.\d{1,3}){3}(?![\d.])/g, '<address>'],
  [/\p{Nd}(?:[ \u00a0.,/()+-]{0,2}\p{Nd})*/gu, (run) => (run.replace(/\P{Nd}/gu, '').length > 4 ? '<number>' : run)],
];

/** The head of a line of the log file. */
export const logLineHead = /^(\d{4})-(\d{2})-(\d{2}) (\d{2}):(\d{2}):(\d{2}) \[([A-Za-z]+)\]: /;

/** A file, a project or a snapshot as log events name it. */
const reference = /((?:\bfile)?#[\da-f]{8}\b)/;

/**
 * A text as the log may hold it: paths, addresses, mail addresses, long numbers and keys are masked. With `strict`, as
 * it may leave the computer: every word that isn't one of the program's own becomes "?". Never throws.
 */
export function sanitizeLogText(value: unknown, { strict = false }: { readonly strict?: boolean } = {}): string {
  try {
    const text = String(value ?? '');
    if (text.length > maximalLength) return `<text of ${text.length} characters>`;
    return text
      .split('\n')
      .map((line) => stackFrame(line, strict) ?? sanitizeLine(line, strict))
      .join('\n');
  } catch {
    return '<unreadable>';
  }
}

/** The form for everything that leaves the main process: reports, usage events, the diagnostics bundle. */
export const sanitizeLogTextStrict = (value: unknown): string => sanitizeLogText(value, { strict: true });

function sanitizeLine(line: string, strict: boolean): string {
  const head = logLineHead.exec(line)?.[0] ?? '';
  const parts = maskPathsInLine(line.slice(head.length)).split(reference); // references stand at the odd places
  const clean = (part: string) => {
    for (const [pattern, replace] of masks) part = part.replace(pattern, replace as string);
    return strict ? dropWords(part) : part;
  };
  return head + parts.map((part, index) => (index % 2 ? part : clean(part))).join('');
}

const dropWords = (text: string) =>
  text.replace(/[\p{L}\p{M}\p{N}_]+/gu, (word) => (isSafeWord(word) ? word : '?')).replace(/\?(?:[ '’-]\?)+/g, '?');

/** The scripts beside this one: those of the build. */
const ownScripts = new Set(readdirSync(import.meta.dirname));

const frame =
  /^\s*at (?:((?:async |new )?[\w$.<>#]+(?: \[as [\w$]+\])?) \()?(?:[^()]*[/\\])?([\w.-]+\.[cm]?[jt]sx?):(\d+):(\d+)\)?\r?$/;

/** A line of a stack without its folder, or undefined for any other line. */
export function stackFrame(line: string, strict = false): string | undefined {
  const [, place, file, row, column] = (line.length < 1000 && frame.exec(line)) || [];
  if (!file) return undefined;
  const clean = (text: string) => (strict ? dropWords(text) : text);
  const position = `${ownScripts.has(file) ? file : clean(file)}:${row}:${column}`;
  return `    at ${place ? `${clean(place)} (${position})` : position}`;
}
