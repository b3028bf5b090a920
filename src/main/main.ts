import { homedir } from 'node:os';
import { openShell } from '../desktop/open-shell';
import { errorMessageOf } from '../shared/logging/errors';
import { onAppReady } from './start';
import { openTraceFiles } from './trace-files';

const traces = openTraceFiles(homedir());
traces.recordCrashes();
const shell = await openShell();
try {
  await onAppReady(shell, traces);
} catch (error) {
  traces.lifecycle('start failed');
  await shell.dialog.fatal(errorMessageOf(error));
  shell.app.exit(1);
}
