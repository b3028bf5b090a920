import tailwindcss from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  root: 'src/renderer',
  plugins: [react(), tailwindcss()],
  build: { outDir: '../../dist/window', emptyOutDir: true },
  test: {
    root: '.',
    include: ['{src,test}/**/*.test.{ts,tsx}'],
    testTimeout: 60_000,
    hookTimeout: 60_000,
    globalSetup: 'test/temporary-folder.ts',
    silent: 'passed-only',
  },
});
