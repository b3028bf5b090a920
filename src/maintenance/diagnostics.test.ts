import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../desktop/testing/fake-shell';
import { runStartMark, scrubbedRunMark } from '../shared/logging/log-events';
import { logFileName } from '../shared/logging/log-file';
import type { AnalyticsService } from './analytics-service';
import { registerDiagnosticsHandlers } from './diagnostics-channels';
import { collectRecentErrors, parseLogEntries, readRecentLogBlocks } from './recent-log';

let desktop: ReturnType<typeof fakeShell>;
let logs: string;
/**
 * Holds the arguments of each captureError call as one array. It outlives a test, so beforeEach
 * empties it.
 */
const captured: unknown[] = [];

beforeEach(() => {
  desktop = fakeShell();
  logs = join(desktop.shell.app.path('userData'), 'logs');
  // Without the recursive option this throws if the folder exists, so the fake shell must bring a
  // user-data folder that has no logs in it yet.
  mkdirSync(logs);
  captured.length = 0;
  const analytics = { getInstallId: () => 'id', captureError: (...args: unknown[]) => captured.push(args) };
  registerDiagnosticsHandlers(desktop.shell, analytics as unknown as AnalyticsService);
});

const write = (...lines: readonly string[]) => writeFileSync(join(logs, logFileName), `${lines.join('\n')}\n`);
/**
 * An entry from 2020, which is too old to count as part of the running process.
 */
const old = (level: string, text: string) => `2020-01-02 03:04:05 [${level}]: ${text}`;
const frames = (count: number) => Array(count).fill('    at run (main.js:1:2)');

it('reads entries with what stands below them', () => {
  // "cut off" stands before the first entry and is dropped, as are the carriage return and the
  // blank line. The level comes out in capitals, and the time is read as local time.
  const entries = parseLogEntries(['cut off', old('warn', 'a'), '  b\r', '', old('INFO', 'c')].join('\n'));
  expect(entries).toEqual([
    { level: 'WARN', time: new Date(2020, 0, 2, 3, 4, 5).getTime(), lines: [old('warn', 'a'), '  b'] },
    { level: 'INFO', time: expect.any(Number), lines: [old('INFO', 'c')] },
  ]);
});

it('shows the end of the log without a word of a document', async () => {
  expect((await desktop.call('diagnostics:getBundle')).text).toContain('(no log file found)');
  write(old('INFO', 'first'), old('ERROR', 'open the file of Kowalski'), ...frames(2));
  // The last entry takes three lines with its frames, so a limit of two leaves nothing whole to
  // show. The result is an empty text, not null.
  expect(readRecentLogBlocks(logs, 2)).toBe('');
  expect(readRecentLogBlocks(logs)).toBe(
    [old('INFO', 'first'), old('ERROR', 'open the file of ?'), ...frames(2)].join('\n'),
  );
  const { text } = await desktop.call('diagnostics:getBundle');
  expect(text).toContain(`Log file:   ${logFileName} (in the user-data folder)`);
  expect(text).not.toContain(logs);
});

it('collects failures of this run and of runs with a scrubbed log', () => {
  // The error belongs to an old run whose start line lacks the scrubbed mark, so it is left out.
  // The run after it has the mark but no failures, hence null.
  write(old('INFO', runStartMark), old('ERROR', 'never shown'), old('INFO', `${runStartMark} ${scrubbedRunMark}`));
  expect(collectRecentErrors(logs)).toBeNull();
  // Gives local time in ISO form, as log lines carry it: at UTC+2 the offset is -120, so two hours
  // are added. The extra minute puts the entry after the start of this process.
  const now = new Date(Date.now() + 60_000 - new Date().getTimezoneOffset() * 60_000).toISOString();
  const thisRun = `${now.slice(0, 10)} ${now.slice(11, 19)} [ERROR]: \`\`\` failed`;
  // Of nine frames eight are kept and the last is counted. Three backticks become three quotes, as
  // they would end a code block.
  write(old('INFO', runStartMark), old('ERROR', 'not shown'), thisRun, ...frames(9));
  expect(collectRecentErrors(logs)).toBe(
    [thisRun.replace('```', "'''"), ...frames(8), '    ... 1 more line'].join('\n'),
  );
});

it('keeps the newest failures when there are too many', () => {
  const failures = Array.from({ length: 25 }, (_, index) =>
    old('WARN', `failed ${index} ${'error '.repeat(30)}`.trim()),
  );
  // Each line with a two-digit index has 217 characters. Thirteen of them with their line breaks
  // make 2833, and one more would pass 2900, so 12 to 24 stay.
  write(old('INFO', `${runStartMark} ${scrubbedRunMark}`), ...failures);
  const text = collectRecentErrors(logs)!;
  expect(text.length).toBeLessThanOrEqual(2900);
  expect(text.endsWith(failures[24]!)).toBe(true);
  expect(text).toContain('failed 12 ');
  expect(text).not.toContain('failed 9 ');
});

it.each([
  [{ source: 'error-boundary', message: 'a' }, 'error-boundary', { source: 'error-boundary' }],
  [{ source: 'elsewhere', message: 'a', url: 'app' }, 'renderer', { source: 'elsewhere', url: 'app' }],
  [{}, 'renderer', { source: 'renderer' }],
])('records the window error %j', async (report, logged, tags) => {
  const lines = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await desktop.call('diagnostics:reportRendererError', report as never)).toEqual({ received: true });
  // Given a string, toMatch looks for it as plain text, so the brackets need no escaping.
  expect(lines.mock.lastCall![0]).toMatch(`[window] error, source ${logged} [Error]`);
  expect(captured).toEqual([[expect.any(Error), tags]]);
});

it('opens the folder of the log, or says why not', async () => {
  expect(await desktop.call('diagnostics:openLogsFolder')).toEqual({ success: true, path: logs });
  // Replacing the method after registration works because the handler looks it up on the shell at
  // each call.
  desktop.shell.openFolder = async () => 'No file manager';
  expect(await desktop.call('diagnostics:openLogsFolder')).toEqual({ success: false, error: 'No file manager' });
});
