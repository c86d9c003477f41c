// Measures what players feel, each number beside its bar: npm run bench
// `-- start` takes one part (work, sprites, next, moments, rest, phone, memory, start), `-- next 52 lineHome` only these games.
import { GameLevelConfigJson } from '../src/core/catalogue/GameLevelConfig.json';
import type { Measure } from './bench/measure';
import { memory } from './bench/memory';
import { moments } from './bench/moments';
import { phone } from './bench/phone';
import { atRest, nextLevels } from './bench/rounds';
import { serveBuilt } from './bench/site';
import { sprites } from './bench/sprites';
import { start } from './bench/start';
import { work } from './bench/work';
import { openBrowser } from './browser';
import { byNumber } from './gameTable';
import { serve } from './server';

const parts = ['work', 'sprites', 'next', 'moments', 'rest', 'phone', 'memory', 'start'] as const;
type Part = (typeof parts)[number];

const words = process.argv.slice(2).map(byNumber);
const isGame = (word: string) => GameLevelConfigJson.some(({ gameType }) => `${gameType}` === word);
/**
 * Words that aren't the number of a game must name a part; anything else ends the run before a
 * browser is opened.
 */
const asked = words.filter((word) => !isGame(word));
const kinds = words.filter(isGame).map(Number);
const unknown = asked.filter((word) => !parts.some((part) => part === word));
if (unknown.length) {
  console.error(`${unknown.join(', ')}: there are the parts ${parts.join(', ')}`);
  process.exit(1);
}
/**
 * Counts missed bars and failed parts alike, and decides the exit code.
 */
let missed = 0;

async function measure(name: Part, take: () => Promise<Measure[]>): Promise<void> {
  // Naming no part means all of them. Game numbers alone don't narrow the parts, they just limit
  // `next`.
  if (asked.length && !asked.includes(name)) return;
  // A part that throws counts as one miss and yields no measures, so the parts after it still run.
  const measures = await take().catch((error) => {
    missed++;
    console.log(`FAILED ${name}: ${error instanceof Error ? error.message : error}`);
    return [];
  });
  for (const { what, value, bar, unit } of measures) {
    const holds = value <= bar;
    if (!holds) missed++;
    // Rounding to three digits is for reading alone; the bar is held against the full value. So
    // 1.404 against 1.4 prints as 1.4 and is still MISSED.
    console.log(`${holds ? 'ok    ' : 'MISSED'} ${what}: ${Number(value.toPrecision(3))} ${unit} (at most ${bar})`);
  }
}

async function inBrowser(): Promise<void> {
  const browser = await openBrowser();
  const server = await serve();
  try {
    await measure('sprites', () => sprites(browser, server.url));
    await measure('next', () => nextLevels(browser, server.url, kinds));
    await measure('moments', () => moments(browser, server.url));
    await measure('rest', () => atRest(browser, server.url));
    await measure('phone', () => phone(browser, server.url));
    await measure('memory', () => memory(browser, server.url));
    await measure('start', async () => {
      // Built in here, not beside the other server, so that a run without `start` doesn't wait for
      // a build.
      const site = await serveBuilt(process.cwd());
      try {
        return await start(browser, site);
      } finally {
        site.close();
      }
    });
  } finally {
    // Reached even if a step above throws, so neither browser nor server outlives the run.
    await browser.close();
    await server.close();
  }
}

// Done before the browser starts, so that the two don't compete for the processor.
await measure('work', work);
await inBrowser();
process.exit(missed ? 1 : 0);
