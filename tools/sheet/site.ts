import { join } from 'node:path';
import { build, type Plugin, preview } from 'vite';
import { gamePlaces } from '../../src/core/catalogue/GameLevelConfig.json';
import { findLevel, getLevelTotalCount } from '../../src/core/catalogue/levelLookup';

/** Leaves out the games whose levels this list doesn't play, so that the sheet is no slower for every new game. */
function onlyGamesOf(kind: number): Plugin {
  const records = Array.from({ length: getLevelTotalCount(kind) }, (_, i) => findLevel(i + 1, kind)?.levelCfg);
  // Without a list, the samples of the games that list no levels are shown.
  const isPlayed = (place: string) =>
    records.length
      ? records.some((record) => record && gamePlaces.get(place)?.has(record.folder))
      : gamePlaces.get(place)?.size === 0;
  return {
    name: 'only-one-game',
    enforce: 'pre',
    load: {
      filter: { id: /\/src\/(games\/[^/]+|classic)\/[^/]+\/bundle\.ts$/ },
      handler: (id) => (isPlayed(id.split('/').slice(-3, -1).join('/')) ? undefined : 'export default {};'),
    },
  };
}

/** Builds the page of levels, which is quicker than fetching its modules one by one, and answers its address. */
export async function serveLevels(kind: number): Promise<string> {
  const page = 'tools/pages/levels.html';
  // Beside this program, whose folder goes when it ends.
  const outDir = join(import.meta.dirname, 'site');
  await build({
    logLevel: 'error',
    plugins: [onlyGamesOf(kind)],
    build: { outDir, minify: false, reportCompressedSize: false, rollupOptions: { input: page } },
  });
  const server = await preview({ logLevel: 'error', build: { outDir }, preview: { port: 0 } });
  return server.resolvedUrls!.local[0] + page;
}
