// What must hold before a change lands:
//   npm test          types, lint, tests in Node.js, three levels of every game, and in Chromium what all others stand on
//   npm test all      everything: also every level won by its solution, some of every game by a hand as people have it, a short
//                     run of random fingers over the menus and every game, and every game of the built site
import { ensureChromium } from './chromium.mjs';
import { findChromium } from './findChromium.mjs';
import { ensurePackages, fail, run, runNode } from './packages.mjs';

// A plain word: npm keeps `--all` for itself.
const words = process.argv.slice(2);
const isAll = `${words}` === 'all';
if (words.length && !isAll) fail(`"${words.join(' ')}" is unknown here: it is \`npm test\` or \`npm test all\`.`);

ensurePackages();
// A browser that is named but isn't there is told of at once, not after all that needs none.
try {
  findChromium('');
} catch ({ message }) {
  fail(message);
}

const inBrowser = ['tests/browser/**', 'tests/view/**'];
// Draws on all cores for minutes, so it runs alone: beside it the other browser tests would starve.
const builtSite = 'tests/browser/built.test.ts';
const leaveOut = (files) => files.flatMap((file) => ['--exclude', file]);
const game = (...args) => runNode(['tools/run.mjs', ...args]);
const vitest = (...args) => run('vitest', ['run', ...args]);

const types = ['types', () => run('tsc', ['-p', '.'])];
const lint = ['lint', () => run('biome', ['check', '--error-on-warnings', '.'])];
const tests = ['tests', () => vitest(...leaveOut(inBrowser))];
const someLevels = ['levels', () => game('prove', 'brief')];
const levels = ['levels', () => game('prove')];
const hand = ['hand', () => game('prove', '--hand')];
const fingers = ['fingers', () => game('fumble', 'brief')];
const mainPages = [
  'pages',
  () => vitest('tests/browser/road.test.ts', 'tests/browser/progress.test.ts', 'tests/view/'),
];
const pages = ['pages', () => vitest('tests/browser/', 'tests/view/', ...leaveOut([builtSite]))];
const site = ['site', () => vitest(builtSite)];

const inNode = isAll ? [types, lint, tests, levels, hand, fingers] : [types, lint, tests, someLevels];
const inChromium = isAll ? [pages, site] : [mainPages];

const failed = [];
function take([name, act]) {
  const begun = Date.now();
  console.log(`\n── ${name}`);
  if (act() !== 0) failed.push(name);
  console.log(
    `── ${name}: ${failed.includes(name) ? 'failed' : 'passed'} after ${Math.round((Date.now() - begun) / 1000)} s`,
  );
}
inNode.forEach(take);
// Last, so that a machine without a browser tells all that it can.
if (await ensureChromium()) inChromium.forEach(take);
else {
  failed.push(...inChromium.map(([name]) => name));
  console.error('\nNo Chromium could be installed. Install Chromium, Chrome or Edge, or name it by CHROME_PATH.');
}
if (!isAll)
  console.log(
    '\nLeft out: all other levels, hands as people have them, random fingers, the other pages and the built site.' +
      '\n`npm test all` runs them, too.',
  );
// The last line tells everything at a glance.
console.log(`\n${inNode.length + inChromium.length - failed.length} passed, ${failed.length} failed`);
if (failed.length) console.error(`Failed: ${failed.join(', ')}`);
process.exit(failed.length ? 1 : 0);
