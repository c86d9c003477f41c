// Types, lint and the tests of some folders: npm run check -- src/games/drawing/lineHome src/kits/drawing
// A game's number or the name of its folder is enough: npm run check -- 52 lineHome
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { basename, dirname, join, resolve } from 'node:path';
import { ensurePackages, fail, root, run, runNode } from './packages.mjs';

ensurePackages();
const asked = process.argv.slice(2);
const isThere = (folder) => existsSync(resolve(root, folder));
const games = readdirSync(join(root, 'src'), { recursive: true })
  .filter((file) => basename(file) === 'bundle.ts')
  .map((file) => join('src', dirname(file)));
// Each row of the table of all games has a number and a link to the folder.
const rows = readFileSync(join(root, 'docs', 'GAMES.md'), 'utf8').matchAll(/^\| (\d+) \| \[.+?\]\(\.\.\/(.+?)\)/gm);
const numbered = new Map([...rows].map(([, number, folder]) => [number, folder]));
const gameNamed = (word) => numbered.get(word) ?? games.find((game) => basename(game) === word);
const folders = asked.length ? asked.map((word) => (isThere(word) ? word : (gameNamed(word) ?? word))) : ['src'];
const unknown = folders.filter((folder) => !isThere(folder));
if (unknown.length) fail(`There is no ${unknown.join(', ')}.`);
// Quick tests of the whole collection that a new or changed game can break.
const gameTests = [
  ...['gameFolders', 'gameTable', 'rooms', 'names', 'font'].map((name) => `tests/${name}.test.ts`),
  'src/core/catalogue/catalogue.test.ts',
];
// Windows, keys and the way from level to level, which no folder of the frame tests alone.
const frameTests = ['everyWindow', 'levelWindows', 'levelFlow', 'leavingAndKeys', 'rooms', 'font'].map(
  (name) => `tests/${name}.test.ts`,
);
// What a folder's own tests don't find, those of the folder that holds it may: the menu's try its lists.
const isInside = (folder) => /src[\\/]/.test(folder) && statSync(resolve(root, folder)).isDirectory();
const testsAbove = (folder) =>
  readdirSync(resolve(root, dirname(folder)))
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => join(dirname(folder), name));
const isGame = (folder) => /src[\\/]games[\\/]/.test(folder);
// The program around the games: random fingers find there what no folder's own tests do.
const isFrame = (folder) => /src([\\/](core|store|platform|flow|menu|gui)\b|[\\/]?$)/.test(folder);
// What games build on: the tests of all games show whether it still serves them, its own don't.
const isShared = (folder) => /src([\\/](kits|engine|flow|gui)\b|[\\/]?$)/.test(folder);
const shared = folders.filter(isShared);
const allGamesTests = readdirSync(resolve(root, 'tests')).filter((name) => name.endsWith('.test.ts'));
const tests = new Set([
  ...folders,
  ...folders.filter(isInside).flatMap(testsAbove),
  ...(shared.length ? allGamesTests.map((name) => `tests/${name}`) : []),
  ...(folders.some(isGame) ? gameTests : []),
  ...(folders.some(isFrame) ? frameTests : []),
]);
const steps = [
  ['types', () => run('tsc', ['-p', '.'])],
  ['lint', () => run('biome', ['check', '--error-on-warnings', '--no-errors-on-unmatched', ...folders])],
  ['tests', () => run('vitest', ['run', ...tests, '--passWithNoTests'])],
  ...(folders.some(isFrame) ? [['fingers', () => runNode(['tools/run.mjs', 'fumble', 'menu'])]] : []),
  ...(shared.length ? [['games', () => runNode(['tools/run.mjs', 'users', ...shared])]] : []),
];
const failed = steps.filter(([name, act]) => {
  console.log(`── ${name}`);
  return act() !== 0;
});
if (failed.length) console.error(`Failed: ${failed.map(([name]) => name).join(', ')}`);
process.exit(failed.length ? 1 : 0);
