/** Writes a line to the worker's console. Lines hold counts, ids and labels, never words of a document. */
export const workerLog = (line: string): void => console.log(`[pii-detect-worker] ${line}`);
