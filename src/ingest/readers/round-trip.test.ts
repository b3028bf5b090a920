/*
 * Sends one letter in four formats through its parser and through the preparation for narration,
 * and compares the words that come out with a single expected list. Further cases check that
 * brackets in a document aren't mistaken for narration tags, and where footnotes land. Comparisons
 * by words leave the formats free to differ in marks, punctuation and line breaks.
 */
import { expect, it } from 'vitest';
import { stripNarrationTags } from '../../shared/narration-tags';
import { enrichTranscript } from '../narration/enrich-transcript';
import { createParser } from './create-parser';
import { extractFromHtml } from './html-parser';

const folder = 'test/fixtures/documents';
/**
 * Keeps runs of letters, digits and combining marks, so "1,200.50" becomes "1 200 50". A text
 * without any word would throw here, as there is no match.
 */
const words = (text: string) => text.match(/[\p{L}\p{N}\p{M}]+/gu)!.join(' ');

const letter = words(`
  Nowak & Partners, 5 Long Street, Warsaw. 3 May 2024. Notice to Pay.
  Dear Jan Kowalski, I write for Anna Nowak, who lent you money1 last year.
  The loan, first part, second part, and its interest. Costs.
  Account: PL61 1090 1014. Title: Case 5. Name Sum Jan 1,200.50. Reasons.
  Alpha begins the left column and runs on for some lines before it comes to its end.
  Beta stands in the right column, beside the first one, and is the last of the two. Reasons.
  שמי דוד כהן ואני גר ברחוב הרצל 25 בתל אביב
  اسمي محمد علي وأعمل في شركة Nile Trading منذ عام
  我叫王小明 5 Yours Piotr Zieliński attorney`);

// One letter, saved by a browser, an office program and a converter.
it.each([
  ['html', 'html', letter],
  ['docx', 'docx', letter],
  ['pdf-digital', 'pdf', letter],
  ['epub', 'epub', `Letter Letter ${letter}`], // the titles stand in its table of contents
])('stores every word of a letter once and in order: %s', async (format, extension, expected) => {
  const { text, chapters } = await createParser(format).parse(`${folder}/letter.${extension}`);
  // Joining the chapters again shows a word that was lost or doubled at the border between two of
  // them.
  const stored = enrichTranscript(text, chapters, { keepLeadingText: true }).chapters.map((chapter) => chapter.text);
  expect(words(stripNarrationTags(stored.join('\n')))).toBe(expected);
});

it.each([
  'delivers [description] to the Buyer, see [quote]',
  'by [author: A. Writer] and [<b>sad</b>] or [<span>sad</span>]',
])('keeps the words in the brackets of a document: %s', async (html) => {
  const { text, chapters } = await extractFromHtml(`<p>${html}</p>`);
  const [chapter] = enrichTranscript(text, chapters, { keepLeadingText: true }).chapters;
  // Only the HTML tags are taken out of the expected text: "[<b>sad</b>]" has to come back as
  // "[sad]", with its brackets.
  expect(stripNarrationTags(chapter!.text)).toBe(html.replace(/<.*?>/g, ''));
});

it('reads footnotes after the text that they belong to', async () => {
  const { text } = await createParser('docx').parse('node_modules/mammoth/test/test-data/footnotes.docx');
  expect(words(text)).toBe('Ouch 1 2 A tachyon walks into a bar Fin');
  // Mammoth ends a note with an arrow that links back to its place in the text, which is no word
  // of the document.
  expect(text).not.toContain('↑');
});
