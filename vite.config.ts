import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import icons from 'unplugin-icons/vite';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { renewFiles } from './src/start/renewFiles.ts';
import { startChunks } from './tools/chunks.ts';
import { font } from './tools/font.ts';
import { ownIcons } from './tools/ownIcons.ts';
import { slimIcons } from './tools/slimIcons.ts';
import { storeSettings } from './tools/storeSettings.ts';

/** The folder that holds the installed packages: a work tree inside the project uses the project's own. */
function packagesFolder(from = import.meta.dirname): string {
  return existsSync(resolve(from, 'node_modules/vite')) ? resolve(from, 'node_modules') : packagesFolder(dirname(from));
}

/** For the script in `index.html`. */
const renewal: Plugin = {
  name: 'renewal',
  transformIndexHtml: () => [{ tag: 'script', children: `${renewFiles}`, injectTo: 'head' }],
};

/**
 * Milliseconds. Only there to end a test that hangs: all wait for states, which a busy or slow machine may take many times
 * as long to reach.
 */
const limit = 15 * 60000;

export default defineConfig({
  // Relative addresses: the built site works from any folder of any web server.
  base: './',
  // Where a server keeps the packages that it has prepared. Those that tests start have another folder than a running game,
  // or they would take the packages away from it.
  cacheDir: `node_modules/.vite/${process.env.VITEST ? 'test' : (process.env.NODE_ENV ?? 'development')}`,
  plugins: [storeSettings(), ownIcons(), icons({ compiler: 'raw' }), slimIcons(), font(), startChunks(), renewal],
  server: {
    fs: { allow: [import.meta.dirname, packagesFolder()] },
    // Other work trees, never the one in which this runs.
    watch: { ignored: [resolve(import.meta.dirname, '.trees/**'), '**/.cache/**'] },
  },
  build: {
    // For Chromium 86 and iOS 15. Chromium 91 stands here because optional calls would be written out for 86, which only
    // misreads those whose spread list isn't the last argument. What they lack besides stands in `src/engine/olderBrowsers.ts`.
    target: ['chrome91', 'safari15'],
    // What came with 87, such as the short form of four sides, isn't written out in styles.
    cssTarget: ['chrome86', 'safari15'],
    chunkSizeWarningLimit: 1000,
    // Those of fonts and pictures lie beside it, in `public/licenses`.
    license: { fileName: 'licenses/packages.md' },
    // It tells of an `await` outside functions that only programs for Node.js keep; `tests/startDownload.test.ts` finds others.
    rolldownOptions: { checks: { toleratedTransform: false } },
  },
  test: {
    include: ['src/**/*.test.ts', 'tests/**/*.test.ts'],
    exclude: ['**/node_modules/**', '**/.trees/**', '**/dist/**'],
    setupFiles: ['tests/setup.ts'],
    // Quicker than processes; and by itself it would leave a core free, which is half of a small machine.
    pool: 'threads',
    maxWorkers: '100%',
    testTimeout: limit,
    hookTimeout: limit,
    // Less than the whole, or nobody would be told what was waited for.
    expect: { poll: { timeout: limit / 3 } },
    // What the games log is of interest only where a test fails.
    silent: 'passed-only',
  },
});
