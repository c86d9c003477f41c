// Finds what this project needs installed, and installs it where it is missing. Plain JavaScript: it runs before any package is there.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

export const root = resolve(import.meta.dirname, '..');

const json = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** Looks for a path under `node_modules` here and in every folder above, as Node.js does. */
export function installed(path, from = root) {
  const here = join(from, 'node_modules', path);
  if (existsSync(here)) return here;
  const above = dirname(from);
  return above === from ? undefined : installed(path, above);
}

function missingPackages() {
  const { dependencies, devDependencies } = json(join(root, 'package.json'));
  const locked = json(join(root, 'package-lock.json')).packages;
  return Object.keys({ ...dependencies, ...devDependencies }).filter((name) => {
    const found = installed(join(name, 'package.json'));
    return !found || json(found).version !== locked[`node_modules/${name}`]?.version;
  });
}

export function ensurePackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 12)) fail(`Node.js 20.12 or newer is needed; this is ${process.version}.`);
  const missing = missingPackages();
  if (!missing.length) return;
  console.log(`Installing packages (${missing.length} missing or outdated) …`);
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], { cwd: root, stdio: 'inherit' });
  if (status) fail('The packages could not be installed; the lines above say why.');
}

/** Runs a program of an installed package; answers its exit code. */
export function run(program, args) {
  const { status } = spawnSync(installed(join('.bin', program)) ?? program, args, { cwd: root, stdio: 'inherit' });
  return status ?? 1;
}

export function fail(message) {
  console.error(message);
  process.exit(1);
}
