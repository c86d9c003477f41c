import type { Browser } from 'playwright-core';
import type { Measure } from './measure';
import { longestFrames } from './trace';

declare const play: (kind: number, level: number) => Promise<void>;

/** Levels whose next stage brings the most pictures. */
const levels = [
  [0, 13],
  [121, 3],
  [147, 5],
] as const;
const bars = { 'next stage': 50, 'win window': 16, 'way home': 30 };
const runs = 3;

/** How long a frame takes between the moves: the least of some runs, in a page whose code has been compiled. */
export async function moments(browser: Browser, url: string): Promise<Measure[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${url}tools/pages/moments.html`);
  await page.waitForFunction(() => document.title === 'ready', undefined, { timeout: 120000 });
  const least = new Map<string, number>();
  // One after the other, so that each finds the pictures of another game in memory, not its own.
  for (let run = 0; run < runs; run++)
    for (const [kind, level] of levels) {
      const go = () => page.evaluate(([game, number]) => play(game, number), [kind, level] as const);
      for (const { name, time } of await longestFrames(browser, page, go))
        least.set(name, Math.min(time, least.get(name) ?? time));
    }
  await page.close();
  return [...least].map(([name, value]) => {
    const [, bar] = Object.entries(bars).find(([moment]) => name.startsWith(moment))!;
    return { what: `longest frame, ${name}`, value, bar, unit: 'ms' };
  });
}
