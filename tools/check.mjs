// Types, lint and the tests of some folders: npm run check -- src/games/drawing/lineHome src/kits/drawing
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { ensurePackages, fail, root, run } from './packages.mjs';

ensurePackages();
const asked = process.argv.slice(2);
const folders = asked.length ? asked : ['src'];
const unknown = folders.filter((folder) => !existsSync(resolve(root, folder)));
if (unknown.length) fail(`There is no ${unknown.join(', ')}.`);
// Quick tests of the whole collection that a new or changed game can break.
const gameTests = [
  ...['gameFolders', 'gameTable', 'rooms', 'names', 'font'].map((name) => `tests/${name}.test.ts`),
  'src/core/catalogue/catalogue.test.ts',
];
const isGame = (folder) => /src[\\/]games[\\/]/.test(folder);
const steps = [
  ['types', 'tsc', ['-p', '.']],
  ['lint', 'biome', ['check', '--no-errors-on-unmatched', ...folders]],
  ['tests', 'vitest', ['run', ...folders, ...(folders.some(isGame) ? gameTests : []), '--passWithNoTests']],
];
const failed = steps.filter(([name, program, args]) => {
  console.log(`── ${name}`);
  return run(program, args) !== 0;
});
if (failed.length) console.error(`Failed: ${failed.map(([name]) => name).join(', ')}`);
process.exit(failed.length ? 1 : 0);
