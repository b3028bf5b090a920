import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { runStartMark, scrubbedRunMark } from '../shared/logging/log-events';
import { logFileName } from '../shared/logging/log-file';
import { isOwnLogLine } from '../shared/logging/own-log-line';
import { logLineHead, sanitizeLogTextStrict } from '../shared/logging/sanitize';

interface LogEntry {
  /** In upper case. */
  readonly level: string;
  /** Milliseconds since 1970. */
  readonly time: number;
  /** The first line and what follows below it, such as a stack. */
  readonly lines: readonly string[];
}

/** The log writes whole seconds, and so does this. */
const runStart = Math.floor(Date.now() / 1000) * 1000;

const failureLevels = ['WARN', 'ERROR'];
const longestBlock = 12_000;
const mostErrors = 20;
const mostLines = 9;
const errorBudget = 2900;

/** The log, or null when there is none to read. */
function readLogFileText(logsFolder: string): string | null {
  try {
    return readFileSync(join(logsFolder, logFileName), 'utf8');
  } catch {
    return null;
  }
}

/** Lines before the first entry are dropped. */
export function parseLogEntries(text: string): readonly LogEntry[] {
  const entries: { level: string; time: number; lines: string[] }[] = [];
  for (const line of text.split(/\r?\n/)) {
    const head = logLineHead.exec(line);
    if (head) {
      const [, year, month, day, hour, minute, second, level] = head;
      const time = new Date(+year!, +month! - 1, +day!, +hour!, +minute!, +second!).getTime();
      entries.push({ level: level!.toUpperCase(), time, lines: [line] });
    } else if (line.trim() !== '') {
      entries.at(-1)?.lines.push(line);
    }
  }
  return entries;
}

/** The last lines of the log, scrubbed once more for a reader elsewhere. */
export function readRecentLogBlocks(logsFolder: string, lineCount = 50): string | null {
  const text = readLogFileText(logsFolder);
  if (text === null) return null;
  const blocks: string[][] = [[]];
  let length = 0;
  for (const { lines } of parseLogEntries(text.trimEnd().split('\n').slice(-lineCount).join('\n'))) {
    const entry = lines.join('\n');
    let block = blocks.at(-1)!;
    if (block.length > 0 && (block.length === 40 || length + entry.length + 1 > longestBlock)) {
      blocks.push((block = []));
      length = 0;
    }
    block.push(entry);
    length += entry.length + 1;
  }
  return blocks.map((block) => scrubLog(block.join('\n'))).join('\n');
}

/** The newest failures of this run and of earlier runs whose log is free of personal data, oldest first. */
export function collectRecentErrors(logsFolder: string): string | null {
  const text = readLogFileText(logsFolder);
  if (text === null) return null;
  let isScrubbed = false;
  const failures = parseLogEntries(text).filter(({ level, time, lines }) => {
    if (lines[0]!.includes(runStartMark)) isScrubbed = lines[0]!.includes(scrubbedRunMark);
    return (isScrubbed || time >= runStart) && failureLevels.includes(level);
  });

  const kept: string[] = [];
  let budget = errorBudget;
  for (const failure of failures.slice(-mostErrors).reverse()) {
    if (budget <= 80) break;
    const entry = cutToBudget(scrubLog(shorten(failure.lines)), budget);
    kept.unshift(entry);
    budget -= entry.length + 1;
  }
  return kept.length > 0 ? withoutFences(kept.join('\n')) : null;
}

/** The failures that the user was shown, as they may leave the computer. Null when there were none. */
export function prepareLogsText(text: string): string | null {
  const excerpt = withoutFences(sanitizeLogTextStrict(text)).slice(0, errorBudget);
  return excerpt.trim() === '' ? null : excerpt;
}

/** What the log wrote itself stays whole, or it would tell little. */
const scrubLog = (text: string): string =>
  text
    .split('\n')
    .map((line) => (isOwnLogLine(line) ? line : sanitizeLogTextStrict(line)))
    .join('\n');

/** The excerpt stands between code fences, which no line of it may end. */
const withoutFences = (text: string) => text.replace(/`{3}/g, "'''");

function shorten(lines: readonly string[]): string {
  const left = lines.length - mostLines;
  const note = left > 0 ? [`    ... ${left} more line${left === 1 ? '' : 's'}`] : [];
  return [...lines.slice(0, mostLines), ...note].join('\n');
}

/** Cuts an entry at a line where one ends late enough. */
function cutToBudget(entry: string, budget: number): string {
  if (entry.length + 1 <= budget) return entry;
  const lineEnd = entry.lastIndexOf('\n', budget - 1);
  return entry.slice(0, lineEnd > 40 ? lineEnd : budget - 1);
}
