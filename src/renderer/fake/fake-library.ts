/*
 * Holds a few invented projects and three page texts, and derives reviews, pages and chapters from
 * them. The texts are joined into one original text; the spans are found by searching it, and the
 * sources carry offsets into it, so texts, findings and separator have to change together. Pages
 * and chapters follow from a project's status and counts. Dates are counted back from one fixed
 * moment, so the results are the same on every run.
 */
import { builtInOcr } from '../../shared/ocr-providers';
import type { PiiLabel } from '../../shared/pii';
import type { PageRecord, Project, ProjectChapter, ProjectDetails } from '../../shared/project';
import type { ReviewDocument, ReviewSource, ReviewSpan, SpanDecision } from '../../shared/review';

/*
 * A small library of invented documents, for looking at pages in a plain browser and for tests.
 */

const day = (ago: number) => new Date(Date.UTC(2026, 11, 30, 9, 41) - ago * 86_400_000).toISOString();

/**
 * The rest is spread last and wins over the defaults, even with undefined: that is how the server
 * log ends up without a language. The last argument is the age in days.
 */
const project = (id: string, title: string, rest: Partial<Project>, ago: number): Project => ({
  id,
  title,
  createdAt: day(ago),
  updatedAt: day(ago),
  sourcePath: `/home/ana/Documents/${id}.pdf`,
  status: 'created',
  language: 'en',
  pageCount: 3,
  chapterCount: 0,
  versionCount: 0,
  ...rest,
});

/**
 * The order matters to others: the first project is what fakeReview falls back on, and the fifth
 * is the template for newly created ones.
 */
export const fakeProjects: readonly Project[] = [
  project('lease', 'Lease dispute, flat 12', { status: 'ocr_complete', chapterCount: 1, author: 'Ana Ruiz' }, 0),
  project('discharge', 'Discharge letter March', { status: 'ocr_in_progress', pageCount: 12 }, 1),
  project('supplier', 'Supplier contract 2026', { status: 'tts_ready', chapterCount: 9, versionCount: 1 }, 18),
  project('log', 'Server log 14 May', { status: 'ocr_pending', language: undefined }, 230),
  project('witness', 'Statement of the second witness, with appendices and exhibits', { pageCount: 48 }, 260),
];

/**
 * Each finding must occur here letter for letter, or it silently yields no span. Pages and
 * chapters beyond the third start again with the first text.
 */
const pageTexts = [
  `Dear Mr Ferreira,

I write on behalf of my client, Ines Okafor, born on 14 March 1988, who has lived at 27 Harrow Lane, Leeds LS6 2QT since the spring. The deposit of £1,450 was paid from her account GB33 BUKB 2020 1555 5555 55 and has not been returned.

Your agent, Brightwater Lettings Ltd, confirmed the inspection by telephone (0113 496 0182) and again by mail from claims@brightwater.example. Ms Okafor holds the tenancy under reference TN-4471-0926.

Under section 213 of the Housing Act 2004 a deposit must be protected within 30 days. Please answer by Friday.`,
  `Photo of the meter, taken on 2 April 2026 by Ines Okafor. The reading is 48213. The meter stands in the hall of 27 Harrow Lane.`,
  `Statement of account GB33 BUKB 2020 1555 5555 55. Holder: Ines Okafor. Portal: https://bank.example/okafor, user i.okafor88.`,
];

/**
 * The fourth entry names the detectors, separated by spaces. Without a decision a finding is
 * pending. The order decides the number in the placeholder.
 */
const findings: readonly (readonly [
  text: string,
  label: PiiLabel,
  name: string,
  by: string,
  decision?: SpanDecision,
])[] = [
  ['Mr Ferreira', 'private_person', 'PERSON', 'zef', 'accepted'],
  ['Ines Okafor', 'private_person', 'PERSON', 'zef opf', 'accepted'],
  ['Ms Okafor', 'private_person', 'PERSON', 'echo'],
  ['14 March 1988', 'private_date', 'DATE', 'zef'],
  ['2 April 2026', 'private_date', 'DATE', 'presidio'],
  ['27 Harrow Lane, Leeds LS6 2QT', 'private_address', 'ADDRESS', 'zef'],
  ['GB33 BUKB 2020 1555 5555 55', 'account_number', 'ACCOUNT_NUMBER', 'presidio'],
  ['Brightwater Lettings Ltd', 'private_org', 'ORG', 'presidio', 'rejected'],
  ['0113 496 0182', 'private_phone', 'PHONE', 'presidio'],
  ['claims@brightwater.example', 'private_email', 'EMAIL', 'presidio'],
  ['TN-4471-0926', 'private_id', 'ID', 'opf'],
  ['https://bank.example/okafor', 'private_url', 'URL', 'presidio'],
  ['i.okafor88', 'private_username', 'USERNAME', 'opf'],
];

/**
 * The separator is two characters long, and fakeSources adds the same 2 to its offsets.
 */
const originalText = pageTexts.join('\n\n');

/**
 * Searches the text for each finding and returns new spans in reading order. Confidence follows
 * from the finding's position and lies between 0.59 and 0.98: position 7 gives 49 % 40 = 9, so
 * 0.89.
 */
function findSpans(): ReviewSpan[] {
  const numbers = new Map<string, number>();
  return findings
    .flatMap(([text, label, name, by, decision = 'pending'], index) => {
      // Counted once per finding and not per occurrence: all three places with Ines Okafor share
      // <PERSON_2>, while Ms Okafor gets <PERSON_3>.
      const number = (numbers.get(name) ?? 0) + 1;
      numbers.set(name, number);
      // Only the dot and the question mark are escaped, which is enough for the present findings;
      // one with brackets or a plus sign would need more. The g flag is required, as matchAll
      // throws without it.
      return [...originalText.matchAll(new RegExp(text.replace(/[.?]/g, '\\$&'), 'g'))].map(
        ({ index: start }): ReviewSpan => ({
          start,
          end: start + text.length,
          text,
          label,
          placeholder: `<${name}_${number}>`,
          confidence: 0.98 - ((index * 7) % 40) / 100,
          detectedBy: by.split(' '),
          decision,
          origin: 'detector',
        }),
      );
    })
    .sort((a, b) => a.start - b.start);
}

const scores = ['good', 'poor', 'unknown'] as const;

function fakeSources(): ReviewSource[] {
  let startOffset = 0;
  return pageTexts.map((text, at) => {
    // The range leaves out the separator, so cutting the original text by it gives exactly this
    // page. Mean confidence falls by 31 a page: 96, 65, 34.
    const source: ReviewSource = {
      kind: 'page',
      index: at + 1,
      label: `Document ${at + 1}`,
      startOffset,
      group: `/home/ana/Documents/${['Lease dispute, letter.docx', 'IMG_2041.jpg', 'statement-april.pdf'][at]}`,
      textVersion: `v${at + 1}`,
      textRange: { start: startOffset, end: startOffset + text.length },
      quality: { pageScore: scores[at]!, meanConfidence: 96 - at * 31, wordCount: 120, confirmed: false },
    };
    // A text of 100 characters puts the next one at 102. Without the 2, each later page would
    // point too far to the left.
    startOffset += text.length + 2;
    return source;
  });
}

export const fakeReview = (projectId: string): ReviewDocument => {
  // An unknown id gets the first project. Only the title depends on the project; text, spans and
  // sources are the same for all.
  const project = fakeProjects.find(({ id }) => id === projectId) ?? fakeProjects[0]!;
  return {
    title: project.title,
    originalText,
    spans: findSpans(),
    mode: 'legal',
    sources: fakeSources(),
    missingPages: { unread: [], failed: [] },
    language: 'en',
    detectionDegraded: null,
    spansOutdated: null,
    detected: true,
    revision: 4,
  };
};

/** A drawn sheet of paper, as a data URL. */
function fakeThumbnail(page: number): string {
  // Seventeen grey bars look like lines of text. Rows 5 and 11 are short, like the end of a
  // paragraph; the others are 130 to 153 wide and vary with the page, so that thumbnails differ:
  // row 1 on page 1 is 130 + 90 % 24 = 148.
  const lines = Array.from(
    { length: 17 },
    (_line, row) =>
      `<rect x='24' y='${52 + row * 13}' width='${row % 6 === 5 ? 60 : 130 + ((row * 37 + page * 53) % 24)}' height='4'/>`,
  );
  const svg = `<svg xmlns='http://www.w3.org/2000/svg' width='210' height='297' viewBox='0 0 210 297'><rect width='210' height='297' fill='#fff'/><g fill='#b9bcc2'><rect x='24' y='26' width='84' height='9' fill='#555b64'/>${lines.join('')}</g></svg>`;
  // Encoding is needed because the colours contain "#", which would otherwise end the data and
  // begin a fragment.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

export function fakePages({ id, pageCount, status }: Project): PageRecord[] {
  // How many pages count as read: none before reading starts, five while it runs, and all of them
  // in any other status.
  const done = status === 'created' || status === 'ocr_pending' ? 0 : status === 'ocr_in_progress' ? 5 : pageCount;
  return Array.from({ length: pageCount }, (_page, at): PageRecord => {
    const base = {
      id: at + 1,
      projectId: id,
      pageNumber: at + 1,
      sourcePath: `/home/ana/.quorvan/pages/${id}/${at + 1}.png`,
      thumbnailBase64: fakeThumbnail(at + 1),
      isTitlePage: at === 0,
      qualityConfirmed: false,
    };
    // Positions start at 0, so with five pages read it is the sixth that is processing. A project
    // of three pages has no such page and shows all three as read.
    if (at === done && status === 'ocr_in_progress') return { ...base, ocrStatus: 'processing' };
    if (at >= done) return { ...base, ocrStatus: 'pending' };
    // Comes after the two checks above, so the fourth page fails only once reading has passed it;
    // before that it is pending like the rest.
    if (at === 3)
      return { ...base, ocrStatus: 'error', ocrError: 'OCR_INPUT_MISSING {"page":4}: /pages/4.png is gone' };
    // The second page carries the warnings and the third has an unknown score without a
    // confidence. Otherwise odd page numbers are good and even ones poor.
    return {
      ...base,
      ocrStatus: 'complete',
      ocrText: pageTexts[at % 3],
      ocrProvider: builtInOcr,
      detectedLanguage: 'en',
      ocrFlags:
        at === 1
          ? [
              { type: 'low_confidence', message: 'Many words were read with little confidence.' },
              { type: 'rotated_page', message: 'The page lies on its side.' },
            ]
          : [],
      ocrQuality:
        at === 2
          ? { pageScore: 'unknown', wordCount: 18 }
          : {
              pageScore: scores[at % 2]!,
              meanConfidence: at % 2 ? 61.4 : 96.2,
              wordCount: 118,
              lowConfidenceWordShare: at % 2 ? 0.3 : 0,
              lowConfidenceRanges: [],
            },
    };
  });
}

export function fakeDetails(project: Project): ProjectDetails {
  // As many sections as the project counts, none for 0. The three texts repeat, so section 4 has
  // the text of section 1, and only the first is marked as viewed.
  const chapters = Array.from(
    { length: project.chapterCount },
    (_chapter, at): ProjectChapter => ({
      id: at + 1,
      projectId: project.id,
      chapterIndex: at,
      title: `Section ${at + 1}`,
      text: pageTexts[at % 3]!,
      wordCount: 118,
      viewed: at === 0,
    }),
  );
  return { project, pages: fakePages(project), chapters, versions: [] };
}
