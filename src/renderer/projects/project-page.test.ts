/*
 * Pins by table where a project goes on: ocr_complete or editing with at least one chapter leads
 * to review, while no chapters or an earlier state leads to ocr.
 */
import { expect, it } from 'vitest';
import type { ProjectStatus } from '../../shared/project';
import { workingPageOf } from './project-page';

it.each([
  ['ocr_complete', 2, '/project/p/review'],
  ['editing', 1, '/project/p/review'],
  ['ocr_complete', 0, '/project/p/ocr'],
  ['ocr_in_progress', 2, '/project/p/ocr'],
  ['parsing', 2, '/project/p/ocr'],
] as [ProjectStatus, number, string][])('a project with the state %s and %i chapters goes on at %s', (...project) => {
  const [status, chapterCount, page] = project;
  expect(workingPageOf({ id: 'p', status, chapterCount })).toBe(page);
});
