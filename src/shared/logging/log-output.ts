import type { LogLevel } from './log-events';

interface LogLine {
  readonly level: LogLevel;
  readonly message: string;
  readonly stack?: readonly string[];
}

const levels: readonly LogLevel[] = ['debug', 'info', 'warn', 'error'];

/** The lowest level that is written: "debug", "info", "warn" or "error". */
const threshold = Math.max(0, levels.indexOf((process.env.QUORVAN_LOG_LEVEL?.toLowerCase() ?? 'info') as LogLevel));

const outputs: ((text: string) => void)[] = [];

/** Adds a place that gets every line from now on, beside the console. */
export const addLogOutput = (output: (text: string) => void): void => void outputs.push(output);

/** Writes a line whose texts are safe to keep. */
export function writeLog({ level, message, stack = [] }: LogLine): void {
  if (levels.indexOf(level) < threshold) return;
  const text = [`${localTime(new Date())} [${level.toUpperCase()}]: ${message}`, ...stack].join('\n');
  console[level](text);
  passOnLogLine(text);
}

/** Keeps a line that another process of Quorvan has written to the console already. */
export function passOnLogLine(text: string): void {
  for (const output of outputs) output(text);
}

const localTime = (time: Date) => {
  const two = (part: number) => String(part).padStart(2, '0');
  const day = [time.getFullYear(), two(time.getMonth() + 1), two(time.getDate())].join('-');
  return `${day} ${[time.getHours(), time.getMinutes(), time.getSeconds()].map(two).join(':')}`;
};
