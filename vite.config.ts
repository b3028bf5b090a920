import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

/** Tests that start a browser. They run after all others and few at a time, or each would wait for the rest. */
const windowTests = ['test/**/*.test.ts', 'src/desktop/open-shell.test.ts', 'src/renderer/window.test.ts'];

export default defineConfig({
  root: 'src/renderer',
  plugins: [react(), tailwindcss()],
  build: { outDir: '../../dist/window', emptyOutDir: true },
  test: {
    root: '.',
    // Enough for one busy core.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    globalSetup: 'test/temporary-folder.ts',
    silent: 'passed-only',
    execArgv: ['--no-regexp-tier-up'], // as the workers run
    projects: [
      {
        extends: true,
        test: {
          name: 'rooms',
          include: ['src/**/*.test.{ts,tsx}'],
          exclude: windowTests,
          sequence: { groupOrder: 0 },
        },
      },
      {
        extends: true,
        test: { name: 'window', include: windowTests, maxWorkers: 3, sequence: { groupOrder: 1 } },
      },
    ],
  },
});
