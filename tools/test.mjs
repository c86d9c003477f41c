// Everything that must hold before a change lands: types, lint, tests (in Node.js and in Chromium), every game of the
// built site, every level won by its solution, some of every game also by a hand as people have it, and a short run of
// random fingers over the menus and every game.
import { ensureChromium } from './chromium.mjs';
import { findChromium } from './findChromium.mjs';
import { ensurePackages, fail, run, runNode } from './packages.mjs';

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
const steps = [
  ['types', () => run('tsc', ['-p', '.'])],
  ['lint', () => run('biome', ['check', '--error-on-warnings', '.'])],
  ['tests', () => run('vitest', ['run', ...leaveOut(inBrowser)])],
  ['levels', () => game('prove')],
  ['hand', () => game('prove', '--hand')],
  ['fingers', () => game('fumble', 'brief')],
];
const browserSteps = [
  ['pages', () => run('vitest', ['run', 'tests/browser/', 'tests/view/', ...leaveOut([builtSite])])],
  ['site', () => run('vitest', ['run', builtSite])],
];
const failed = [];
function take([name, act]) {
  const begun = Date.now();
  console.log(`\n── ${name}`);
  if (act() !== 0) failed.push(name);
  console.log(
    `── ${name}: ${failed.includes(name) ? 'failed' : 'passed'} after ${Math.round((Date.now() - begun) / 1000)} s`,
  );
}
steps.forEach(take);
// Last, so that a machine without a browser tells all that it can.
if (await ensureChromium()) browserSteps.forEach(take);
else {
  failed.push(...browserSteps.map(([name]) => name));
  console.error('\nNo Chromium could be installed. Install Chromium, Chrome or Edge, or name it by CHROME_PATH.');
}
// The last line tells everything at a glance.
console.log(`\n${steps.length + browserSteps.length - failed.length} passed, ${failed.length} failed`);
if (failed.length) console.error(`Failed: ${failed.join(', ')}`);
process.exit(failed.length ? 1 : 0);
