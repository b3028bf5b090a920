import { workerPort } from '../../shared/node/worker-port';

/* A worker with nothing to do, for the tests of the shell: it repeats what it hears, and stays. */

workerPort.onMessage((message) => workerPort.post({ heard: message, pid: process.pid }));
setInterval(() => {}, 1000);
