// One picture of levels from all over a game's list, as a phone shows them at rest; prints the list's ideas and the
// length of its solutions.
//   npm run sheet -- 52 [out.png]          twelve levels; of games in stages nine, each with both stages
//   npm run sheet -- 52:1,7,20-23          these levels; three or fewer come twice as sharp
//   … --marks   with the solutions drawn on   … --wait 3   seconds after the start   … --size 375x667
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { build, preview } from 'vite';
import { numbersOf } from '../src/flow/levelRecords';
import { openBrowser } from './browser';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { marks: { type: 'boolean' }, wait: { type: 'string' }, size: { type: 'string' } },
});
const [, kind, levels] = /^(\d+)(?::([\d,-]+))?$/.exec(positionals[0] ?? '') ?? [];
if (!kind) {
  console.error('npm run sheet -- <kind>[:1,7,20-23] [out.png] [--marks] [--wait seconds] [--size 390x844]');
  process.exit(1);
}
const file = positionals[1] ?? join('.cache', 'sheets', `${kind}.png`);
const query = new URLSearchParams({ type: kind, ...(levels ? { levels } : { spread: '' }) });
if (levels && numbersOf(levels).length <= 3) query.set('ratio', '2');
if (!values.marks) query.set('plain', '');
for (const name of ['wait', 'size'] as const) if (values[name]) query.set(name, values[name]);

const address = 'tools/pages/levels.html';

/** Built, the page is there in a fraction of the time that its thousand single modules would take. */
async function servePage() {
  // Beside this program, whose folder goes when it ends.
  const outDir = join(import.meta.dirname, 'site');
  await build({ logLevel: 'error', build: { outDir, minify: false, rollupOptions: { input: address } } });
  return preview({ logLevel: 'error', build: { outDir }, preview: { port: 0 } });
}

const opening = openBrowser();
try {
  const [server, page] = await Promise.all([servePage(), opening.then((browser) => browser.newPage())]);
  const broken = new Promise<never>((_, reject) => page.on('pageerror', reject));
  const shown = page
    .goto(`${server.resolvedUrls!.local[0]}${address}?${query}`, { waitUntil: 'commit' })
    .then(() => page.waitForFunction('globalThis.result', undefined, { timeout: 180000, polling: 100 }));
  const { lines, faults } = (await (await Promise.race([shown, broken])).jsonValue()) as Record<string, string[]>;
  for (const line of lines) console.log(line);
  for (const fault of faults) console.error(fault);
  if (lines.length) {
    const picture = await page.evaluate(() => document.querySelector('canvas')!.toDataURL());
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, Buffer.from(picture.split(',')[1], 'base64'));
    console.log(file);
  }
  process.exitCode = faults.length ? 1 : 0;
} finally {
  await (await opening).close();
}
process.exit();
