/** A worker's side of the conversation with the main process. */
export const workerPort = {
  post(message: unknown): void {
    process.send?.(message);
  },
  onMessage(listener: (message: unknown) => void): void {
    process.on('message', listener);
  },
};

// The main process is gone: nobody would ever end this one.
process.on('disconnect', () => process.exit());
