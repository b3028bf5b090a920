import { mkdirSync } from 'node:fs';
import { addLogOutput } from './log-output';

/** The log's folder in the data folder, and the file that holds its newest lines. */
export const logsFolderName = 'logs';
export const logFileName = 'Quorvan.log';

/**
 * Writes the log into a folder from now on: the newest lines always in the same file, 5 MiB to a file, three files kept.
 * Fails only when the folder can't be made.
 */
export async function configureFileLogging(folder: string): Promise<void> {
  mkdirSync(folder, { recursive: true });
  const { createLogger, format, transports } = await import('winston');
  const file = new transports.File({
    dirname: folder,
    filename: logFileName,
    maxsize: 5 * 1024 * 1024,
    maxFiles: 3,
    tailable: true,
  });
  const logger = createLogger({ format: format.printf(({ message }) => String(message)), transports: [file] });
  const complain = (error: Error) => console.error('The log file can not be written:', error.message);
  file.on('error', complain);
  logger.on('error', complain);
  addLogOutput((text) => logger.info(text));
}
