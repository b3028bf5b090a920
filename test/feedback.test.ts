/*
 * Drives the real app against a small HTTP server on the local machine that stands in for the
 * feedback webhook. The server stores each request body in `messages` and answers with the status
 * held in `answer`, so the test can switch from failure to success midway. The forms run one after
 * another in a single session, and what was sent is examined only at the end, when the order of
 * `messages` has to match the order of the forms.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, expect, it } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';
import { keepPicture, openAsKnownUser, pressButton } from './steps';

declare const quorvan: Bridge;

/* All four forms of feedback, filled in by hand, and what reaches the server. */

let quorvanRun: DrivenQuorvan;
const messages: string[] = [];
/**
 * Read anew at each request: 500 makes the first three forms show their failure, and the later
 * change to 200 lets the fourth succeed.
 */
let answer = 500;
const server = createServer(async (request, response) => {
  let body = '';
  // The body is read to its end and stored before the answer goes out, so a message is in the list
  // by the time the page can show an outcome.
  for await (const part of request) body += part;
  messages.push(body);
  response.writeHead(answer).end();
}).listen(0, '127.0.0.1');

afterEach(async () => {
  await quorvanRun?.quit();
  server.close();
});

it('sends each form without what is personal in it, and the log as it was shown', async () => {
  if (!server.listening) await once(server, 'listening');
  const webhook = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  quorvanRun = await driveQuorvan({ env: { QUORVAN_FEEDBACK_WEBHOOK_URL: webhook } });
  const { page } = quorvanRun;
  const shows = (text: string) => page.waitForSelector(`::-p-text(${text})`);
  const choose = (text: string) => page.locator(`::-p-text(${text})`).click();
  const open = async (form: string) => {
    await pressButton(page, 'Send Feedback');
    await choose(form);
  };
  const submit = async (outcome: string) => {
    await pressButton(page, 'Submit Feedback');
    await shows(outcome);
    await page.keyboard.press('Escape');
  };

  await openAsKnownUser(page, '#/settings');
  await pressButton(page, 'App');
  // Made to fail, so that the log has an entry with a personal path behind it. The catch keeps the
  // rejection from ending the test.
  await page.evaluate(() => quorvan.db.restoreFromBackup('/home/ana/Kowalski.pdf').catch(() => false));

  await open('Report a Bug');
  await page.keyboard.type('Nothing happens with /home/ana/Kowalski.pdf');
  await page.keyboard.press('Tab');
  await page.keyboard.type('Write to ana@example.com or call 48600100200. <!channel>');
  await page.waitForSelector('pre');
  const shown = await page.$eval('pre', (lines) => lines.textContent);
  expect(shown).toMatch(/db:restoreFromBackup failed/);
  await keepPicture(page, 'feedback-bug');
  await submit('Failed to submit feedback');

  await open('Request a Feature');
  for (const text of ['Faster', 'More speed', 'Long files']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Tab');
  }
  await submit('Failed to submit feedback');

  await open('Rate Quorvan');
  await pressButton(page, '9');
  await submit('Failed to submit feedback');

  answer = 200;
  await open('Share Usage Insights');
  await submit('Thank You!');
  await open('Share Usage Insights');
  await submit('Please wait a moment before sending again.');

  const texts = messages.map((message) =>
    (JSON.parse(message).blocks as { text?: { text: string } }[]).map(({ text }) => text?.text ?? '').join('\n'),
  );
  // Four entries for five submissions: the one told to wait must not have reached the server, and
  // a failed one must not have been sent twice.
  expect(texts.map((text) => text.split('\n')[0])).toEqual([
    ':bug: Bug Report',
    ':bulb: Feature Request',
    ':star: Rating',
    ':bar_chart: Usage Insights',
  ]);
  // The log must arrive as the user saw it, apart from the escaped angle brackets.
  expect(texts[0]).toContain(shown!.replaceAll('<', '&lt;').replaceAll('>', '&gt;'));
  expect(messages.join()).not.toMatch(/Kowalski|home|example\.com|48600|<!channel>/);
});
