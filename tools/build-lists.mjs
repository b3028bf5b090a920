import { build } from 'esbuild';

/** Runs the files that make lists out of large libraries, so that a build holds the lists alone. */
export const buildLists = {
  name: 'build-lists',
  setup({ onLoad }) {
    onLoad({ filter: /names-of-locales\.ts$/ }, async ({ path }) => {
      const { outputFiles } = await build({ entryPoints: [path], bundle: true, format: 'esm', write: false });
      const lists = Object.entries(await import(`data:text/javascript,${encodeURIComponent(outputFiles[0].text)}`));
      return { contents: lists.map(([name, list]) => `export const ${name} = ${JSON.stringify(list)};`).join('\n') };
    });
  },
};
