import { workerPort } from '../../shared/node/worker-port';

/* A worker for the tests of the shell: it repeats what it hears, and is then too busy to hear any more. */

workerPort.onMessage((message) => {
  workerPort.post({ heard: message, pid: process.pid });
  setTimeout(() => {
    for (;;);
  }, 100);
});
