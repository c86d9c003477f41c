// Runs a program of an installed package after installing what is missing: node tools/with-packages.mjs vite build
import { ensurePackages, run } from './packages.mjs';

ensurePackages();
const [program, ...args] = process.argv.slice(2);
process.exit(run(program, args));
