import { appendFileSync } from 'node:fs';
import { join } from 'node:path';
import { formatCrashLine, summarizeErrorForLog } from '../shared/logging/describe-error';
import { sanitizeLogTextStrict } from '../shared/logging/sanitize';

/**
 * Three small files in the user's home folder tell of starts and crashes, even when the data folder can't be written:
 * "Quorvan-perf.log", "Quorvan-crash.log" and, when QUORVAN_DEBUG_LOG is "1", "Quorvan-debug.log".
 */
export function openTraceFiles(homeFolder: string) {
  const append = (file: string, text: string) => {
    try {
      appendFileSync(join(homeFolder, file), text, { mode: 0o600 });
    } catch {
      // A trace is never worth a failure.
    }
  };
  const now = () => new Date().toISOString();

  return {
    start: () => append('Quorvan-perf.log', `=== Quorvan start ${now()} ===\n`),

    /** Notes how long this process has run when a step of the start is done. */
    mark(step: string): void {
      const line = `[perf:start] ${step}: ${Math.round(performance.now())}ms`;
      console.log(line);
      append('Quorvan-perf.log', `[${now()}] ${line}\n`);
    },

    lifecycle: (text: string) => append('Quorvan-crash.log', `[${now()}] ${text}\n`),

    /** Of `message`, which comes from elsewhere, what could be a word of a document is left out. */
    debug(text: string, message: unknown = ''): void {
      if (process.env.QUORVAN_DEBUG_LOG !== '1') return;
      append('Quorvan-debug.log', `[${now()}] ${text}${sanitizeLogTextStrict(message)}\n`);
    },

    /**
     * Notes every error that nobody caught. The process goes on. An error that comes again and again is noted at its 2nd,
     * 4th, 8th time and so on, or it would fill the disk.
     */
    recordCrashes(): void {
      const counts = new Map<string, number>();
      for (const event of ['uncaughtException', 'unhandledRejection']) {
        process.on(event, (error) => {
          const summary = summarizeErrorForLog(error);
          const count = (counts.get(summary) ?? 0) + 1;
          counts.set(summary, count);
          const label = count > 1 ? `${event}, ${count} times` : event;
          if (Number.isInteger(Math.log2(count))) append('Quorvan-crash.log', formatCrashLine(label, error));
        });
      }
    },
  };
}

export type TraceFiles = ReturnType<typeof openTraceFiles>;
