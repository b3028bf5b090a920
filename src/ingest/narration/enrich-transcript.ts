/*
 * Turns a document's plain text and a list of chapter titles into a transcript for reading aloud.
 * The text is first cut at the lines whose heading matches a title; each segment is then marked by
 * markNarration for the chosen speech provider and, separately, cleaned into raw text. Words are
 * counted on the marked text, and the durations and the document's totals follow from those
 * counts. Characters and languages come from the options, with defaults where they are missing.
 */
import { estimateDuration } from '../../shared/reading-time';
import type { OcrLanguage } from '../ocr/ocr-engine';
import { headingKey, type ParsedChapter } from '../parsed-chapter';
import { markNarration } from './mark-narration';
import type { SpeechProvider } from './speech-tags';
import type { NarrationChapter, NarrationTranscript, TranscriptCharacter } from './transcript';

export interface TranscriptOptions {
  readonly title?: string;
  readonly author?: string;
  readonly geminiModel?: string;
  readonly pageCount?: number;
  readonly sourceLanguage?: OcrLanguage;
  readonly outputLanguage?: OcrLanguage;
  readonly sourcePath?: readonly string[];
  readonly ocrProvider?: string;
  readonly ocrModel?: string;
  readonly characters?: readonly TranscriptCharacter[];
  /** Puts the text above the first chapter's title into that chapter; otherwise it belongs to none. */
  readonly keepLeadingText?: boolean;
  readonly ttsProvider?: SpeechProvider;
}

const english: OcrLanguage = { code: 'en', name: 'English' };
const narrator: TranscriptCharacter = { name: 'Narrator', description: 'Default narrator voice' };

/** Cuts a document's text into its chapters and marks them for reading aloud. */
export function enrichTranscript(
  text: string,
  parsedChapters: readonly Pick<ParsedChapter, 'title' | 'ordinal'>[],
  options: TranscriptOptions = {},
): NarrationTranscript {
  const { pageCount = 0, sourceLanguage, ttsProvider = 'chatterbox' } = options;
  const chapters = splitIntoChapters(text, parsedChapters, options.keepLeadingText).map(
    ({ title, segment }, position): NarrationChapter => {
      // Both texts come from the same segment. Counting the marked one is fine, since
      // countSpokenWords leaves out what stands in square brackets, and so the tags as well.
      const marked = markNarration(segment, ttsProvider);
      const wordCount = countSpokenWords(marked);
      return {
        index: position + 1,
        title,
        text: marked,
        rawText: cleanRawText(segment),
        wordCount,
        estimatedDuration: estimateDuration(wordCount, 1.2),
      };
    },
  );
  // Totals are added up from the chapters, so text that belongs to no chapter is missing from
  // them.
  const sum = (field: 'wordCount' | 'estimatedDuration') =>
    chapters.reduce((total, chapter) => total + chapter[field], 0);
  // An empty title also becomes "Untitled". The default narrator goes last, so that a Narrator
  // among the given characters takes precedence in distinct. The output language falls back to the
  // source language before it falls back to English.
  return {
    title: options.title || 'Untitled',
    author: options.author,
    chapters,
    characters: distinct([...(options.characters ?? []), narrator]),
    totalPages: pageCount,
    metadata: {
      processedAt: new Date(),
      geminiModel: options.geminiModel,
      pageCount,
      wordCount: sum('wordCount'),
      estimatedDuration: sum('estimatedDuration'),
      sourcePath: options.sourcePath,
      ocrProvider: options.ocrProvider,
      ocrModel: options.ocrModel,
    },
    sourceLanguage: sourceLanguage ?? english,
    outputLanguage: options.outputLanguage ?? sourceLanguage ?? english,
    ttsProvider,
  };
}

/**
 * Expects the chapters in the order of the text: each segment ends where the next found chapter
 * starts, so two chapters on the same line leave the first one empty. Titles that are not found
 * are dropped, and their text stays with the chapter before.
 */
function splitIntoChapters(
  text: string,
  chapters: readonly Pick<ParsedChapter, 'title' | 'ordinal'>[],
  keepLeadingText = false,
): { title: string; segment: string }[] {
  const lines = text.split('\n');
  const headings = new Map<string, number[]>();
  for (const [index, line] of lines.entries()) {
    const key = headingKey(line);
    if (key === undefined) continue;
    // push returns the new length, so undefined here means that the key has no list yet.
    if (headings.get(key)?.push(index) === undefined) headings.set(key, [index]);
  }
  const starts = chapters.flatMap(({ title, ordinal = 1 }) => {
    const line = headings.get(title.trim().toLowerCase())?.[ordinal - 1];
    return line === undefined ? [] : [{ title, line }];
  });
  // Without a single match the whole text becomes one chapter, leading text included, whatever
  // keepLeadingText says.
  if (!starts.length) return [{ title: chapters[0]?.title ?? 'Chapter 1', segment: text }];
  const leading = lines.slice(0, starts[0]!.line).join('\n');
  return starts.map(({ title, line }, index) => {
    const segment = lines.slice(line, starts[index + 1]?.line).join('\n');
    // Leading text of nothing but white space is not put in front.
    return { title, segment: index === 0 && keepLeadingText && leading.trim() ? `${leading}\n${segment}` : segment };
  });
}

/**
 * Brackets go first, so that a heading mark right behind a tag comes to stand at the start of its
 * line and is removed too: "[pause]## One" becomes "One".
 */
const cleanRawText = (segment: string): string =>
  withoutBrackets(segment)
    .replace(/^#{1,3}\s*/gm, '')
    .replace(/\n{3,}/g, '\n\n')
    .split('\n')
    .map((line) => line.trim())
    .join('\n')
    .trim();

/** Words of ASCII letters and digits, without those in square brackets. */
export const countSpokenWords = (text: string): number => withoutBrackets(text).match(/\w+/g)?.length ?? 0;

/** Takes out all that stands in square brackets, the brackets included. */
function withoutBrackets(text: string): string {
  // Each part but the last ended in "]". It is cut at its first "[", or gets its "]" back if it
  // has none: "a [b [c] d] e" becomes "a  d] e". A "[" that is never closed stays, with the text
  // behind it.
  const parts = text.split(']');
  const rest = parts.pop();
  return parts.map((part) => (part.includes('[') ? part.slice(0, part.indexOf('[')) : `${part}]`)).join('') + rest;
}

function distinct(characters: readonly TranscriptCharacter[]): TranscriptCharacter[] {
  // A Map keeps the order of insertion, so characters stay in the order in which their names first
  // appear.
  const byName = new Map<string, TranscriptCharacter>();
  for (const character of characters) if (!byName.has(character.name)) byName.set(character.name, character);
  return [...byName.values()];
}
