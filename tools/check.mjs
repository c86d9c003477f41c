// Types, lint and the tests of one folder: npm run check -- src/games/drawing/lineHome
import { ensurePackages, run } from './packages.mjs';

ensurePackages();
const folder = process.argv[2] ?? 'src';
const steps = [
  ['types', 'tsc', ['-p', '.']],
  ['lint', 'biome', ['check', folder]],
  ['tests', 'vitest', ['run', folder, '--passWithNoTests']],
];
const failed = steps.filter(([name, program, args]) => {
  console.log(`── ${name}`);
  return run(program, args) !== 0;
});
if (failed.length) console.error(`Failed: ${failed.map(([name]) => name).join(', ')}`);
process.exit(failed.length ? 1 : 0);
