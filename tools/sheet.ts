// One picture of levels from all over a game's list, as a phone shows them at rest; prints the list's ideas and the
// length of its solutions.
//   npm run sheet -- 52 [out.png]          twelve levels; of games in stages nine, each with both stages
//   npm run sheet -- 52:1,7,20-23          these levels; three or fewer come twice as sharp
//   npm run sheet -- lineHome:7            a game's folder names it, too, by its name or path
//   … --marks                              with the solutions drawn on
//   … --tip                                with the tip window open
//   … --play                               a row of pictures for each level, from its first moves to the win
//   … --moves '[{"tap":[0,90]}]'           the same with other moves, for a loss; --wait limits the time after them
//   … --wait 3 --size 375x667              so many seconds after the start, on another screen
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { numbersOf } from '../src/core/catalogue/levelRecords';
import { openBrowser } from './browser';
import { byNumber } from './gameTable';
import { serveLevels } from './sheet/site';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    tip: { type: 'boolean' },
    marks: { type: 'boolean' },
    play: { type: 'boolean' },
    moves: { type: 'string' },
    wait: { type: 'string' },
    size: { type: 'string' },
  },
});
const [, kind, levels] = /^(\d+)(?::([\d,-]+))?$/.exec(byNumber(positionals[0] ?? '')) ?? [];
if (!kind) {
  console.error(
    'npm run sheet -- <game>[:1,7,20-23] [out.png] [--marks] [--tip] [--play] [--moves json] [--wait seconds] [--size 390x844]',
  );
  process.exit(1);
}
const file = positionals[1] ?? join('.cache', 'sheets', `${kind}.png`);
const query = new URLSearchParams({ type: kind, ...(levels ? { levels } : { spread: '' }) });
if (levels && numbersOf(levels).length <= 3 && !values.play && !values.moves) query.set('ratio', '2');
if (!values.marks) query.set('plain', '');
for (const name of ['tip', 'play'] as const) if (values[name]) query.set(name, '');
for (const name of ['moves', 'wait', 'size'] as const) if (values[name]) query.set(name, values[name]);

const opening = openBrowser();
try {
  const [address, page] = await Promise.all([serveLevels(Number(kind)), opening.then((browser) => browser.newPage())]);
  const broken = new Promise<never>((_, reject) => page.on('pageerror', reject));
  const shown = page
    .goto(`${address}?${query}`, { waitUntil: 'commit' })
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
