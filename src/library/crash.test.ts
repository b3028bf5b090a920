/*
 * Checks that a confirmed save survives the sudden death of the process. A child process saves
 * into an encrypted library and prints a confirmation for each save until it is killed. The test
 * then examines the file, opens it and looks for each confirmed name. Rounds on one library build
 * on the same file, so damage could also show later.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { beforeAll, expect, it } from 'vitest';
import { buildScript } from '../../test/build-script';
import type { Database } from './database';
import { findFault } from './database-health';
import { openDatabase } from './open-database';

let script: string;
const key = 'c'.repeat(64);

beforeAll(async () => void (script = await buildScript('src/library/testing/save-until-killed.ts')));

/** Starts saving, kills the process in the middle, and answers the saves that had been confirmed. */
async function saveUntilKilled(path: string, first: number, life: number): Promise<string[]> {
  const child = spawn(process.execPath, [script, path, key, `${first}`], { stdio: ['ignore', 'pipe', 'inherit'] });
  let output = '';
  child.stdout.setEncoding('utf8').on('data', (text) => {
    output += text;
  });
  // The time to live counts from the first output, so that the kill doesn't fall into the start of
  // the process.
  await once(child.stdout, 'data');
  await sleep(life);
  child.kill('SIGKILL');
  // Unlike `exit`, `close` comes after the output has ended, so no confirmation is missed.
  await once(child, 'close');
  // The semicolon proves that a number is whole: `save 12;save 1` yields only `save 12;`.
  return output.match(/save \d+;/g) ?? [];
}

const saved = (db: Database): Set<string> =>
  new Set(
    db
      .prepare<{ name: string }>(
        `SELECT title AS name FROM projects UNION ALL SELECT tag FROM project_tags
         UNION ALL SELECT trim(ocr_text) FROM project_pages WHERE ocr_status = 'complete'
         UNION ALL SELECT title FROM chapter_content_versions`,
      )
      .all()
      .map(({ name }) => name),
  );

/** Each of the four libraries is hit so often. QUORVAN_CRASHES=25 makes it a hundred in all, which takes a while. */
const crashes = Number(process.env.QUORVAN_CRASHES ?? 4);

it('holds every answered save when the process is killed', async () => {
  const killRepeatedly = async (library: number) => {
    const folder = mkdtempSync(join(tmpdir(), 'quorvan-crash-'));
    const path = join(folder, 'Quorvan.db');
    for (let round = 0; round < crashes; round++) {
      const first = round * 100_000;
      // Varies the moment of the kill between 0 and 39 ms: round 3 of library 2 gets 21 + 6 = 27.
      const answered = await saveUntilKilled(path, first, (round * 7 + library * 3) % 40);
      expect(findFault(path, key)).toBeUndefined();
      const { db } = openDatabase(path, key);
      const kept = saved(db);
      // Compares one way only. A save may be in the file without an answer, when the kill came
      // between the two.
      expect(answered.filter((name) => !kept.has(name))).toEqual([]);
      db.close();
    }
  };
  await Promise.all([0, 1, 2, 3].map(killRepeatedly));
}, 120_000);
