/*
 * Turns the query of an address into a fake bridge. Each parameter's name picks a situation, the
 * situation receives the parameter's value, and the answers it returns are merged and laid over
 * the usual ones. A name without a situation adds nothing. When two parameters answer the same
 * channel, the later one in the address wins, so "consent&ask" ends with no consent given.
 */
import type { DatabaseHealth, ResetResult } from '../../shared/app';
import { pause, readiness } from './fake-answers';
import { type Answers, createFakeBridge, type FakeBridge } from './fake-bridge';
import { fakeProjects, fakeReview } from './fake-library';
import { fakeLongReview, fakeShortReview } from './fake-long-review';

/**
 * Months count from 0 in Date, so 11 is December.
 */
const backup = { name: 'quorvan-backup-2026-12-29.db', date: new Date(2026, 11, 29, 18, 20), size: 4_613_734 };
const damaged: DatabaseHealth = {
  exists: true,
  healthy: false,
  hasBackups: true,
  latestBackup: backup,
  error: 'DB_INTEGRITY_FAILED: row 7 missing from index',
};

/**
 * Repeats the five library projects, with the position added to keep each id unique: position 7
 * gives "supplier-7". The first letter is swapped by position, so that some titles begin with Z or
 * with a digit.
 */
const manyProjects = Array.from({ length: 500 }, (_, at) => {
  const project = fakeProjects[at % fakeProjects.length]!;
  return { ...project, id: `${project.id}-${at}`, title: `${'LDSZ4'[at % 5]}${project.title.slice(1)} ${at}` };
});

const brokenReset: ResetResult = {
  success: false,
  userDataDir: '/home/ana/.quorvan',
  unrecognised: ['notes.txt'],
  items: [
    { id: 'database', category: 'data', status: 'removed', files: 3, failures: [] },
    {
      id: 'backups',
      category: 'data',
      status: 'failed',
      files: 0,
      failures: Array.from({ length: 7 }, (_, at) => ({ path: `backups/quorvan-${at}.db`, code: 'EACCES' })),
    },
    { id: 'imports', category: 'data', status: 'absent', files: 0, failures: [] },
    { id: 'database-key', category: 'key', status: 'skipped', files: 0, failures: [] },
  ],
};

/**
 * A promise that never settles, which holds the page in its waiting state for as long as it is
 * open.
 */
const never = () => new Promise<never>(() => {});

/** What an address may ask for, as in "?dark&lang=de" or "?damaged#/project/lease/review". */
const situations: Readonly<Record<string, (value: string) => Partial<Answers>>> = {
  dark: () => ({ 'theme:get': () => 'dark', 'theme:getEffective': () => true }),
  // Replaces the whole answer to config:get, so every setting but the language reads as null.
  lang: (code) => ({ 'config:get': (key) => (key === 'ui.language' ? code : null) }),
  first: () => ({ 'user:isOnboarded': () => false, 'analytics:getConsent': () => null }),
  consent: () => ({ 'analytics:getConsent': () => true }),
  ask: () => ({ 'analytics:getConsent': () => null }),
  unwritable: () => ({ 'analytics:setConsent': () => Promise.reject(new Error('EACCES: settings')) }),
  splash: () => ({ 'db:getInitialHealthStatus': never }),
  damaged: () => ({ 'db:getInitialHealthStatus': () => damaged }),
  'damaged-restore-fails': () => ({
    'db:getInitialHealthStatus': () => damaged,
    'db:restoreFromBackup': () => false,
  }),
  'damaged-alone': () => ({
    'db:getInitialHealthStatus': () => ({ ...damaged, hasBackups: false, latestBackup: undefined }),
  }),
  'no-models': () => ({ 'models:readiness': () => ({ ...readiness, missingBytes: 280_000_000, ready: false }) }),
  'no-ollama': () => ({
    'ollama:checkStatus': () => ({
      success: true,
      running: false,
      localOnly: false,
      models: [],
      selectedModel: 'gemma3:4b',
    }),
  }),
  'reset-fails': () => ({ 'db:resetAllData': () => pause(900).then(() => brokenReset) }),
  // Search ignores what was typed and gives the first 200 of the 500.
  many: () => ({ 'project:list': () => manyProjects, 'project:search': () => manyProjects.slice(0, 200) }),
  loading: () => ({ 'project:list': never }),
  findings: (count) => {
    // Above 20 the long review is built from a tenth of the number: "findings=500" passes 50,
    // while "findings=20" passes 20 to the short one. It is built once, so each load gives the
    // same document.
    const review = Number(count) > 20 ? fakeLongReview(Number(count) / 10) : fakeShortReview(Number(count));
    return { 'review:load': () => review };
  },
  'review-fails': () => ({ 'review:load': () => Promise.reject(new Error('disk I/O error')) }),
  partial: () => {
    const review = fakeReview('lease');
    // Only loading is overridden, and it gives the lease review whatever project is asked for.
    return { 'review:load': () => ({ ...review, missingPages: { unread: [4, 5, 6, 7], failed: [9] } }) };
  },
  empty: () => ({
    'project:list': () => [],
    'project:search': () => [],
    'project:aggregateMetrics': () => ({ totalProjects: 0, processedPages: 0, audioMinutes: 0, redactedSpans: 0 }),
  }),
};

/** The main process that a plain browser gets, in the situation that the page's address names. */
export const fakeFromAddress = (search: string): FakeBridge =>
  createFakeBridge(
    Object.assign(
      {},
      ...[...new URLSearchParams(search)].map(([name, value]) => situations[name]?.(value)),
    ) as Partial<Answers>,
  );
