/*
 * Checks when the library search asks the bridge, what it asks and which answer it keeps, and how
 * titles are put under letters. A fake bridge records the calls, and fake timers let each test
 * step over the waiting time.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { createFakeBridge } from '../../fake/fake-bridge';
import { fakeProjects } from '../../fake/fake-library';
import { groupProjectsByLetter } from './group-projects-by-letter';
import { LibrarySearch, noFilters } from './library-search';

beforeEach(() => void vi.useFakeTimers());

const open = () => {
  const { bridge, calls } = createFakeBridge();
  const search = new LibrarySearch(bridge);
  // As long as the quiet time of the search, so a waiting search starts. The async form also lets
  // promises settle.
  const wait = () => vi.advanceTimersByTimeAsync(200);
  return {
    search,
    wait,
    searches: () => calls.filter(([name]) => name === 'project:search').map(([, asked]) => asked),
  };
};

it('asks once, shortly after the last change', async () => {
  const { search, wait, searches } = open();
  search.filter({ dateFrom: '2026-01-01' });
  // 150 of the 200 ms: the next change restarts the wait, so the first filter is never asked for
  // alone.
  await vi.advanceTimersByTimeAsync(150);
  search.filter({ status: 'awaiting', author: 'Ana Ruiz' });
  await wait();
  expect(searches()).toEqual([
    { dateFrom: '2026-01-01', status: ['ocr_complete', 'editing', 'tts_ready'], authors: ['Ana Ruiz'] },
  ]);
  expect(search.state.results).not.toBeNull();
  search.filter(noFilters);
  await wait();
  // Clearing the filters drops the results without another question, so the count stays at 1.
  expect([searches().length, search.state.results]).toEqual([1, null]);
});

it('shows the whole library for a state that no project is stored in', async () => {
  const { search, wait, searches } = open();
  // This state maps to no stored status, so no condition is left to search by.
  search.filter({ status: 'complete' });
  await wait();
  expect([searches(), search.state.results]).toEqual([[], null]);
});

it('shows the answer to the last question, whichever comes first, and keeps it over a failure', async () => {
  // Holds the resolvers by author, so the test chooses which answer comes first.
  const answers = new Map<string, (projects: typeof fakeProjects) => void>();
  const { bridge } = createFakeBridge({
    'project:search': ({ authors }) => {
      if (authors?.[0] === 'broken') throw new Error('the library is closed');
      return new Promise((resolve) => answers.set(authors![0]!, resolve));
    },
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const search = new LibrarySearch(bridge);
  for (const author of ['first', 'second']) {
    search.filter({ author });
    await vi.advanceTimersByTimeAsync(200);
  }
  // The newer question is answered first; the older answer, with the whole list, must then be
  // ignored.
  answers.get('second')!(fakeProjects.slice(0, 1));
  answers.get('first')!(fakeProjects);
  await vi.advanceTimersByTimeAsync(0);
  expect(search.state).toMatchObject({ results: { length: 1 }, searching: false });
  search.filter({ author: 'broken' });
  await vi.advanceTimersByTimeAsync(200);
  expect(search.state).toMatchObject({ results: { length: 1 }, searching: false });
});

it('puts titles under the letters A to Z, and all others last', () => {
  // 'été', '7 days' and the empty title all go under '#'.
  const projects = ['beta', 'Alpha', 'été', '7 days', '', 'Bravo'].map((title) => ({ ...fakeProjects[0]!, title }));
  const groups = [...groupProjectsByLetter(projects)].map(([letter, group]) => [letter, group.length]);
  expect(groups).toEqual([
    ['A', 1],
    ['B', 2],
    ['#', 3],
  ]);
});
