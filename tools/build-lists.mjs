import { build } from 'esbuild';

/** Runs the files that make lists out of large libraries, so that a build holds the lists alone. */
export const buildLists = {
  name: 'build-lists',
  setup({ onLoad }) {
    onLoad({ filter: /names-of-locales\.ts$/ }, async ({ path }) => {
      const outfile = 'dist/lists.mjs';
      await build({ entryPoints: [path], outfile, format: 'esm' });
      const lists = Object.entries(await import(`../${outfile}`));
      return { contents: lists.map(([name, list]) => `export const ${name} = ${JSON.stringify(list)};`).join('\n') };
    });
  },
};
