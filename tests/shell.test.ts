import { spawn, spawnSync } from 'node:child_process';
import { on, once } from 'node:events';
import { cpSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { serve } from '../tools/server';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'shell-'));
});
afterEach(() => {
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true, force: true });
});
/**
 * The mode makes files executable, which `bin/npm` needs in order to be found and run.
 */
const write = (file: string, text: string) => writeFileSync(join(folder, file), text, { mode: 0o755 });

/**
 * Notes what it is asked and installs one package. The first time it takes for ever, and tidies up when it is broken off: in
 * short steps, since a shell heeds a signal only between two commands.
 */
const npm = `#!/bin/sh
echo "$NODE_ENV $*" >> asked
mkdir -p node_modules/thing
echo '{ "version": "1.0.0" }' > node_modules/thing/package.json
trap 'sleep 0.5; echo tidy >> asked; exit 130' INT
test -f again || { touch again; echo half; while sleep 0.1; do :; done; }
touch node_modules/.package-lock.json
`;

// The broken-off run leaves the package in place but not `node_modules/.package-lock.json`, so the
// package alone must not pass for a finished install.
test.skipIf(process.platform === 'win32')('an install that was broken off begins anew, with all packages', async () => {
  cpSync('tools/packages.mjs', join(folder, 'tools/packages.mjs'));
  write('package.json', '{ "engines": { "node": ">=20.0" }, "dependencies": { "thing": "1" } }');
  const packages = {
    'node_modules/thing': { version: '1.0.0' },
    'node_modules/rolldown': { optionalDependencies: { thing: '1' } },
  };
  write('package-lock.json', JSON.stringify({ packages }));
  mkdirSync(join(folder, 'bin'));
  write('bin/npm', npm);
  const env = {
    ...process.env,
    NODE_ENV: 'production',
    PATH: `${join(folder, 'bin')}${delimiter}${process.env.PATH}`,
  };
  const start = ['-e', "import('./tools/packages.mjs').then(({ ensurePackages }) => ensurePackages())"];

  // In a group of its own, which hears Ctrl+C as a whole.
  const first = spawn(process.execPath, start, { cwd: folder, env, detached: true });
  // Listens before the signal is sent, so that the exit can't be missed.
  const ended = once(first, 'exit');
  // "half" is printed after the trap is set, so from here on the signal finds it ready.
  for await (const [words] of on(first.stdout, 'data')) if (`${words}`.includes('half')) break;
  // A negative number reaches the whole process group, and so `npm` as well as its parent.
  process.kill(-first.pid!, 'SIGINT');
  await ended;
  for (let i = 0; i < 2; i++) expect(spawnSync(process.execPath, start, { cwd: folder, env }).status).toBe(0);

  const asked = readFileSync(join(folder, 'asked'), 'utf8').trimEnd().split('\n');
  const install = expect.stringMatching(/^ ci .*--include=dev --include=optional/);
  // Three starts, but two installs: the last start finds everything there. The space that opens
  // each install line means that `NODE_ENV` was empty for `npm`, although "production" was handed
  // in.
  expect(asked).toEqual([install, 'tidy', install]);
});

test("a site is built for players, also in a developer's shell", () => {
  write('index.html', "<script type='module'>document.title = import.meta.env.DEV ? 'developer' : 'player';</script>");
  // The build has to set aside this value: `import.meta.env.DEV` is settled while building, and
  // the script must keep the player's word.
  const env = { ...process.env, NODE_ENV: 'development' };
  const build = ['tools/with-packages.mjs', 'vite', 'build', folder, '--logLevel', 'error'];
  expect(spawnSync(process.execPath, build, { env, stdio: 'inherit' }).status).toBe(0);
  const [name] = readdirSync(join(folder, 'dist/assets'));
  expect(readFileSync(join(folder, 'dist/assets', name), 'utf8')).toMatch(/player/);
});

test('the tests in the browser are served from here, also where the host names a site of its own', async () => {
  vi.stubEnv('URL', 'https://nowhere.example');
  vi.stubEnv('GAME_URL', '');
  write('vite.config.ts', 'export default {};');
  const { url, close } = await serve(folder);
  // Closed before the check, so that a failure leaves no server running.
  await close();
  expect(new URL(url).hostname).toBe('localhost');
});
