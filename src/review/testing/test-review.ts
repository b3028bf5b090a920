/*
 * Sets up the review's channels for tests, with a database in memory, a fake shell and detection
 * workers that answer when told to. A test calls a channel, the code under test forks a worker
 * through the shell, and the worker records what it is asked. The test then lets it answer, which
 * completes the pending call. Database, settings, keys and workers are shared between the channels
 * and the test, so a test can change or inspect them at any moment.
 */
import { expect, vi } from 'vitest';
import { fakeShell } from '../../desktop/testing/fake-shell';
import { createProjectRepository } from '../../library/project-repository';
import { openTestDatabase } from '../../library/testing/test-database';
import type { DetectRequest } from '../../shared/detection-messages';
import type { PageQuality } from '../../shared/page-quality';
import type { DetectedSpan, PiiLabel } from '../../shared/pii';
import type { DetectRun } from '../../shared/review';
import { registerReviewChannels } from '../channels';

export const goodQuality = {
  pageScore: 'good',
  meanConfidence: 97.5,
  wordCount: 40,
  lowConfidenceWordShare: 0,
  lowConfidenceRanges: [],
} as const satisfies PageQuality;

/** A find of this text at its first place in the document. */
export function findIn(text: string, value: string, label: PiiLabel = 'private_person', number = 1): DetectedSpan {
  // The value has to occur in the text, since indexOf answers -1 otherwise and the range would be
  // meaningless. For "Ann" at 22 the span runs from 22 to 25, the end being exclusive, with the
  // placeholder <PRIVATE_PERSON_1>.
  const start = text.indexOf(value);
  return {
    start,
    end: start + value.length,
    text: value,
    label,
    confidence: 0.9,
    detectedBy: ['presidio'],
    placeholder: `<${label.toUpperCase()}_${number}>`,
  };
}

/** A detection worker that says what the test lets it say. */
function fakeWorker() {
  // Listeners are kept by event, so that say and exit can play the worker's side, while posted
  // holds the requests in the order in which they came.
  const listeners = { message: [] as ((message: unknown) => void)[], exit: [] as ((code: number) => void)[] };
  const posted: ({ type: string; requestId: string } & Partial<DetectRequest>)[] = [];
  const worker = {
    posted,
    killed: false,
    post: (message: unknown) => void posted.push(message as never),
    kill: () => void (worker.killed = true),
    on: (event: 'message' | 'exit', listener: (value: never) => void) =>
      void listeners[event].push(listener as () => void),
    say: (message: unknown) => {
      for (const listener of listeners.message) listener(message);
    },
    exit: (code: number) => {
      for (const listener of listeners.exit) listener(code);
    },
    /** Answers the last detection request with these finds. */
    find: (spans: readonly DetectedSpan[], more: object = {}) =>
      worker.say({
        type: 'pii-detect-result',
        requestId: posted.at(-1)!.requestId,
        spans,
        byLabel: {},
        byEngine: {},
        mode: null,
        durationMs: 1,
        engines: { requested: ['presidio'], ready: ['presidio'], failed: [] },
        ...more,
      }),
  };
  return worker;
}

/** The review's channels over a library in memory, for tests. */
export async function openTestReview() {
  const db = openTestDatabase();
  const repository = createProjectRepository(db);
  const fake = fakeShell();
  const settings: Record<string, unknown> = {};
  const apiKeys: Record<string, string> = {};
  /** What happens while the user looks for a place for a file. */
  const saveDialog = { meanwhile: async () => {}, options: {} as object };
  const workers: ReturnType<typeof fakeWorker>[] = [];
  await fake.shell.openWindow({ title: '', width: 1, height: 1, url: '' });
  const room = registerReviewChannels({
    shell: {
      ...fake.shell,
      // Each fork gets a new fake, kept in the list so that the test can reach it. The newest is
      // last, which startDetection relies on.
      fork: () => {
        workers.push(fakeWorker());
        return workers.at(-1)!;
      },
      dialog: {
        ...fake.shell.dialog,
        save: async (options) => {
          saveDialog.options = options;
          // Runs before the dialog answers, so a test can change the review while the user is
          // still choosing a place.
          await saveDialog.meanwhile();
          return fake.shell.dialog.save(options);
        },
      },
    },
    store: { get: (key) => settings[key], set: () => {}, delete: () => {} },
    getDb: () => db,
    // Keys are looked up at each call, so a test may add one after the channels are registered.
    hasApiKey: (service) => service in apiKeys,
    getDecryptedApiKey: async (service) => apiKeys[service] ?? null,
  });

  /** Starts a detection, and waits until the worker has been asked. */
  async function startDetection(projectId: string, run: DetectRun = {}) {
    // Counts over all workers, because a request may go to a worker that is already running as
    // well as to a new one.
    const countAsked = () => workers.reduce((sum, { posted }) => sum + posted.length, 0);
    const asked = countAsked();
    const result = fake.call('review:detect', { projectId, mode: 'developer', ...run });
    // The request is posted some time after the call, and find answers the last posted one.
    // Without this wait there might be no request to answer, or an older one. The result is handed
    // back unawaited, since it can't settle before the worker speaks.
    await vi.waitFor(() => expect(countAsked()).toBe(asked + 1), 10_000);
    return { result, worker: workers.at(-1)! };
  }

  const readPage = (projectId: string, pageNumber: number, text: string, quality: PageQuality | null = goodQuality) =>
    repository.savePageOCRResult(projectId, pageNumber, {
      text,
      detectedLanguage: null,
      provider: 'tesseract',
      model: 'tesseract',
      quality,
    });
  return {
    ...fake,
    ...room,
    db,
    repository,
    settings,
    apiKeys,
    saveDialog,
    workers,
    readPage,
    /** A project of pages that were read well. */
    createProject(...pages: string[]): string {
      // The pages must exist before their texts are saved, so all are added first and then read
      // one by one. Page numbers count from 1.
      const { id } = repository.createProject('Contract', undefined, '/contract.pdf');
      const numbered = pages.map((_, i) => ({ pageNumber: i + 1, sourcePath: `/${i + 1}.jpg` }));
      repository.addPages(id, numbered);
      for (const [i, text] of pages.entries()) readPage(id, i + 1, text);
      return id;
    },
    startDetection,
    /** Runs a detection that finds these spans, and answers the new revision. */
    async detect(projectId: string, spans: readonly DetectedSpan[]): Promise<number> {
      // Answers the worker before awaiting the result; the other way round, the call would wait
      // for an answer that never comes.
      const { result, worker } = await startDetection(projectId);
      worker.find(spans);
      return (await result).revision!;
    },
  };
}
