/*
 * Runs the start-up model against a fake bridge and checks which screen it reaches for different
 * answers. Fake timers stand in for the splash time and the fake's delays, so a test must advance
 * the clock before it reads the screen. Two smaller tests at the end cover questions from the main
 * process and the text for a backup's size.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { DatabaseHealth } from '../../../shared/app';
import { type Answers, createFakeBridge } from '../../fake/fake-bridge';
import { Confirmation } from '../services/confirm';
import { formatBackupSize } from './database-recovery-screen';
import { passOnQuestions } from './main-questions';
import { Startup } from './startup';

beforeEach(() => {
  vi.useFakeTimers();
  // The model logs the health status and each failed check; this keeps the test output quiet.
  vi.spyOn(console, 'info').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * Leads to the recovery screen as it stands. The cases below spread it and change one or two
 * fields, to show which of them decide.
 */
const damaged: DatabaseHealth = {
  exists: true,
  healthy: false,
  hasBackups: true,
  latestBackup: { name: 'b.db', date: new Date(0), size: 1 },
};
const refuse = () => Promise.reject(new Error('no answer'));

/**
 * Starts the model twice on purpose, so a second start that repeated the work would show up in the
 * calls. The asked function gives the database channels only, in the order of the calls.
 */
function begin(answers: Partial<Answers> = {}) {
  const { bridge, calls } = createFakeBridge(answers);
  const startup = new Startup(bridge);
  startup.start();
  startup.start(); // strict mode runs effects twice
  return { startup, asked: () => calls.map(([channel]) => channel).filter((name) => name.startsWith('db:')) };
}

describe('the start', () => {
  it('shows the splash for 1.2 seconds and then the pages', async () => {
    const { startup } = begin();
    // 1100 ms is short of the 1200 ms minimum; the next 200 ms bring the clock to 1300, just past
    // it.
    await vi.advanceTimersByTimeAsync(1100);
    expect(startup.screen).toBe('splash');
    await vi.advanceTimersByTimeAsync(200);
    expect(startup.screen).toBe('pages');
    expect(startup.state.consentDialogOpen).toBe(false);
  });

  // Each row holds a name, the answers that differ from the fake's own, the screen expected after
  // 1.3 seconds, and whether the consent dialog is open by then.
  it.each<[string, Partial<Answers>, Startup['screen'], boolean]>([
    ['a first start', { 'user:isOnboarded': () => false, 'analytics:getConsent': () => null }, 'onboarding', false],
    ['a user who never answered about analytics', { 'analytics:getConsent': () => null }, 'pages', true],
    ['a user who said no', { 'analytics:getConsent': () => false }, 'pages', false],
    [
      'a main process that answers nothing',
      {
        'db:getInitialHealthStatus': refuse,
        'db:getLastMigrationInfo': refuse,
        'user:isOnboarded': refuse,
        'analytics:getConsent': refuse,
      },
      'pages',
      false,
    ],
    [
      'a missing file without backups',
      { 'db:getInitialHealthStatus': () => ({ ...damaged, exists: false, hasBackups: false }) },
      'pages',
      false,
    ],
    [
      'a missing file with backups',
      { 'db:getInitialHealthStatus': () => ({ ...damaged, exists: false }) },
      'recovery',
      false,
    ],
    [
      'a damaged file without backups',
      { 'db:getInitialHealthStatus': () => ({ ...damaged, hasBackups: false }) },
      'recovery',
      false,
    ],
    [
      'a window that opens again after a recovery',
      { 'db:getInitialHealthStatus': () => ({ ...damaged, isRecovered: true }) },
      'pages',
      false,
    ],
  ])('of %s', async (_who, answers, screen, consentDialogOpen) => {
    const { startup } = begin(answers);
    await vi.advanceTimersByTimeAsync(1300);
    expect([startup.screen, startup.state.consentDialogOpen]).toEqual([screen, consentDialogOpen]);
  });
});

describe('a damaged database', () => {
  const health = { 'db:getInitialHealthStatus': () => damaged };

  it('is replaced by its newest backup', async () => {
    const { startup, asked } = begin(health);
    // Advancing by nothing still lets waiting promises settle. Without it the damage wouldn't be
    // known yet, and restoreBackup would return without doing anything.
    await vi.advanceTimersByTimeAsync(0);
    const restored = startup.restoreBackup();
    await vi.advanceTimersByTimeAsync(1000); // the fake takes its time
    await restored;
    // Only the first three calls matter here: once recovery succeeds, the model goes on to ask for
    // the last migration.
    expect(asked().slice(0, 3)).toEqual([
      'db:getInitialHealthStatus',
      'db:restoreFromBackup',
      'db:initializeAfterRecovery',
    ]);
    // The splash time starts to run only after the recovery, so it has to pass in full before the
    // pages show.
    await vi.advanceTimersByTimeAsync(1300);
    expect(startup.screen).toBe('pages');
  });

  it('can be replaced by an older backup when the newest is no good', async () => {
    const older = { name: 'a.db', date: new Date(-1), size: 1 };
    const { startup } = begin({
      ...health,
      'db:listBackups': () => [damaged.latestBackup!, older],
      'db:restoreFromBackup': () => false,
    });
    await vi.advanceTimersByTimeAsync(0);
    // The first failure moves from index 0 to the older backup at index 1. The second looks at
    // index 2, past the end, so nothing is left to offer.
    for (const offered of [older, undefined]) {
      await expect(startup.restoreBackup()).rejects.toThrow('Restore operation failed');
      expect(startup.state.damage?.latestBackup).toEqual(offered);
    }
  });

  it('stays on the recovery screen while nothing works', async () => {
    const { startup } = begin({
      ...health,
      'db:restoreFromBackup': () => false,
      'db:initializeAfterRecovery': refuse,
    });
    await vi.advanceTimersByTimeAsync(0);
    await expect(startup.restoreBackup()).rejects.toThrow('Restore operation failed');
    // A rejected start leaves the damage in the state, and that keeps the recovery screen up.
    await expect(startup.startOver()).rejects.toThrow('no answer');
    expect(startup.screen).toBe('recovery');
  });
});

it('answers every question of the main process once', async () => {
  const { bridge, emit, calls } = createFakeBridge();
  const questions = new Confirmation();
  passOnQuestions(bridge, questions);
  emit('dialog:confirmRequest', { requestId: 'a', message: 'Replaced by the next one' });
  emit('dialog:confirmRequest', { requestId: 'b', message: 'Confirmed' });
  // Only the second question is still open at this point; the first was answered with false when
  // the second took its place.
  questions.answer(true);
  await vi.advanceTimersByTimeAsync(0);
  expect(calls).toEqual([
    ['dialog:confirmResponse:a', false],
    ['dialog:confirmResponse:b', true],
  ]);
});

it('tells the size of a backup', () => {
  // The unit is chosen before rounding: one byte less than 1024 ** 2 is still counted in KB, and
  // 1023.999 rounds to 1024.0.
  const sizes = [1023, 1024, 1024 ** 2 - 1, 1024 ** 2].map(formatBackupSize);
  expect(sizes).toEqual(['1023 B', '1.0 KB', '1024.0 KB', '1.0 MB']);
});
