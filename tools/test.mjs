// Everything that must hold before a change lands: types, lint, tests (in Node.js and in Chromium), every game of the
// built site, every level won by its solution, some of every game also by a hand as people have it, and a short run of
// random fingers over the menus and every game.
import { ensureChromium } from './chromium.mjs';
import { ensurePackages, run } from './packages.mjs';

ensurePackages();
await ensureChromium();

// Draws on all cores for minutes, so it runs alone: beside it the other browser tests would starve.
const builtSite = 'tests/browser/built.test.ts';
const steps = [
  ['types', 'tsc', ['-p', '.']],
  ['lint', 'biome', ['check', '--error-on-warnings', '.']],
  ['tests', 'vitest', ['run', '--exclude', builtSite]],
  ['site', 'vitest', ['run', builtSite]],
  ['levels', process.execPath, ['tools/run.mjs', 'prove']],
  ['hand', process.execPath, ['tools/run.mjs', 'prove', '--hand']],
  ['fingers', process.execPath, ['tools/run.mjs', 'fumble', 'brief']],
];
const failed = [];
for (const [name, program, args] of steps) {
  const begun = Date.now();
  console.log(`\n── ${name}`);
  if (run(program, args) !== 0) failed.push(name);
  console.log(
    `── ${name}: ${failed.includes(name) ? 'failed' : 'passed'} after ${Math.round((Date.now() - begun) / 1000)} s`,
  );
}
// The last line tells everything at a glance.
console.log(`\n${steps.length - failed.length} passed, ${failed.length} failed`);
if (failed.length) console.error(`Failed: ${failed.join(', ')}`);
process.exit(failed.length ? 1 : 0);
