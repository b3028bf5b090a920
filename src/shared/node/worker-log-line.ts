/** What a worker process sends for the log file. */
export interface WorkerLogLine {
  readonly logLine: string;
}

export const isLogLine = (message: unknown): message is WorkerLogLine =>
  typeof message === 'object' && message !== null && 'logLine' in message;
