/*
 * Runs `handleDetect` with small engines made here and collects its replies in the order they are
 * posted. The choice of engines by mode and language and the detector are the real ones; only the
 * engines are replaced, through the third argument.
 */
import { expect, it, vi } from 'vitest';
import type { DetectionReply } from '../shared/detection-messages';
import type { EngineId, PiiLabel, RedactionMode } from '../shared/pii';
import { handleDetect } from './detect';
import type { PiiEngine } from './engines/pii-engine';

vi.spyOn(console, 'log').mockImplementation(() => {});

/** An engine that finds one word, or that cannot be loaded. */
function engine(id: EngineId, word = '', label: PiiLabel = 'private_person'): PiiEngine {
  let ready = false;
  return {
    id,
    isReady: () => ready,
    load: async () => {
      // An engine made without a word fails here and never becomes ready.
      if (!word) throw new Error('a model file is missing');
      ready = true;
    },
    // The search knows no word borders. In "Nowak pisze do Nowaka." it reports 0 to 5 and 15 to
    // 20, the second inside a longer word.
    detect: async (text) =>
      [...text.matchAll(new RegExp(word, 'g'))].map(({ index }) => ({
        start: index,
        end: index + word.length,
        text: word,
        label,
        confidence: 0.9,
      })),
  };
}

async function detect(mode: RedactionMode, text: string, ...engines: PiiEngine[]): Promise<DetectionReply[]> {
  const replies: DetectionReply[] = [];
  const request = { type: 'pii-detect', requestId: 'r', text, mode, language: 'pl-PL' } as const;
  await handleDetect(
    request,
    (reply) => replies.push(reply),
    (ids) => engines.filter(({ id }) => ids.includes(id)),
  );
  return replies;
}

it('tells which engines failed, and never sends a result that looks complete', async () => {
  const replies = await detect('legal', 'Nowak pisze do Nowaka.', engine('zef'), engine('opf', 'Nowak'));
  // The 28 comes from `loadEngines`; `detect` itself posts 5, 50 and 100.
  expect(replies.map((reply) => ('pct' in reply ? reply.pct : reply.type))).toEqual([
    5,
    28,
    50,
    100,
    'pii-detect-result',
  ]);
  expect(replies.at(-1)).toMatchObject({
    degraded: { failed: ['zef'] },
    engines: { requested: ['zef', 'opf'], ready: ['opf'], failed: ['zef'] },
    spans: [
      { text: 'Nowak', placeholder: '<PRIVATE_PERSON_1>', detectedBy: ['opf'] },
      { text: 'Nowaka', detectedBy: ['echo'] },
    ],
  });
});

it('answers with an error when no engine could be loaded', async () => {
  expect((await detect('legal', 'Nowak', engine('zef'), engine('opf'))).at(-1)).toMatchObject({
    type: 'pii-detect-error',
    message: expect.stringMatching(/^DETECT_NO_ENGINES: /),
    detectionUnavailable: { failed: ['zef', 'opf'] },
  });
});

it('answers with an error when an engine fails at its work', async () => {
  // The copy still loads, since `load` and `isReady` share one variable. It rejects with a plain
  // string, which must reach the reply as its message.
  const broken = { ...engine('opf', 'Nowak'), detect: () => Promise.reject('out of memory') };
  expect((await detect('legal', 'Nowak', broken)).at(-1)).toMatchObject({
    type: 'pii-detect-error',
    message: 'out of memory',
  });
});

it('keeps of each engine the labels of the mode, and leaves out those that do not run for the language', async () => {
  // For Polish this mode skips opf, so although both engines would find the word, only the label
  // from zef is left.
  const replies = await detect('secure', 'Nowak', engine('opf', 'Nowak'), engine('zef', 'Nowak', 'private_org'));
  expect(replies.at(-1)).toMatchObject({
    engines: { requested: ['zef'], skipped: ['opf'] },
    spans: [{ label: 'private_org' }],
  });
  // Here opf does run and finds its word, but the mode takes no `private_org` from it. An engine
  // can be ready and still add no span.
  const routed = await detect('legal', 'Nowak', engine('opf', 'Nowak', 'private_org'));
  expect(routed.at(-1)).toMatchObject({ spans: [], engines: { ready: ['opf'] } });
});
