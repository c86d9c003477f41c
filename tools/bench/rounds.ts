import type { Browser } from 'playwright-core';
import { GameTypeDef } from '../../src/flow/catalogue/GameTypeDef';
import type { Measure } from './measure';

declare const rounds: (count: number) => Promise<number>;

const kind = GameTypeDef.LineHome;

/** Round ten levels of one game: how long a change takes, and what stays in the memory. */
export async function levelRounds(browser: Browser, url: string): Promise<Measure[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const session = await page.context().newCDPSession(page);
  const memoryAfter = async (count: number) => {
    const change = await page.evaluate((times) => rounds(times), count);
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    return { change, usedSize };
  };
  page.on('pageerror', (error) => console.error(error));
  await page.goto(`${url}tools/pages/rounds.html?type=${kind}`);
  await page.waitForFunction(() => document.title === 'ready', undefined, { timeout: 120000 });
  const before = await memoryAfter(5);
  const after = await memoryAfter(200);
  await page.close();
  return [
    { what: 'change to the next level of the same game', value: after.change, bar: 100, unit: 'ms' },
    {
      what: 'growth of memory in 200 rounds through ten levels',
      value: 100 * (after.usedSize / before.usedSize - 1),
      bar: 10,
      unit: '%',
    },
  ];
}
