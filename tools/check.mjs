// Types, lint and the tests of some folders: npm run check -- src/games/drawing/lineHome src/kits/drawing
import { ensurePackages, run } from './packages.mjs';

ensurePackages();
const asked = process.argv.slice(2);
const folders = asked.length ? asked : ['src'];
// What a game says of itself is held by tests of the whole collection.
const gameTests = ['tests/gameFolders.test.ts', 'tests/gameTable.test.ts'];
const isGame = (folder) => folder.includes('src/games/');
const steps = [
  ['types', 'tsc', ['-p', '.']],
  ['lint', 'biome', ['check', ...folders]],
  ['tests', 'vitest', ['run', ...folders, ...(folders.some(isGame) ? gameTests : []), '--passWithNoTests']],
];
const failed = steps.filter(([name, program, args]) => {
  console.log(`── ${name}`);
  return run(program, args) !== 0;
});
if (failed.length) console.error(`Failed: ${failed.map(([name]) => name).join(', ')}`);
process.exit(failed.length ? 1 : 0);
