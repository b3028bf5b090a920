/*
 * Runs the process from its first step: output and core dumps are dealt with, then crash recording
 * starts, and only then do the shell and the application open.
 */
import { homedir } from 'node:os';
import { openShell } from '../desktop/open-shell';
import { failureText } from '../desktop/texts';
import { outliveConsole } from '../shared/logging/outlive-console';
import { preventCoreDumps } from './prevent-core-dumps';
import { onAppReady } from './start';
import { openTraceFiles } from './trace-files';

outliveConsole();
preventCoreDumps();
const traces = openTraceFiles(homedir());
traces.recordCrashes();
const shell = await openShell();
try {
  await onAppReady(shell, traces);
} catch (error) {
  // Recorded and reported as any error that nobody caught.
  (process as NodeJS.EventEmitter).emit('uncaughtException', error);
  // Awaited, since the exit would otherwise take the message away unread.
  await shell.dialog.fatal(failureText(error));
  shell.app.exit(1);
}
