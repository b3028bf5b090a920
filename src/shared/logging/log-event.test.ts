/*
 * Checks what reaches the log when events carry good, wrong or throwing fields, and errors whose
 * texts hold a name. The console is replaced, so what logEvent sends through the template, the
 * field kinds and writeLog ends up in lines. That text is compared with the expected words, or
 * handed to isOwnLogLine, which must know it again. The surname in the inputs must come out
 * nowhere.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { formatCrashLine, summarizeErrorForLog } from './describe-error';
import { fileRef } from './field-kinds';
import { logEvent } from './log-event';
import type { LogEventId } from './log-events';
import { isOwnLogLine } from './own-log-line';

/**
 * One element per entry, not per line: writeLog joins the head and the stack frames by line breaks
 * and calls the console once.
 */
let lines: string[];
beforeEach(() => {
  lines = [];
  for (const level of ['info', 'warn', 'error'] as const) {
    vi.spyOn(console, level).mockImplementation((text) => void lines.push(text));
  }
});
afterEach(() => void vi.restoreAllMocks());

const written = () => lines.map((line) => line.replace(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d /, ''));

// The third column is a piece of the line. Values of the wrong kind turn into a question mark: the
// count '2' is a string, and missing is -1. The duration 12.4 is rounded to 12.
it.each<[LogEventId, Record<string, unknown>, string]>([
  ['review.detect.empty', {}, '[INFO]: [review:detect] empty text: nothing to detect'],
  [
    'review.detect.done',
    { durationMs: 12.4, workerMs: 9, spans: 3, byLabel: { private_person: 2, Kowalski: 1 }, byEngine: { zef: 'x' } },
    '[INFO]: [review:detect] done in 12ms (worker 9ms), 3 spans, byLabel={private_person:2, ?:1}, byEngine={zef:?}',
  ],
  ['models.readiness', { files: 4, missing: -1, bytes: 5, disk: 'full' }, '4 file(s) needed, ? missing (5 B to'],
  ['tesseract.reinit', { from: 'eng', to: ['eng', 'pol'] }, 'languages eng -> eng+pol'],
  ['ocr.pages', { count: '2' }, '? page(s)'],
  ['tesseract.reinit', { from: 'Kowalski' }, 'languages ? -> ?'],
  [
    'library.reset',
    { outcome: 'incomplete', items: 'logs=failed(3,1 failed) imports=absent(0)' },
    '[reset] incomplete: logs=failed(3,1 failed) imports=absent(0)',
  ],
  ['library.reset', { outcome: 'complete', items: 'Anna=Kowalska(0)' }, '[reset] complete: ?'],
  ['library.files.left', { count: 2, codes: 'EACCES,EREFUSED' }, 'project left: EACCES,EREFUSED'],
  ['observability.event', { op: 'updates:available' }, '[observability] updates:available'],
  ['observability.event', { op: 'Anna Kowalska' }, '[observability] ?'],
  ['restore.saved', { snapshot: 'Anna Kowalska' }, 'snapshot=#'],
  ['download.hostFailed', { failed: 'models.example.org', next: 'C:\\x' }, 'models.example.org failed, trying ?'],
])('writes %s %j', (id, fields, expected) => {
  logEvent(id, fields);
  expect(written()).toHaveLength(1);
  expect(written()[0]).toContain(expected.replace('[INFO]', id.endsWith('empty') ? '[WARN]' : '[INFO]'));
  expect(written()[0]).not.toContain('Kowalsk');
});

it('writes nothing for an event that is not in the catalogue, and survives fields that throw', () => {
  logEvent('no.such.event' as never);
  // An inherited name of Object.prototype, which a plain lookup would find; Object.hasOwn keeps it
  // out.
  logEvent('toString' as never);
  // Fails at the first read of a field, which happens while the template is filled, so before
  // writeLog is called.
  const trap = new Proxy({}, { get: () => expect.fail('read') });
  expect(() => logEvent('ocr.pages', trap)).not.toThrow();
  expect(lines).toEqual([]);
});

it('names the class, the code and the place of an error, never its words', () => {
  // The message imitates a stack frame. In V8 a stack starts with the message, so real frames must
  // be told apart from its words.
  const error = Object.assign(new Error('Anna Kowalska\n    at Kowalska (/home/anna/akta.js:1:2)'), { code: 'ENOENT' });
  logEvent('ipc.handler.failed', { channel: 'db:checkHealth', durationMs: 5 }, error, { withMessage: true });
  expect(written()[0]).toMatch(/^\[ERROR\]: \[ipc\] db:checkHealth failed after 5ms \[Error ENOENT\]: \?/);
  expect(written()[0]).toMatch(/\n {4}at .*log-event\.test\.ts:\d+:\d+/);
  expect(written()[0]).not.toMatch(/Kowalsk|anna|\/work/i);
  expect(formatCrashLine('uncaughtException', error, new Date(0))).toMatch(
    /^\[1970-01-01T00:00:00\.000Z\] uncaughtException: Error ENOENT\n {4}at [^/]*\n/,
  );
  expect(summarizeErrorForLog('Cannot open Kowalski')).toBe('Cannot open ?');
  expect(summarizeErrorForLog(new Proxy({}, { get: () => expect.fail('read') }))).toBe('Error');
});

it.each<[LogEventId, Record<string, unknown>]>([
  ['review.detect.done', { durationMs: 12, workerMs: 9, spans: 3, byLabel: { private_person: 2 }, byEngine: { x: 1 } }],
  ['review.detect.start', { project: 'p', mode: 'legal', language: 'pl', override: false }],
  ['review.detect.textLoaded', { rows: 3, source: 'pages', length: 123_456 }],
  [
    'app.session.start',
    { app: '1.0.7', runtime: '20.20.2', platform: 'linux', arch: 'x64', schema: '18', sinks: 'log' },
  ],
  ['ipc.handler.failed', { channel: 'db:checkHealth', durationMs: 5 }],
])('knows its own line %s %j again', (id, fields) => {
  // Each row is handed the error, but only ipc.handler.failed has error set; the others write a
  // single line without it.
  logEvent(id, fields, new TypeError('Cannot open the page of Kowalski'), { withMessage: true });
  const own = lines[0]!.split('\n');
  expect(own.filter((line) => !isOwnLogLine(line))).toEqual([]);
  expect(isOwnLogLine(own[0]!.replace(/\d+(?=ms|,| )/, 'Kowalski'))).toBe(false);
  // The last slot or the error text can swallow the added word, so the check of the kind or the
  // sanitizer has to refuse it.
  expect(isOwnLogLine(`${own[0]} Kowalski`)).toBe(false);
});

it('names a file by its base name alone', () => {
  expect(fileRef('C:\\akta\\umowa.pdf')).toBe(fileRef('/tmp/umowa.pdf'));
  expect(fileRef('/tmp/umowa.pdf')).toMatch(/^file#[0-9a-f]{8}$/);
});
