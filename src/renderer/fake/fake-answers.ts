/*
 * Builds the table of answers that plays the main process, with one function for each request
 * channel. Many answers are fixed values; the rest read and change a handful of maps that live
 * inside one call of the builder, so a later question sees what an earlier one changed, and two
 * tables never share changes. Long jobs such as reading pages, pulling a model or detecting names
 * report through the emit function they are given and wait between reports. Where a job ends by
 * changing a project or a review, it stores the change first and sends the closing event after it.
 */
import type { Theme, UserProfile } from '../../shared/app';
import type { ReadinessReport } from '../../shared/models';
import { builtInOcr } from '../../shared/ocr-providers';
import { percentOf } from '../../shared/percent-of';
import type { Project } from '../../shared/project';
import type { ReviewDocument } from '../../shared/review';
import type { Answers, Emit } from './fake-bridge';
import { fakeDetails, fakePages, fakeProjects, fakeReview } from './fake-library';
import { fakeRestore } from './fake-restore';

/**
 * The wait cannot be cut short. A job that can be cancelled has to check for itself, after the
 * wait, whether it is still wanted.
 */
export const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
/**
 * One object is shared by the answers that return it, so it must not be changed. Answers that need
 * more fields spread it into a new object.
 */
const done = { success: true } as const;
const nothing = () => undefined;
/**
 * Its argument is worked out before the call, so the change to the map has already happened when
 * true comes back. The argument itself is ignored: deleting a key that was not there also answers
 * true.
 */
const yes = (_done: unknown): true => true;

/**
 * Exported because the address situations spread it and replace a few fields to show a computer
 * without its models.
 */
export const readiness: ReadinessReport = {
  files: [{ engine: 'zef', file: 'model.onnx', size: 280_000_000, present: true, source: 'cache' }],
  totalBytes: 280_000_000,
  missingBytes: 0,
  missingFiles: 0,
  hosts: { primary: [], fallback: [], fallbackEngines: [] },
  cacheDir: '/home/ana/.quorvan/models',
  disk: { status: 'ok', freeBytes: null, requiredBytes: 0 },
  ready: true,
  cacheWritable: true,
};

/** One user's day with the application. What they change stays changed until the page is loaded again. */
export function fakeAnswers(emit: Emit): Answers {
  // A key that is not listed here reads as null through config:get. The theme, profile, consent
  // and Ollama answers use this same map, so a value set through config:set also shows up there,
  // and the other way round.
  const settings = new Map<string, unknown>([
    ['ui.language', 'en'],
    ['ui.theme', 'light' satisfies Theme],
    ['onboardingComplete', true],
    ['analytics.consent', false],
    ['ollama.baseUrl', 'http://localhost:11434'],
    ['ollama.model', 'gemma3:4b'],
    ['ollama.contextWindow', 8192],
    ['userProfile', { name: 'Ana' }],
    ['ocrProvider', builtInOcr],
  ]);
  // The records themselves come from the shared library and are replaced here, never edited, which
  // keeps the library the same for the next table. The map keeps insertion order, so project:list
  // gives the library's order first and created projects after it.
  const projects = new Map(fakeProjects.map((project) => [project.id, project]));
  // Holds a review only once something has changed it. Until then reviewOf builds the library's
  // document anew on each question.
  const reviews = new Map<string, ReviewDocument>();
  const tags = new Map<string, readonly string[]>([['lease', ['tenancy', 'urgent']]]);
  // The number of the latest run for each project. A reading loop remembers the number it took and
  // goes on only while the map still holds it, so raising the number is how a run is stopped.
  const runs = new Map<string, number>();
  const keys = new Map<string, string>();
  // Replaced by a new array on each pull or delete. ollama:checkStatus reads it afresh, while
  // ollama:listModels answers with its own fixed list.
  let visionModels = ['gemma3:4b', 'qwen3-vl:2b'];

  // An id without a stored review gets the library's document, and an id the library does not know
  // gets the one of its first project, so this never returns null.
  const reviewOf = (id: string) => reviews.get(id) ?? fakeReview(id);
  // Stores a merged copy and returns it, or returns null and stores nothing for an unknown id. The
  // new updatedAt comes last in the merge, so it wins over one passed in the changes. It also
  // serves directly as the answer to project:update.
  const change = (id: string, changes: Partial<Project>) => {
    const project = projects.get(id);
    if (!project) return null;
    const changed = { ...project, ...changes, updatedAt: new Date().toISOString() };
    projects.set(id, changed);
    return changed;
  };
  // Returns the list it stored, because adding and removing a tag both answer with the tags as
  // they are afterwards.
  const setTags = (id: string, list: readonly string[]) => {
    tags.set(id, list);
    return list;
  };

  /** Reads one page every 700 ms until the end or until the run is cancelled. */
  async function readPages(projectId: string, limit = Number.POSITIVE_INFINITY): Promise<void> {
    // Taken before the first wait, so starting a second run at once makes the first one stale: if
    // the map held 1, this run stores 2 and the loop that holds 1 stops after its current pause.
    const run = (runs.get(projectId) ?? 0) + 1;
    runs.set(projectId, run);
    // The status is overridden so that fakePages hands out text for pages that the project itself
    // still counts as unread; the fourth page, if there is one, still comes without text. A limit
    // of 0 becomes undefined and means all pages, as does the default. An unknown project has no
    // page count and gives an empty list.
    const pages = fakePages({ ...projects.get(projectId)!, status: 'ocr_complete' }).slice(0, limit || undefined);
    change(projectId, { status: 'ocr_in_progress' });
    const totalPages = pages.length;
    for (const { pageNumber, ocrText: text, ocrQuality: quality } of pages) {
      emit('project:ocrPageStart', { projectId, pageNumber, totalPages, isWarmup: false });
      await pause(700);
      // Has to come after the pause, since that is when a cancel or a newer run can slip in.
      // Leaving here sends neither progress nor completion and leaves the status to whoever raised
      // the number.
      if (runs.get(projectId) !== run) return;
      // The times are computed from the page number and not measured: on page 2 of 3, elapsedMs is
      // 1400 and etaMs is 700.
      emit('project:ocrProgress', {
        projectId,
        pageNumber,
        totalPages,
        processedPages: pageNumber,
        percentComplete: percentOf(pageNumber, totalPages),
        text,
        quality,
        elapsedMs: pageNumber * 700,
        etaMs: (totalPages - pageNumber) * 700,
        calibrated: true,
        avgPageMs: 700,
      });
    }
    // Reached only if no other run or cancel came between. The status is stored before the event
    // goes out, so a listener that asks for the project again gets the finished one.
    change(projectId, { status: 'ocr_complete', chapterCount: 1 });
    emit('project:ocrComplete', { projectId, processedPages: totalPages });
  }

  // Several answers lean on Map.set returning the map itself: joined to done with &&, it yields
  // done, and as a Boolean it is true whatever was stored. Reading with ?? and not || matters too,
  // because a stored false, such as a refused consent, must come back as false and not as null.
  return {
    'config:get': (key) => settings.get(key) ?? null,
    'config:set': (key, value) => yes(settings.set(key, value)),
    'config:delete': (key) => yes(settings.delete(key)),
    'config:getAll': () => Object.fromEntries(settings),
    'config:getLocale': () => 'en-GB',

    'secure:setApiKey': (service, key) => ({ stored: Boolean(keys.set(service, key)), encrypted: true }),
    'secure:getApiKeyMask': (service) => (keys.has(service) ? `••••${keys.get(service)!.slice(-4)}` : null),
    'secure:hasApiKey': (service) => keys.has(service),
    'secure:deleteApiKey': (service) => yes(keys.delete(service)),
    'secure:isEncryptionAvailable': () => true,

    'user:getProfile': () => settings.get('userProfile') as UserProfile,
    'user:setProfile': (profile) => yes(settings.set('userProfile', profile)),
    'user:isOnboarded': () => settings.get('onboardingComplete') === true,
    'user:completeOnboarding': () => yes(settings.set('onboardingComplete', true)),

    'app:getVersion': () => '1.0.7',
    'app:getPlatform': () => 'linux',
    'app:hasCuda': () => false,
    'app:relaunch': nothing,
    'app:openUserDataFolder': () => done,
    'app:getInstallId': () => '7f3c2a10-5d44-4a9e-9b1f-0c6d2e8f1a57',

    'shell:openExternal': () => true,

    'theme:get': () => settings.get('ui.theme') as Theme,
    'theme:set': (theme) => void settings.set('ui.theme', theme),
    'theme:getEffective': () => settings.get('ui.theme') === 'dark',

    'db:getLastMigrationInfo': () => null,
    'db:listBackups': () => [],
    'db:checkHealth': () => ({ exists: true, healthy: true, hasBackups: false }),
    'db:restoreFromBackup': () => pause(900).then(() => true),
    'db:resetAllData': () => ({ success: true, userDataDir: '/home/ana/.quorvan', items: [], unrecognised: [] }),
    'db:getInitialHealthStatus': () => ({ exists: true, healthy: true, hasBackups: false }),
    'db:initializeAfterRecovery': () => true,

    'pipeline:start': () => ({ success: true, errors: [] }),
    'pipeline:cancel': nothing,

    'dialog:openFile': () => '/home/ana/Documents/letter.pdf',
    'dialog:openDirectory': () => '/home/ana/Documents',
    'dialog:saveFile': () => '/home/ana/Documents/redacted.txt',
    'file:copyToInternal': (path) => path,

    'export:downloadCombined': () => done,
    'export:listAudioFiles': () => ({ ...done, files: [] }),
    'export:getAudioPlaybackUrl': () => done,
    'export:readAudioFile': () => done,
    'export:getChunkSeams': () => ({ ...done, seams: [] }),
    'export:getOutputDir': () => '/home/ana/Documents',
    'export:chooseFolder': () => null,
    'export:saveChaptersToFolder': () => done,

    'apikey:testOpenRouter': () => done,

    'ollama:checkStatus': () => ({
      success: true,
      running: true,
      localOnly: true,
      models: visionModels.map((name) => ({ name, ocrProfile: 'general' })),
      selectedModel: visionModels.find((name) => name === settings.get('ollama.model')) ?? '',
      version: '0.12.3',
    }),
    'ollama:listModels': () => ({ ...done, models: [{ name: 'gemma3:4b' }, { name: 'llama3.2:3b' }] }),
    'ollama:pullModel': async (name) => {
      // Both ends are included, so this sends eleven reports, 0, 10 and on to 100, and takes about
      // 2.2 seconds in all.
      for (let percentComplete = 0; percentComplete <= 100; percentComplete += 10) {
        // Sent before the wait, so the first report at 0 percent appears at once and the one at
        // 100 stands for 200 ms before the answer arrives.
        emit('ollama:pullProgress', { status: `pulling ${name}`, percentComplete });
        await pause(200);
      }
      // The model joins the list only after the last report, so a status check during the pull
      // does not show it yet. A name pulled twice is listed twice.
      visionModels = [...visionModels, name];
      return done;
    },
    'ollama:deleteModel': (name) => {
      // Removes every entry with this name, and a name that is not listed changes nothing. The
      // chosen model in the settings stays as it was, but checkStatus looks it up in this list and
      // reports an empty selection once it is gone.
      visionModels = visionModels.filter((each) => each !== name);
      return done;
    },
    'ollama:setModel': (name) => settings.set('ollama.model', name) && done,
    'ollama:setBaseUrl': (url) => settings.set('ollama.baseUrl', url) && done,
    'ollama:detectGPU': () => ({
      gpu: { detected: true, name: 'GeForce RTX 4060', vramMB: 8188, vramFreeMB: 7100, systemRamMB: 32_000 },
      ollamaProcess: null,
      recommendation: { recommendedModel: 'gemma3:4b', recommendedContextWindow: 8192, reason: '8 GB of video memory' },
    }),
    'ollama:setContextWindow': (tokens) => settings.set('ollama.contextWindow', tokens) && done,
    'ollama:getContextWindow': () => settings.get('ollama.contextWindow') as number | undefined,

    'openrouter:fetchModels': () => ({
      ...done,
      models: [{ id: 'acme/sage-2', name: 'Acme: Sage 2', contextLength: 128_000 }],
    }),
    'openrouter:setModel': () => done,

    'ai:capabilities': () => ({ ollamaAvailable: true, byoKeyConfigured: true }),
    'ai:generate': () =>
      pause(900).then(() => ({ success: true, text: '<PV_7K2QXM_PERSON_2> can ask for the deposit back.' }) as const),

    'restore:freeze': ({ expectedRevision }) => ({
      ok: true,
      snapshotId: 's1',
      namespace: '7K2QXM',
      revision: expectedRevision,
      tokenCount: 11,
      legacyGrouping: false,
      reused: false,
    }),
    'restore:egress': () => ({ ok: true }),
    'restore:listSnapshots': () => ({
      ok: true,
      snapshots: [
        {
          id: 's1',
          namespace: '7K2QXM',
          formatVersion: 2,
          contentKey: 'c1',
          sourceHash: 'h1',
          reviewRevision: 4,
          tokenCount: 11,
          occurrenceCount: 16,
          legacyGrouping: false,
          createdAt: '2026-12-30T09:41:00.000Z',
          lastUsedAt: '2026-12-30T09:42:00.000Z',
          uses: [
            {
              purpose: 'prompt_deeplink',
              target: 'chatgpt',
              model: null,
              promptRef: null,
              promptVersion: null,
              createdAt: '2026-12-30T09:42:00.000Z',
            },
          ],
          current: true,
          sourceCurrent: true,
        },
      ],
    }),
    'restore:apply': fakeRestore,
    'restore:saveRestored': () => ({ ok: true, canceled: false, filePath: '/home/ana/Documents/answer.txt' }),
    'restore:deleteSnapshot': () => ({ ok: true, deleted: true }),
    'restore:deleteAllForProject': () => ({ ok: true, deleted: 1 }),

    'analytics:track': () => true,
    'analytics:setConsent': (consent) => yes(settings.set('analytics.consent', consent)),
    'analytics:getConsent': () => (settings.get('analytics.consent') ?? null) as boolean | null,

    'diagnostics:openLogsFolder': () => done,
    'diagnostics:getBundle': () => ({
      bundle: {
        appVersion: '1.0.7',
        platform: 'linux',
        osVersion: '6.12',
        arch: 'x64',
        installId: '7f3c2a10',
        logFile: '/home/ana/.quorvan/logs/quorvan.log',
        recentLogs: null,
        generatedAt: '2026-12-30T09:41:00.000Z',
      },
      text: 'Quorvan 1.0.7 on linux',
    }),
    'diagnostics:reportRendererError': () => ({ received: true }),

    'feedback:submit': () => done,
    'feedback:previewLogs': () => ({ text: '2026-12-30 09:41 warn [ocr] page 4 failed' }),
    'feedback:getContext': () => ({
      appVersion: '1.0.7',
      platform: 'linux',
      osVersion: '6.12',
      ocrProvider: builtInOcr,
      uiLanguage: 'en',
    }),
    'feedback:checkMilestone': () => ({ shouldShow: false, count: 0 }),
    'feedback:markMilestoneShown': nothing,
    'feedback:getPreferences': () => ({
      milestonePromptShown: false,
      milestonePromptDismissed: false,
      completedAudiobookCount: 0,
    }),

    'updates:check': () => ({ updateAvailable: false, version: '1.0.7' }),
    'updates:install': nothing,
    'updates:toggle': (enabled) => ({ enabled }),

    'project:create': (title, author, sourcePath) => {
      // Decided by the ending alone, in upper or lower case: "scan.JPG" starts with 3 pages,
      // "letter.docx" with 0.
      const pageCount = /\.(pdf|png|jpe?g)$/i.test(sourcePath) ? 3 : 0;
      // The fifth library project is the template: the new one takes over its status of created,
      // its language and its dates, and only the fields after the spread are its own. Reordering
      // the library would change what a new project looks like.
      const project = { ...fakeProjects[4]!, id: crypto.randomUUID(), title, author, sourcePath, pageCount };
      // Stored before the event, so a listener that reloads the list on project:created finds it
      // there.
      projects.set(project.id, project);
      emit('project:created', { project });
      return project;
    },
    'project:list': (limit = 50, offset = 0) => [...projects.values()].slice(offset, offset + limit),
    'project:get': (id) => {
      // The pages and chapters are worked out from the project as it is now, so its details follow
      // each change of status or count.
      const project = projects.get(id);
      return project ? fakeDetails(project) : null;
    },
    'project:update': change,
    'project:delete': (id) => projects.delete(id),
    'project:expandPaths': (paths) => ({
      totalScanned: paths.length,
      files: paths.map((path) => ({
        path,
        name: path.split('/').at(-1)!,
        size: 182_000,
        mtime: Date.UTC(2026, 11, 30),
        supported: /\.(pdf|docx|epub|html?|txt|md|png|jpe?g)$/i.test(path),
      })),
    }),
    'project:search': ({ search = '', status, limit = 50, offset = 0 }) =>
      [...projects.values()]
        .filter((project) => project.title.toLowerCase().includes(search.toLowerCase()))
        .filter((project) => !status?.length || status.includes(project.status))
        .slice(offset, offset + limit),
    'project:aggregateMetrics': () => ({
      totalProjects: 128,
      processedPages: 1904,
      audioMinutes: 0,
      redactedSpans: 9412,
    }),
    'project:addTag': (id, tag) => setTags(id, [...(tags.get(id) ?? []), tag]),
    'project:removeTag': (id, tag) =>
      setTags(
        id,
        (tags.get(id) ?? []).filter((each) => each !== tag),
      ),
    'project:getTags': (id) => tags.get(id) ?? [],
    'project:allTags': () => [...new Set([...tags.values()].flat())],
    'project:allLanguages': () => ['en', 'pl'],
    'project:allVoices': () => [],
    'project:allAuthors': () => ['Ana Ruiz'],
    'project:setLanguage': (id, language) => change(id, { language }),
    'project:getDetectedLanguage': (id) => projects.get(id)?.language ?? null,
    'project:detectPdfMode': () => ({
      recommendation: 'pdf-digital',
      wordsPerPage: 310,
      looksScanned: false,
      description: 'This PDF holds text that can be read directly.',
    }),
    'project:getDocumentMetadata': () => ({ title: 'Letter to landlord', author: 'Ana Ruiz', language: 'en' }),
    'pdfReader:warmUp': nothing,
    'project:getPages': (id) => {
      // Uses the real status, unlike readPages, so pages that still wait show as pending. An
      // unknown id gives an empty list and no error.
      const project = projects.get(id);
      return project ? fakePages(project) : [];
    },
    'project:regenerateChapters': () => ({ success: true, wordCount: 354, pageCount: 3 }),
    'project:saveChapterEdits': nothing,
    'project:setChapterViewed': nothing,
    'project:dismissPageFlag': nothing,
    'project:getAvailableLanguages': () => ['en'],
    'project:getPageContentVersions': () => [],
    'project:getChapterContentVersions': () => [],
    'project:getExtractionJobs': () => [],
    'project:getActiveExtractionJobs': () => [],
    'project:cancelExtractionJob': () => true,
    'project:cancelAllExtractions': () => true,
    'project:startMultiLanguageExtraction': (_id, _source, targets) => ({ success: true, jobCount: targets.length }),
    'project:startParsing': async (projectId) => {
      // Parsing is a single step with no page reports: a listener sees only the completion, 700 ms
      // later. The status changes before the wait, so a question asked meanwhile shows the project
      // at work.
      change(projectId, { status: 'ocr_in_progress' });
      await pause(700);
      change(projectId, { status: 'ocr_complete', chapterCount: 1 });
      emit('project:ocrComplete', { projectId, processedPages: 1 });
    },
    'project:preprocess': async (projectId) => {
      // Waits first and reports after, so each report means a finished page: 1 of 3 comes after
      // 300 ms, and 3 of 3 after 900.
      for (let current = 1; current <= 3; current++) {
        await pause(300);
        const percentComplete = percentOf(current, 3);
        emit('project:preprocessProgress', { projectId, current, total: 3, percentComplete });
      }
      // Sets the page count before the pages are built, because fakePages makes as many as the
      // project says. A document created with 0 pages therefore gets three here, all pending,
      // while an unknown id yields none.
      const project = change(projectId, { status: 'ocr_pending', pageCount: 3 });
      return { pageCount: 3, pages: project ? fakePages(project) : [], unreadFiles: [] };
    },
    'project:startMixedParsing': async (projectId, paths) => {
      // Counts files as pages, starting at 1. With no paths the loop is skipped and the project is
      // complete at once, with nothing processed.
      for (let pageNumber = 1; pageNumber <= paths.length; pageNumber++) {
        const percentComplete = percentOf(pageNumber, paths.length);
        // The report goes out before the wait, while this file is still being read, so
        // processedPages is one behind: at file 2 of 3 it is 1.
        const progress = { pageNumber, totalPages: paths.length, processedPages: pageNumber - 1, percentComplete };
        emit('project:ocrProgress', { projectId, ...progress });
        await pause(700);
      }
      // Each file becomes a chapter, so three paths give a project whose details hold three
      // sections.
      change(projectId, { status: 'ocr_complete', chapterCount: paths.length });
      emit('project:ocrComplete', { projectId, processedPages: paths.length });
      return { unreadFiles: [] };
    },
    'project:startOCR': (id, _language, _provider, options) => readPages(id, options?.pageLimit),
    'project:resumeOCR': (id) => readPages(id),
    'project:cancelOCR': (projectId) => {
      // Takes a number without starting a loop. A run that holds 1 finds 2 after its pause and
      // ends there; with no run under way the step does no harm.
      runs.set(projectId, (runs.get(projectId) ?? 0) + 1);
      // Back to pending, which makes fakePages show every page as unread again, including those
      // already reported.
      change(projectId, { status: 'ocr_pending' });
      emit('project:ocrCancelled', { projectId });
    },
    'project:reprocessPage': () => pause(900).then(() => ({ success: true, text: 'The page, read again.' }) as const),
    'project:reprocessPages': async (_id, pages) => ({
      results: pages.map((pageNumber) => ({ pageNumber, success: true })),
    }),

    'review:load': ({ projectId }) => reviewOf(projectId),
    'review:save': ({ projectId, spans }) => {
      // The library's review starts at revision 4, so the first save answers 5 and the next one 6.
      const revision = reviewOf(projectId).revision + 1;
      // Nothing is awaited since the revision was read, so both lookups see the same state. The
      // spans sent replace the whole list; they are not merged with the old ones.
      reviews.set(projectId, { ...reviewOf(projectId), spans, revision });
      return { ok: true, revision };
    },
    'review:detect': async ({ projectId, mode }) => {
      // The steps land exactly on 100: 5, 24, 43, 62, 81, 100. The first three are reported as
      // loading, the others as detecting, and the whole takes about 1.2 seconds.
      for (let pct = 5; pct <= 100; pct += 19) {
        emit('review:detect-progress', { pct, phase: pct < 50 ? 'loading' : 'detecting', engineId: 'zef' });
        await pause(200);
      }
      // Read after the waiting, so that a save made while detection ran is counted and the
      // revision still goes up by one from it.
      const review = reviewOf(projectId);
      // Detection starts from the library's findings and not from the stored spans, so it drops
      // earlier decisions: each span is pending again, even those the library marks as accepted or
      // rejected.
      const spans = fakeReview(projectId).spans.map((span) => ({ ...span, decision: 'pending' as const }));
      const found = { ...review, spans, mode: mode ?? review.mode, detected: true, revision: review.revision + 1 };
      // Stored before the event, so a listener that loads the review when detection settles gets
      // the new spans and revision.
      reviews.set(projectId, found);
      emit('review:detect-settled', { projectId, ok: true });
      const engines = ['zef', 'opf', 'presidio'];
      const byLabel: Record<string, number> = {};
      // A label's first span starts from 0. Mr Ferreira, three times Ines Okafor and Ms Okafor
      // make private_person 5, out of 16 spans in all.
      for (const { label } of spans) byLabel[label] = (byLabel[label] ?? 0) + 1;
      return {
        spans,
        spanCount: spans.length,
        byLabel,
        mode: found.mode,
        language: 'en',
        engines: { requested: engines, ready: engines, failed: [] },
        revision: found.revision,
      };
    },
    'review:cancel': () => ({ cancelled: true, pending: 0 }),
    'review:getWordBboxes': () => ({ bboxes: [], source: 'none' }),
    'review:exportFile': ({ expectedRevision }) => ({
      canceled: false,
      filePath: '/home/ana/Documents/lease-redacted.txt',
      revision: expectedRevision,
    }),
    'review:qualityStatus': ({ projectId }) => ({
      pages: reviewOf(projectId).sources.flatMap(({ index, textVersion, quality }) =>
        quality && textVersion ? [{ pageNumber: index, textVersion, quality }] : [],
      ),
      spansOutdated: null,
      scanReads: null,
      detectionDegraded: null,
    }),
    'review:confirmOcrQuality': ({ projectId, pages }) => {
      // A source's index is its page number, which is why the two can be compared below.
      const confirmedPages = pages.map(({ pageNumber }) => pageNumber);
      // Builds new objects for the confirmed sources and keeps the others, including those without
      // a quality. Only the confirmed mark changes; the score stays.
      const sources = reviewOf(projectId).sources.map((source) =>
        source.quality && confirmedPages.includes(source.index)
          ? { ...source, quality: { ...source.quality, confirmed: true } }
          : source,
      );
      // The revision stays the same, since a confirmation touches neither the text nor the spans.
      reviews.set(projectId, { ...reviewOf(projectId), sources });
      return { confirmedPages, changedPages: [] };
    },
    'review:detect-status': () => ({ running: false }),
    'review:residual': ({ projectId }) => {
      // The meter reading in the library's second text, which none of its findings covers. The two
      // must be kept in step: if the number left that text, the start would be -1.
      const start = reviewOf(projectId).originalText.indexOf('48213');
      const text = '48213';
      return {
        candidates: [{ start, end: start + text.length, text, kind: 'long-number', score: 0.62, label: 'private_id' }],
        total: 1,
        truncated: false,
        truncatedRanges: [],
        language: 'en',
      };
    },

    'models:readiness': () => readiness,
    'models:prepare': async () => {
      // The same size that readiness gives for its one model file.
      const overallTotal = 280_000_000;
      // Eleven reports, from 0 to the full size in tenths, 200 ms apart.
      for (let overallDone = 0; overallDone <= overallTotal; overallDone += 28_000_000) {
        // With a single file, its own progress and the overall progress are the same number.
        const file = { engine: 'zef', file: 'model.onnx', fileIndex: 1, fileCount: 1 } as const;
        emit('models:progress', { ...file, fileDone: overallDone, fileTotal: overallTotal, overallDone, overallTotal });
        await pause(200);
      }
      return { ok: true };
    },
    'models:cancel': () => ({ cancelled: true }),

    'redactionFeedback:record': (feedback) => ({
      rating: null,
      issueReason: null,
      note: null,
      ...feedback,
      id: 'f1',
      createdAt: Date.UTC(2026, 11, 30),
      appVersion: '1.0.7',
    }),
    'redactionFeedback:list': () => [],
  };
}
