import { spawn } from 'node:child_process';
import { withWorkingLocale } from './working-locale';

interface HelperResult {
  readonly code: number | null;
  readonly output: string;
}

/**
 * Runs one of the system's own programs, without a shell, and gives it `input` to read.
 * Answers null when the system doesn't have it.
 */
export function runHelper(program: string, args: readonly string[], input = ''): Promise<HelperResult | null> {
  return new Promise((resolve) => {
    const child = spawn(program, args, { stdio: ['pipe', 'pipe', 'ignore'], env: withWorkingLocale() });
    let output = '';
    child.stdout.setEncoding('utf8').on('data', (text) => (output += text));
    child.on('error', () => resolve(null));
    child.on('close', (code) => resolve({ code, output }));
    child.stdin.on('error', () => {}).end(input);
  });
}
