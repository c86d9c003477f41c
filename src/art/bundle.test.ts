/*
 * Builds two small made-up games with Vite, in memory, and looks for pieces of path data in the
 * chunks, to see which game carries which picture.
 */
import { resolve } from 'node:path';
import icons from 'unplugin-icons/vite';
import { build } from 'vite';
import { expect, it } from 'vitest';

const games: Readonly<Record<string, string>> = {
  one: `import { boy, pig } from './figures/cast'; console.log(boy, pig);`,
  two: `import { boy, wolf } from './figures/cast'; import { explosion } from './figures/effects'; console.log(boy, wolf, explosion);`,
};

// One call at the top of a module that is not marked pure, and all games would carry each other's pictures.
it('gives each game only the pictures it uses', async () => {
  // The made-up files get paths in this folder, so that their relative imports of the figures
  // resolve, though nothing is written there.
  const file = (game: string) => resolve(import.meta.dirname, `game-${game}.ts`);
  const sources = new Map(Object.entries(games).map(([game, text]) => [file(game), text]));
  const result = await build({
    configFile: false,
    logLevel: 'silent',
    plugins: [
      { name: 'games', resolveId: (id) => (sources.has(id) ? id : undefined), load: (id) => sources.get(id) },
      icons({ compiler: 'raw' }),
    ],
    build: { write: false, rollupOptions: { input: [...sources.keys()] } },
  });
  // Vite may also return a list of builds or a watcher; this narrows the type to a single result.
  if (!('output' in result)) throw new Error('expected one build');
  const holding = (path: string) =>
    result.output.flatMap((chunk) => (chunk.type === 'chunk' && chunk.code.includes(path) ? [chunk.name] : []));
  expect(holding('M3 17C3 10.373')).toEqual(['game-one']); // the pig
  expect(holding('m26.538 11.96l3.44 6')).toEqual(['game-two']); // the wolf
  expect(holding('M17.558 5.98')).toEqual([]); // the fox
  // One chunk for each game and a third for what both import, such as the boy.
  expect(result.output.filter((chunk) => chunk.type === 'chunk')).toHaveLength(3);
});
