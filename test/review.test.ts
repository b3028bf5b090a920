/*
 * Tests the review through the bridge alone, by calls made inside the page, with no buttons
 * pressed. Detection gives spans and a revision; each save takes the latest revision and answers
 * with the next, which the following save or export has to hand in. The tests follow a document
 * from import to restored answer, cancel a running detection, and kill the app to see what is left
 * on the disk.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, expect, it } from 'vitest';
import type { Bridge } from '../src/shared/channels';
import { createLibrary } from './create-library';
import { type DrivenQuorvan, driveQuorvan } from './drive-quorvan';

declare const quorvan: Bridge;

let app: DrivenQuorvan | undefined;
afterEach(() => app?.quit());

/**
 * Holds four things to detect, an address, a phone number, an identity number and a link, among
 * letters and signs that take several bytes in UTF-8.
 */
const letter = `Szanowny Panie, “zażółć” 💚

dziękuję za wiadomość i przesyłam umowę, którą należy podpisać i odesłać do końca miesiąca.
Proszę pisać na jan@example.com albo dzwonić: 601 202 303.
PESEL 44051401359. Strona https://flat.example/plan pozostaje.`;

it('takes a text file through detection, decisions and export, and restores the answer to it', async () => {
  app = await driveQuorvan();
  const { page, userData } = app;
  const source = join(userData, 'letter.txt');
  writeFileSync(source, letter);
  app.answerDialog([source]);
  const id = await page.evaluate(async () => {
    const picked = await quorvan.dialog.openFile();
    const project = await quorvan.project.create('Letter', undefined, picked as string);
    await quorvan.project.startParsing(project.id, 'txt');
    return project.id;
  });

  const path = join(userData, 'redacted.txt');
  app.answerDialog([path]);
  const { files } = await page.evaluate((projectId) => quorvan.models.readiness(projectId, { mode: 'legal' }), id);
  expect(files.length).toBeGreaterThan(0);

  const review = await page.evaluate(async (projectId) => {
    const { spans, revision } = await quorvan.review.detect(projectId, { mode: 'developer' });
    // The link is rejected and must stay readable in the file; the other three are accepted.
    const decided = spans.map((span) => ({
      ...span,
      decision: span.label === 'private_url' ? ('rejected' as const) : ('accepted' as const),
    }));
    const saved = await quorvan.review.save(projectId, decided, '', revision!);
    const exported = await quorvan.review.exportFile(projectId, decided, saved.revision, 'txt');
    return { ...(await quorvan.review.load(projectId)), exported };
  }, id);
  expect(review).toMatchObject({ originalText: letter, exported: { canceled: false, filePath: path } });

  // Between its tokens the file holds the document, byte for byte.
  const hidden = review.spans.filter(({ decision }) => decision === 'accepted');
  expect(hidden.map(({ text }) => text)).toEqual(['jan@example.com', '601 202 303', '44051401359']);
  const token = /<PV_[0-9A-Z]{6}_[A-Z]+_\d+>/g;
  const written = readFileSync(path, 'utf8');
  // Puts a NUL, which the letter does not contain, in place of each hidden text. Cut there, the
  // letter must give the same pieces as the file cut at its tokens. `replace` changes the first
  // match only, which is enough since each text occurs once.
  const between = hidden.reduce((text, span) => text.replace(span.text, '\0'), review.originalText);
  expect(written.split(token)).toEqual(between.split('\0'));

  // What an AI does to tokens is undone, or explained.
  const [email, phone] = written.match(token) as [string, string];
  const bare = phone.slice(1, -1);
  // Lower case, spaces for underscores, escaped brackets and a translated label are all undone.
  // The token without brackets and the one without the `PV_` part stay as they are, and the last
  // two diagnostics say why.
  const answer = [
    email.toLowerCase(),
    phone.replaceAll('_', ' '),
    email.replace('<', '&lt;').replace('>', '&gt;'),
    phone.replace('PHONE', 'TELEFON'),
    bare,
    '<PERSON_1>',
  ].join(', ');
  const restored = await page.evaluate(
    (projectId, text) => quorvan.restore.apply({ projectId, answer: text }),
    id,
    answer,
  );
  // Shows the code of a failure, and lets TypeScript know that there is a result below.
  if (!restored.ok) throw new Error(restored.code);
  expect(restored.result.segments.map(({ text }) => text).join('')).toBe(
    `jan@example.com, 601 202 303, jan@example.com, 601 202 303, ${bare}, <PERSON_1>`,
  );
  expect(restored.result.diagnostics.slice(-2)).toMatchObject([
    { kind: 'malformed', shape: 'no_brackets' },
    { kind: 'legacy' },
  ]);
});

it('detects again at once after a cancel', async () => {
  // 500 copies give the detection enough work to be still busy when the cancel comes.
  const { userData, id } = createLibrary(`${letter}\n`.repeat(500));
  app = await driveQuorvan({ userData });
  const outcome = await app.page.evaluate(async (projectId) => {
    // Not awaited, so that the cancel meets it on its way. The catch turns the rejection into a
    // text to compare.
    const first = quorvan.review.detect(projectId, { mode: 'developer' }).catch((error) => String(error));
    const { cancelled } = await quorvan.review.cancel();
    const { spanCount } = await quorvan.review.detect(projectId, { mode: 'developer' });
    return { first: await first, cancelled, spanCount };
  }, id);
  // Four finds in each of 500 copies make 2000: the second run must be complete, with nothing cut
  // short by the cancel.
  expect(outcome).toEqual({
    first: expect.stringContaining('DETECT_CANCELLED'),
    cancelled: true,
    spanCount: 2000,
  });
});

it('has every answered save after it was killed', async () => {
  const { userData, id } = createLibrary(letter);
  app = await driveQuorvan({ userData });
  const answered = await app.page.evaluate(async (projectId) => {
    const { spans, revision } = await quorvan.review.detect(projectId, { mode: 'developer' });
    let last = revision!;
    // Each round rejects another one of the four spans. The last has `count` 19, and 19 % 4 is 3,
    // so the fourth span ends up rejected.
    for (let count = 0; count < 20; count++) {
      const decided = spans.map(
        (span, i) => ({ ...span, decision: i === count % 4 ? 'rejected' : 'accepted' }) as const,
      );
      last = (await quorvan.review.save(projectId, decided, '', last)).revision;
    }
    // Sent but not awaited: the kill may come before or after it is stored.
    void quorvan.review.save(projectId, [], '', last);
    return last;
  }, id);
  // SIGKILL can not be caught, so the app has no chance to write anything on its way out.
  app.process.kill('SIGKILL');
  await app.ended;

  app = await driveQuorvan({ userData });
  const { revision, spans } = await app.page.evaluate((projectId) => quorvan.review.load(projectId), id);
  const decisions = spans.map(({ decision }) => decision);
  // Two outcomes are right: the last answered save, or the unanswered one as a whole, with the
  // next revision and no spans. An older revision or a mixture of both would fail.
  if (revision === answered) expect(decisions).toEqual(['accepted', 'accepted', 'accepted', 'rejected']);
  else expect([revision, decisions]).toEqual([answered + 1, []]);
});
