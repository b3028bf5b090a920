/*
 * Checks which state and page a project gets, which website language is chosen, and what the
 * quality badge says. The badge is rendered to static HTML, so no browser is needed. The i18n
 * module is imported for its effect alone: the assertions compare translated texts.
 */
import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { describe, expect, it } from 'vitest';
import '../language/i18n';
import { OcrQualityBadge } from './ocr-quality-badge';
import { getProjectRoute, toDisplayStatus } from './project-status';
import { websiteLanguage, websiteUrl } from './website-url';

// Versions outweigh the stored status: 'ocr_pending' with 2 versions is complete and opens the
// review. Without versions, chapters lead there only in an awaiting state, so 3 chapters during
// 'ocr_in_progress' still open the OCR page.
it.each([
  ['ocr_pending', 2, 0, 'complete', '/project/p/review'],
  ['ocr_complete', 0, 0, 'awaiting', '/project/p/ocr'],
  ['ocr_complete', 0, 3, 'awaiting', '/project/p/review'],
  ['ocr_in_progress', 0, 3, 'extracting', '/project/p/ocr'],
  ['created', 0, 3, 'pending', '/project/p/ocr'],
  ['parsing', 0, 3, 'extracting', '/project/p/ocr'],
  ['from a later release', 0, 3, 'pending', '/project/p/ocr'],
])('a project that is %s, with %i versions and %i chapters', (status, versionCount, chapterCount, shown, route) => {
  expect(toDisplayStatus(status, versionCount)).toBe(shown);
  expect(getProjectRoute({ id: 'p', status, versionCount, chapterCount } as never)).toBe(route);
});

it.each([
  ['zh-CN', 'zh-Hans'],
  ['zh-Hant', 'en'],
  ['zh_TW', 'en'],
  ['pt-BR', 'pt'],
  [' DE', 'de'],
  ['it', 'en'],
])('reads the website in %s as %s', (code, language) => {
  expect(websiteLanguage(code)).toBe(language);
});

it('hides links to a website that the build does not know', () => {
  expect(websiteUrl('pl-PL', 'terms/', '')).toBeNull();
  // The site is passed in, so the result doesn't depend on the settings of the build.
  expect(websiteUrl('pl-PL', 'terms/', 'https://quorvan.example')).toBe('https://quorvan.example/pl/terms/');
});

describe('the quality badge', () => {
  // Classes are stripped, so a change of styling breaks no assertion.
  const badge = (props: Parameters<typeof OcrQualityBadge>[0]) =>
    renderToStaticMarkup(createElement(OcrQualityBadge, props)).replace(/ class="[^"]*"/g, '');

  it.each([
    [
      { pageScore: 'good', meanConfidence: 87.5, wordCount: 312 },
      'Mean OCR confidence 88% over 312 words',
      'Read well',
    ],
    [{ pageScore: 'poor', meanConfidence: 87.4 }, 'Mean OCR confidence 87% over 0 words', 'Read poorly'],
    [{ pageScore: 'unreadable', wordCount: 0 }, 'The OCR found no text on this page', 'Unreadable'],
  ] as const)('of %j', (quality, tooltip, text) => {
    expect(badge({ quality })).toBe(`<span title="${tooltip}">${text}</span>`);
  });

  // A missing quality is checked before zeroSpans, which is why the second case yields no markup.
  it('marks pages on which nothing was detected, but never alone', () => {
    const quality = { pageScore: 'unknown', wordCount: 40 } as const;
    expect(badge({ quality, zeroSpans: true })).toMatch(/Nothing detected.*does not report confidence.*unknown/);
    expect(badge({ zeroSpans: true })).toBe('');
  });
});
