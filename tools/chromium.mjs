// Makes sure that there is a browser for the tests: the one in CHROME_PATH or on PATH, else Debian's package, else Playwright's download.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fail, run } from './packages.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .filter(Boolean)
    .some((folder) => names.some((name) => existsSync(join(folder, name))));

const succeeds = (program, args) => spawnSync(program, args, { stdio: 'inherit' }).status === 0;

export async function ensureChromium() {
  const named = process.env.CHROME_PATH;
  if (named && !existsSync(named)) fail(`CHROME_PATH names a file that doesn't exist: ${named}`);
  if (named || onPath()) return;
  const { chromium } = await import('playwright-core');
  if (existsSync(chromium.executablePath())) return;
  console.log('Installing Chromium for the browser checks …');
  const isRoot = process.getuid?.() === 0;
  if (isRoot && existsSync('/usr/bin/apt-get'))
    if (succeeds('apt-get', ['update', '-q']) && succeeds('apt-get', ['install', '-qy', 'chromium'])) return;
  if (run('playwright-core', ['install', 'chromium']) === 0) return;
  fail('No Chromium could be installed. Install one yourself and name it by CHROME_PATH.');
}
