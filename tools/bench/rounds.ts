import type { Browser, Page } from 'playwright-core';
import { GameTypeDef } from '../../src/flow/catalogue/GameTypeDef';
import type { Measure } from './measure';

declare const games: readonly (readonly [kind: GameTypeDef, levels: number])[];
declare const changes: (kind: GameTypeDef, levels: readonly number[]) => Promise<void>;

/** A page that goes from level to level, with pictures painted as large as on a screen of this many pixels a unit. */
export async function openRounds(browser: Browser, url: string, scale: number): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${url}tools/pages/rounds.html?scale=${scale}`);
  await page.waitForFunction(() => document.title === 'ready', undefined, { timeout: 120000 });
  return page;
}

interface Slow {
  name: string;
  time: number;
}

/** The longest frame of each change in a trace, in milliseconds that the page's thread has worked. */
function longestFrames(trace: Buffer): Slow[] {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: { name: string; ts: number; tts: number }[] };
  const slow: Slow[] = [];
  let begun = 0;
  for (const { name, tts } of traceEvents.sort((a, b) => a.ts - b.ts)) {
    if (name.startsWith('change ')) slow.push({ name: name.slice('change '.length), time: 0 });
    else if (name === 'frame') begun = tts;
    else if (name === 'frame done' && slow.length)
      slow.at(-1)!.time = Math.max(slow.at(-1)!.time, (tts - begun) / 1000);
  }
  return slow;
}

const bar = 100;

/** Of each game, or of those asked for, how long a frame takes while the second and the last level come. */
export async function nextLevels(browser: Browser, url: string, asked: readonly number[]): Promise<Measure[]> {
  const page = await openRounds(browser, url, 1.04);
  const found: Slow[] = [];
  for (const [kind, count] of await page.evaluate(() => games)) {
    if (count < 2 || (asked.length && !asked.includes(kind))) continue;
    await browser.startTracing(page, { categories: ['blink.user_timing'] });
    try {
      await page.evaluate(([game, levels]) => changes(game, levels), [kind, [1, 2, count]] as const);
    } finally {
      found.push(...longestFrames(await browser.stopTracing()));
    }
  }
  await page.close();
  found.sort((a, b) => b.time - a.time);
  // The slowest is told in any case, with all others that take too long.
  return found
    .filter(({ time }, i) => !i || time > bar)
    .map(({ name, time }) => {
      const [kind, level] = name.split(':').map(Number);
      return { what: `longest frame while ${GameTypeDef[kind]} ${level} comes`, value: time, bar, unit: 'ms' };
    });
}
