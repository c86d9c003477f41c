import type { Browser } from 'playwright-core';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import type { Measure } from './measure';

declare const held: (kind: number, level: number) => Promise<number>;
declare const menus: readonly string[];
declare const menu: (name: string) => Promise<{ pictures: number; paint: number }>;

/** Three pixels for each of 390 across, in the 750 units of the stage. */
const sharp = (3 * 390) / 750;

/** What weighs on a cheap phone: the pictures that a level holds, and menus that are drawn though nothing moves. */
export async function phone(browser: Browser, url: string): Promise<Measure[]> {
  const open = async (scale: number) => {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    page.on('pageerror', (error) => console.error(error));
    await page.goto(`${url}tools/pages/phone.html?scale=${scale}`);
    await page.waitForFunction(() => document.title === 'ready', undefined, { timeout: 120000 });
    return page;
  };
  const level = await open(sharp);
  const value = await level.evaluate((kind) => held(kind, 3), GameTypeDef.LineHome);
  await level.close();
  const found: Measure[] = [{ what: 'pictures of a level on a sharp phone', value, bar: 35, unit: 'MB' }];
  const page = await open(0.2);
  for (const name of await page.evaluate(() => menus)) {
    const { pictures, paint } = await page.evaluate((one) => menu(one), name);
    found.push({ what: `pictures a second of a menu at rest, ${name}`, value: pictures, bar: 0, unit: 'pictures' });
    found.push({ what: `paint of a picture while it scrolls, ${name}`, value: paint, bar: 3, unit: 'screens' });
  }
  await page.close();
  return found;
}
