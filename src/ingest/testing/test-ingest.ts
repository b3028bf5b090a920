import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { forkWorker } from '../../desktop/fork-worker';
import { fakeShell } from '../../desktop/testing/fake-shell';
import { createProjectRepository } from '../../library/project-repository';
import { openTestDatabase } from '../../library/testing/test-database';
import { registerIngestChannels } from '../channels';
import { drawPage } from './test-scans';

/** The channels of the import for tests: over an empty library in memory, with real workers and the real OCR engine. */
export function openTestIngest() {
  const dir = mkdtempSync(join(tmpdir(), 'quorvan-test-'));
  const userData = join(dir, 'data');
  const documents = join(dir, 'documents');
  mkdirSync(userData);
  mkdirSync(documents);
  const desktop = fakeShell({ userData });
  const settings: Record<string, unknown> = {};
  const repository = createProjectRepository(openTestDatabase());
  const notices: string[] = [];
  registerIngestChannels({
    shell: { ...desktop.shell, fork: forkWorker },
    store: {
      get: (key) => settings[key],
      set: (key, value) => void (settings[key] = value),
      delete: (key) => void delete settings[key],
    },
    analyticsService: { trackEvent: () => {}, captureError: () => {} },
    getProjectRepo: () => repository,
    getAllowedRoots: () => [documents],
    maybeNotifyCompletion: (...notice) => void notices.push(notice.join(': ')),
    appendDebugLog: () => {},
  });

  const write = (name: string, content: string | Uint8Array): string => {
    const path = join(documents, name);
    writeFileSync(path, content);
    return path;
  };
  return {
    userData,
    documents,
    settings,
    repository,
    notices,
    call: desktop.call,
    /** Notifications that don't wait for the end of work. */
    shellNotices: () => desktop.notices,
    write,
    /** What the window was told under a name, such as "project:ocrProgress". */
    told: (channel: string) =>
      desktop.events.filter(([name]) => name === channel).map(([, payload]) => payload as Record<string, unknown>),
    /** The names of all that the window was told, in order. */
    heard: () => desktop.events.map(([name]) => name),
    forget: () => void desktop.events.splice(0),
    /** A project whose pages show these lines; a page without lines is a damaged file. */
    addScan: (...pages: (readonly string[])[]): string => {
      const { id } = repository.createProject('Letter', undefined, documents);
      repository.addPages(
        id,
        pages.map((lines, i) => ({
          pageNumber: i + 1,
          sourcePath: write(`${id}-${i + 1}.png`, lines.length ? drawPage(lines).toBuffer('image/png') : 'damaged'),
        })),
      );
      return id;
    },
  };
}
