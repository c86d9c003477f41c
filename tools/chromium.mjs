// Makes sure that there is a browser for the tests: one that is installed, else Debian's package, else Playwright's download.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { findChromium } from './findChromium.mjs';
import { run } from './packages.mjs';

const succeeds = (program, args) => spawnSync(program, args, { stdio: 'inherit' }).status === 0;

/** Answers whether there is one now. */
export async function ensureChromium() {
  const { chromium } = await import('playwright-core');
  const isThere = () => findChromium(chromium.executablePath()) !== undefined;
  if (isThere()) return true;
  console.log('Installing Chromium for the browser checks …');
  const isRoot = process.getuid?.() === 0;
  if (isRoot && existsSync('/usr/bin/apt-get'))
    if (succeeds('apt-get', ['update', '-q']) && succeeds('apt-get', ['install', '-qy', 'chromium'])) return true;
  return run('playwright-core', ['install', 'chromium']) === 0 && isThere();
}
