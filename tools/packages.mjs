// Finds what this project needs installed, and installs it where it is missing. Plain JavaScript: it runs before any package is there.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

// Not by `import.meta.dirname`: a Node.js that is too old for it shall still hear so.
export const root = resolve(dirname(fileURLToPath(import.meta.url)), '..');

// Whatever the shell says there, each program chooses for itself: a built site is for players, a started game for developers.
// npm says it, too, where its settings leave packages out.
delete process.env.NODE_ENV;

/**
 * npm's own settings may leave out what builds the game, and the reason of a failure. Through a shell: on Windows npm is a
 * script of its own, which starts by no other way.
 */
const install = 'npm ci --include=dev --include=optional --loglevel=warn --no-audit --no-fund';

const json = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** The `node_modules` that holds a package: here or in the nearest folder above, as Node.js looks for it. */
function folderWith(name, from = root) {
  const folder = join(from, 'node_modules');
  if (existsSync(join(folder, name))) return folder;
  const above = dirname(from);
  return above === from ? undefined : folderWith(name, above);
}

function missingPackages() {
  const { dependencies, devDependencies } = json(join(root, 'package.json'));
  const locked = json(join(root, 'package-lock.json')).packages;
  const missing = Object.keys({ ...dependencies, ...devDependencies }).filter((name) => {
    const folder = folderWith(name);
    // npm writes its list last: without it, an install was broken off, and any package may lack files.
    if (!folder || !existsSync(join(folder, '.package-lock.json'))) return true;
    const about = join(folder, name, 'package.json');
    return !existsSync(about) || json(about).version !== locked[`node_modules/${name}`]?.version;
  });
  // The bundler's native part, one package for each system: npm leaves it out where Node.js is too old for it, and it is still
  // missing after an update.
  const nativeParts = Object.keys(locked['node_modules/rolldown'].optionalDependencies);
  return nativeParts.some((name) => folderWith(name)) ? missing : [...missing, 'rolldown'];
}

/** Whether this Node.js is in the range of `engines`, such as "^20.19.0 || >=24.0.0". */
function isSupported(range) {
  const [major, minor] = process.versions.node.split('.').map(Number);
  return range.split('||').some((part) => {
    const [, sign, first, least] = part.match(/(\^|>=)(\d+)\.(\d+)/);
    return major === Number(first) ? minor >= Number(least) : sign === '>=' && major > Number(first);
  });
}

export function ensurePackages() {
  const { node } = json(join(root, 'package.json')).engines;
  if (!isSupported(node)) fail(`Node.js ${node} is needed; this is ${process.version}.`);
  const missing = missingPackages();
  if (!missing.length) return;
  console.log(`Installing packages (${missing.length} missing or outdated) …`);
  // After Ctrl+C npm tidies up for some seconds, and would take away what the next command installs: this one ends after it.
  const wait = () => {};
  process.on('SIGINT', wait);
  const { status } = spawnSync(install, { cwd: root, stdio: 'inherit', shell: true });
  process.off('SIGINT', wait);
  if (status !== 0) fail('The packages could not be installed; the lines above say why.');
}

/** The packages whose programs are called differently. */
const packageOf = { tsc: 'typescript', biome: '@biomejs/biome' };

/** Runs a program of an installed package; answers its exit code. What lies in `.bin` can't be started so on Windows. */
export function run(program, args) {
  const name = packageOf[program] ?? program;
  const folder = join(folderWith(name), name);
  const { bin } = json(join(folder, 'package.json'));
  const script = join(folder, typeof bin === 'string' ? bin : bin[program]);
  return runNode([script, ...args]);
}

/** The same with a program for Node.js. */
export function runNode(args) {
  return spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit' }).status ?? 1;
}

export function fail(message) {
  console.error(message);
  process.exit(1);
}
