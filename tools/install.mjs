// Installs the packages by npm, for one command at a time. Plain JavaScript: it runs before any package is there.
import { spawn, spawnSync } from 'node:child_process';
import { mkdirSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

// npm's own settings may leave out what builds the game, and the reason of a failure.
const command = 'npm ci --include=dev --include=optional --loglevel=warn --no-audit --no-fund';

/** Answers npm's exit code. Whoever ends this process ends npm, too. */
export async function install(root) {
  // npm's list of a whole install goes first, so that one which is broken off at any moment is known by its absence.
  rmSync(join(root, 'node_modules', '.package-lock.json'), { force: true });
  const isWindows = process.platform === 'win32';
  // Through a shell: on Windows npm is a script of its own, which starts by no other way. Elsewhere in a group of its own, to end
  // it as a whole and at once: after Ctrl+C it would tidy up for many seconds, and take away what the next command installs.
  const npm = spawn(command, { cwd: root, stdio: 'inherit', shell: true, detached: !isWindows });
  const end = () =>
    isWindows ? spawnSync('taskkill', ['/pid', `${npm.pid}`, '/t', '/f']) : process.kill(-npm.pid, 'SIGKILL');
  process.on('exit', end);
  const code = await new Promise((resolve) => npm.on('exit', resolve));
  process.off('exit', end);
  return code;
}

/** Waits until no other command installs: two at once would take away each other's files. Answers what lets the next one begin. */
export async function takeTurn(root) {
  // Its time moves on while a command installs, and stands still where that command was killed.
  const sign = join(root, '.cache', 'installing');
  mkdirSync(dirname(sign), { recursive: true });
  for (let waits = 0; !create(sign); waits++) {
    if (!waits) console.log('Another command is installing the packages; this one waits for it …');
    const before = timeOf(sign);
    await new Promise((resolve) => setTimeout(resolve, 3000));
    if (timeOf(sign) === before) rmSync(sign, { force: true });
  }
  const moving = setInterval(() => utimesSync(sign, new Date(), new Date()), 500);
  const remove = () => rmSync(sign, { force: true });
  const leave = () => process.exit(130);
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  process.on('exit', remove);
  for (const signal of signals) process.on(signal, leave);
  return () => {
    clearInterval(moving);
    remove();
    process.off('exit', remove);
    for (const signal of signals) process.off(signal, leave);
  };
}

const timeOf = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs;

/** Answers whether the file is new. */
function create(file) {
  try {
    writeFileSync(file, '', { flag: 'wx' });
    return true;
  } catch (error) {
    if (error.code === 'EEXIST') return false;
    throw error;
  }
}
