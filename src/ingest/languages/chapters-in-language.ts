/*
 * Cuts translated pages into chapters along the page ranges of the chapters a document already
 * has, and counts the words of each anew.
 */
import type { NewChapterVersion } from '../../library/content-versions';
import type { ProjectChapter } from '../../shared/project';
import { countWords, estimateDuration } from '../../shared/reading-time';
import type { TranslatedPage } from './extract-languages';

/** A document's chapters made of its translated pages. Where no chapter knows its pages, the whole is one chapter. */
export function chaptersInLanguage(
  chapters: readonly Pick<ProjectChapter, 'chapterIndex' | 'title' | 'pageStart' | 'pageEnd'>[],
  pages: readonly TranslatedPage[],
): NewChapterVersion[] {
  // Both ends belong to the range, so a page where one chapter ends and the next begins goes into
  // both.
  const toVersion = (chapterIndex: number, title: string, [from, to]: [number, number]): NewChapterVersion => {
    const own = pages.filter(({ pageNumber }) => pageNumber >= from && pageNumber <= to);
    const content = own.map((page) => page.content).join('\n\n');
    const wordCount = countWords(content);
    return { chapterIndex, title, content, wordCount, estDuration: estimateDuration(wordCount) };
  };
  // One known end is enough, the other stays open: with only `pageStart` 3, a chapter takes page 3
  // and all after it.
  const placed = chapters.filter(({ pageStart, pageEnd }) => pageStart !== undefined || pageEnd !== undefined);
  if (chapters.length > 1 && placed.length > 0) {
    return placed.map(({ chapterIndex, title, pageStart = 0, pageEnd = Infinity }) =>
      toVersion(chapterIndex, title, [pageStart, pageEnd]),
    );
  }
  // A single chapter gets all pages, whatever range it has, and keeps its title unless that is
  // empty.
  const title = chapters.length === 1 ? chapters[0]!.title : '';
  return [toVersion(0, title || 'Document', [0, Infinity])];
}
