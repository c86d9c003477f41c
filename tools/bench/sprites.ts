/*
 * Opens two variants of one page in fresh tabs, reads two times from the title of each, and
 * reports ratios of their means. A ratio depends less on the speed of the machine than
 * milliseconds would.
 */
import type { Browser } from 'playwright-core';
import { type Measure, mean } from './measure';

/** 2,000 moving sprites through the engine's nodes, against the same scene in bare PixiJS, in turns. */
export async function sprites(browser: Browser, url: string): Promise<Measure[]> {
  const scripts: Record<string, number[]> = { '': [], '?bare': [] };
  const frames: Record<string, number[]> = { '': [], '?bare': [] };
  // Taking turns spreads a slow spell of the machine over both variants.
  for (let round = 0; round < 3; round++)
    for (const query of Object.keys(scripts)) {
      const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
      await page.goto(`${url}tools/pages/sprites.html${query}`);
      // The title has to begin with a number above zero; a title of words gives NaN and keeps
      // waiting.
      await page.waitForFunction(() => Number(document.title.split(' ')[0]) > 0, undefined, { timeout: 120000 });
      const [script, frame] = (await page.title()).split(' ').map(Number);
      scripts[query].push(script);
      frames[query].push(frame);
      await page.close();
    }
  // Means of 6 ms and 5 ms give 1.2, that is, a fifth more time than bare PixiJS.
  const ratio = (times: typeof scripts) => mean(times['']) / mean(times['?bare']);
  return [
    { what: '2,000 moving sprites: script time against bare PixiJS', value: ratio(scripts), bar: 1.4, unit: 'times' },
    { what: '2,000 moving sprites: whole frame against bare PixiJS', value: ratio(frames), bar: 1.15, unit: 'times' },
  ];
}
