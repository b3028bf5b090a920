import { appendFileSync, existsSync, mkdirSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { addLogOutput } from './log-output';

/** The file that holds the newest lines. */
export const logFileName = 'Quorvan.log';

const largestFile = 5 * 1024 * 1024;

/**
 * Writes the log into a folder from now on: the newest lines always in the same file, 5 MiB to a file, three files kept.
 * Each line is in its file at once, even when the process ends with it. Fails only when the folder can't be made.
 */
export function configureFileLogging(folder: string): void {
  mkdirSync(folder, { recursive: true });
  const newest = join(folder, logFileName);
  const older = join(folder, 'Quorvan1.log');
  const oldest = join(folder, 'Quorvan2.log');
  let complaint = '';
  addLogOutput((text) => {
    try {
      if (existsSync(newest) && statSync(newest).size + text.length > largestFile) {
        if (existsSync(older)) renameSync(older, oldest);
        renameSync(newest, older);
      }
      appendFileSync(newest, `${text}\n`);
      complaint = '';
    } catch (error) {
      const { message } = error as Error;
      if (message !== complaint) console.error('The log file can not be written:', message);
      complaint = message;
    }
  });
}
