import type { Browser } from 'playwright-core';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { heapOf, mostGrown, sizeOf } from './heap';
import type { Measure } from './measure';
import { openRounds } from './rounds';

declare const games: readonly (readonly [kind: GameTypeDef, levels: number])[];
declare const visit: (kind: GameTypeDef) => Promise<void>;

const bar = 10;
/** Rounds in which pictures and tables are made that stay for good, and those that are measured. */
const [first, measured] = [2, 10];
/** Seconds that one game and the whole may take, on however slow a machine. */
const [gameLimit, limit] = [90, 600];

/** What stays in the memory after going through many games again and again. */
export async function memory(browser: Browser, url: string): Promise<Measure[]> {
  const begun = performance.now();
  const page = await openRounds(browser, url, 0.2);
  const session = await page.context().newCDPSession(page);
  const all = (await page.evaluate(() => games)).map(([kind]) => kind);
  const kinds = Array.from({ length: 50 }, (_, i) => all[Math.floor((i * all.length) / 50)]);
  const heapAfter = async (rounds: number) => {
    for (let round = 0; round < rounds; round++)
      for (const kind of kinds) {
        if (performance.now() - begun > 1000 * limit)
          throw new Error(
            `no result within ${limit} s: ${GameTypeDef[kind]} was next in round ${round + 1} of ${rounds}`,
          );
        await within(
          gameLimit,
          GameTypeDef[kind],
          page.evaluate((one) => visit(one), kind),
        );
      }
    return heapOf(session);
  };
  const before = await heapAfter(first);
  const after = await heapAfter(measured);
  await page.close();
  const value = 100 * (sizeOf(after) / sizeOf(before) - 1);
  const what = `growth of memory in ${measured} rounds through ${new Set(kinds).size} games`;
  return [{ what: value > bar ? `${what} (${mostGrown(before, after)})` : what, value, bar, unit: '%' }];
}

/** A game in an endless loop would never answer. */
async function within(seconds: number, name: string, work: Promise<void>): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error(`${name} hangs: no answer for ${seconds} s`)), 1000 * seconds);
  });
  await Promise.race([work, late]).finally(() => clearTimeout(timer));
}
