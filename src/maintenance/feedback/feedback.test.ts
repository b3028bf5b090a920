/*
 * Runs the feedback handlers against a small HTTP server on this machine, so that the tests see
 * the JSON that would reach the chat service. Before each test the server, the fake shell, the
 * settings and the handlers are made anew. Tests of the wording take the webhook away and read the
 * text offered for copying instead. The others choose the server's answer and look at what it
 * received.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeShell } from '../../desktop/testing/fake-shell';
import type { FeedbackSubmission } from '../../shared/app';
import { parseCodedError } from '../../shared/coded-errors';
import { logFileName } from '../../shared/logging/log-file';
import { registerFeedbackHandlers } from './feedback-channels';

let server: Server;
/**
 * The status the server replies with. Null leaves the request open without a reply.
 */
let answer: number | null;
let received: { blocks: { text?: { text: string } }[] }[];
let desktop: ReturnType<typeof fakeShell>;
/**
 * A Map has the get and set that the handlers need from a settings store.
 */
let settings: Map<string, unknown>;
const tracked: unknown[] = [];

beforeEach(async () => {
  answer = 200;
  received = [];
  tracked.length = 0;
  server = createServer(async (request, response) => {
    const parts: Buffer[] = [];
    for await (const part of request) parts.push(part);
    received.push(JSON.parse(Buffer.concat(parts).toString()));
    if (answer) response.writeHead(answer).end('ok');
  }).listen(0, '127.0.0.1');
  await new Promise((resolve) => server.once('listening', resolve));
  vi.stubEnv('QUORVAN_FEEDBACK_WEBHOOK_URL', `http://127.0.0.1:${(server.address() as AddressInfo).port}/secret`);
  desktop = fakeShell();
  settings = new Map([['ocrProvider', 'tesseract']]);
  const analytics = { trackEvent: (...event: unknown[]) => void tracked.push(event), captureError: () => {} };
  // Registering again also resets the pause between two submissions, so one test's feedback does
  // not block the next.
  registerFeedbackHandlers(desktop.shell, settings, analytics);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  // Closing the server alone would wait for a request that never got its answer.
  server.closeAllConnections();
  server.close();
});

/**
 * Leaves the facts about the app out unless a test asks for them, so the expected texts do not
 * depend on the computer.
 */
const submit = (type: FeedbackSubmission['type'], data: object, more: Partial<FeedbackSubmission> = {}) =>
  desktop.call('feedback:submit', { type, data: data as never, includeContext: false, ...more });

/** What a user without a webhook could copy. */
async function textOf(...feedback: Parameters<typeof submit>): Promise<string> {
  // Overrides the address from beforeEach. This works after registration because the address is
  // read at each submit.
  vi.stubEnv('QUORVAN_FEEDBACK_WEBHOOK_URL', '');
  const result = await submit(...feedback);
  expect(result).toMatchObject({ success: false, error: 'not-configured' });
  return result.reportText!;
}

// In the expected texts a bar without blanks stands for a gap between paragraphs. The cases also
// cover the limits: a description of 600 characters is cut to 500, twelve content types to ten,
// and a choice of 40 letters becomes "Unknown".
it.each<[FeedbackSubmission['type'], object, string]>([
  [
    'bug',
    {
      severity: 'high',
      area: 'two words',
      summary: 'Fails on /home/ana/Kowalski.pdf',
      description: 'ab cd '.repeat(100),
    },
    `Bug Report|Severity: high | Area: Unknown|Summary:\nFails on [PATH]|Description:\n${'ab cd '.repeat(100).slice(0, 500)}`,
  ],
  [
    'feature',
    { priority: 'nice', category: 'ocr', title: 'T', description: '', useCase: '<b> & "c"', wouldPay: true },
    'Feature Request|Priority: nice | Category: ocr|Title:\nT|Use Case:\n<b> & "c"|Would upgrade or pay for this feature',
  ],
  ['nps', { score: 7, likeMost: 'Speed' }, 'Rating|Score: 7 of 10 :slightly_smiling_face:|Likes most:\nSpeed'],
  ['nps', { score: 'high' }, 'Rating|Score: 0 of 10 :disappointed:'],
  [
    'usage',
    {
      primaryUse: 'family',
      frequency: 'a'.repeat(40),
      contentTypes: Array(12).fill('notes'),
      comments: 'Call 48600100200',
    },
    `Usage Insights|Primary Use: family | Frequency: Unknown|Content Types:\n${Array(10).fill('notes').join(', ')}|Comments:\nCall <number>`,
  ],
])('writes the %s form as a text to copy', async (type, data, text) => {
  // Replaces only bars with no blank on either side. Those between two fields, as in "high |
  // Area", stay.
  expect(await textOf(type, data)).toBe(text.replaceAll(/\|(?! )(?<! \|)/g, '\n\n'));
});

it('tells the version and the system unless asked not to', async () => {
  expect(await textOf('nps', { score: 9 }, { includeContext: true })).toMatch(
    /\n\nQuorvan 1\.0\.7 \| \w+ \S+ \| tesseract OCR$/,
  );
});

it('sends markup of the user as plain text, within the length that the service takes', async () => {
  // The 400 ampersands grow fivefold when escaped, so the text lengthens after its own cut.
  const description = `<!channel> <https://example.com|here> anna@example.com ${'&'.repeat(400)}`;
  expect(await submit('bug', { summary: '<!here>'.repeat(900), description })).toEqual({ success: true });
  const texts = received[0]!.blocks.map(({ text }) => text?.text ?? '');
  expect(texts.join()).not.toMatch(/<|>|anna|example/);
  expect(texts.every((text) => text.length <= 3000)).toBe(true);
  // The third block is the summary, after the title and the fields. Its heading of 11 characters
  // and 229 escaped mentions of 13 each leave room for 12 more below 3000. Those would end in
  // "&gt" without its semicolon, and such a broken escape has to go.
  expect(texts[2]).toMatch(/^\*Summary:\*\n&lt;!here&gt;.*(?:;|here)$/s);
  expect(tracked).toEqual([['feedback_sent', { type: 'bug' }]]);
});

it('sends the very lines of the log that the user saw', async () => {
  const logs = join(desktop.userData, 'logs');
  mkdirSync(logs);
  // Local time a minute ahead, so that the entries count as part of this run.
  const now = new Date(Date.now() + 60_000 - new Date().getTimezoneOffset() * 60_000).toISOString();
  const head = `${now.slice(0, 10)} ${now.slice(11, 19)}`;
  // Has a path and a name to scrub, backticks that would end the code block, and enough length for
  // twenty such lines to need several blocks.
  const line = `${head} [ERROR]: open /home/ana/Kowalski.pdf failed for Anna Kowalska: \`\`\` ${'/a '.repeat(40)}`;
  writeFileSync(join(logs, logFileName), Array(20).fill(line).join('\n'));
  const { text } = await desktop.call('feedback:previewLogs');
  expect(text).toMatch(/open <path> failed for \?/);
  await submit('bug', {}, { includeLogs: true, logsText: text! });
  // Takes what stands between the backticks of each block, and drops blocks without any.
  const sent = received[0]!.blocks
    .map((block) => /```(.*)```$/s.exec(block.text?.text ?? '')?.[1])
    .filter((part) => part !== undefined);
  expect(sent.length).toBeGreaterThan(1);
  // Each block loses its last line break, so joining with one restores the text. The escapes are
  // undone because the user saw the plain signs.
  expect(sent.join('\n').replaceAll('&lt;', '<').replaceAll('&gt;', '>')).toBe(text);
});

it('sends no excerpt when the user saw none', async () => {
  // The text is blank and no preview was made, so not even the heading of the excerpt may appear.
  expect(await textOf('bug', {}, { includeLogs: true, logsText: ' \n' })).not.toContain('log');
});

it('waits a minute after feedback that arrived, and not after one that failed', async () => {
  // Fakes only the clock that the pause is measured with. The network still needs real timers.
  vi.useFakeTimers({ toFake: ['performance'] });
  // The refused attempt must not start the pause, or the next submit would fail too.
  answer = 500;
  expect((await submit('nps', { score: 1 })).error).toMatch(/500$/);
  answer = 200;
  expect(await submit('nps', { score: 1 })).toEqual({ success: true });
  expect(parseCodedError((await submit('nps', { score: 1 })).error!)?.code).toBe('FEEDBACK_TOO_SOON');
  // The faked clock stands still until moved, so without this the pause would never end.
  vi.advanceTimersByTime(60_001);
  expect(await submit('nps', { score: 1 })).toEqual({ success: true });
});

it('gives up on a server that says nothing', async () => {
  // A signal that is already aborted makes fetch fail at once with this reason, instead of after
  // 15 seconds.
  const timeout = vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => AbortSignal.abort(new Error('timed out')));
  answer = null;
  expect(await submit('nps', { score: 1 })).toEqual({ success: false, error: 'timed out' });
  expect(timeout).toHaveBeenCalledWith(15_000);
  timeout.mockRestore();
});

it('asks for a word about Quorvan once, after three documents', async () => {
  const asks = async () => (await desktop.call('feedback:checkMilestone')).shouldShow;
  settings.set('feedback.completedAudiobookCount', 2);
  expect(await asks()).toBe(false);
  settings.set('feedback.completedAudiobookCount', 3);
  expect(await asks()).toBe(true);
  // The argument marks the prompt as dismissed as well as shown, so both flags are true below.
  await desktop.call('feedback:markMilestoneShown', true);
  expect(await asks()).toBe(false);
  expect(await desktop.call('feedback:getPreferences')).toEqual({
    milestonePromptShown: true,
    milestonePromptDismissed: true,
    completedAudiobookCount: 3,
  });
});
