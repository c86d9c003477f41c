import type { Browser, Page } from 'playwright-core';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import type { Measure } from './measure';
import { longestFrames, type Slow } from './trace';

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

declare const rest: (kind: GameTypeDef) => Promise<number>;

const { ClassSort, IncisionWell, EndgameMaster, BurrowSwitch, CirclePuzzle } = GameTypeDef;
/** Games in which only figures move while nobody plays. */
const quiet = [ClassSort, IncisionWell, EndgameMaster, BurrowSwitch, CirclePuzzle];

/** How often a level is drawn that nobody touches. */
export async function atRest(browser: Browser, url: string): Promise<Measure[]> {
  const page = await openRounds(browser, url, 0.2);
  const most = { kind: quiet[0], pictures: 0 };
  for (const kind of quiet) {
    const pictures = await page.evaluate((one) => rest(one), kind);
    if (pictures > most.pictures) Object.assign(most, { kind, pictures });
  }
  await page.close();
  const what = `pictures a second of a quiet level, most in ${GameTypeDef[most.kind]}`;
  return [{ what, value: most.pictures, bar: 30, unit: 'pictures' }];
}

const bar = 100;

/** Of each game, or of those asked for, how long a frame takes while the second and the last level come. */
export async function nextLevels(browser: Browser, url: string, asked: readonly number[]): Promise<Measure[]> {
  const page = await openRounds(browser, url, 1.04);
  const found: Slow[] = [];
  for (const [kind, count] of await page.evaluate(() => games)) {
    if (count < 2 || (asked.length && !asked.includes(kind))) continue;
    const go = () => page.evaluate(([game, levels]) => changes(game, levels), [kind, [1, 2, count]] as const);
    found.push(...(await longestFrames(browser, page, go)));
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
