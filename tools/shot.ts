// Takes a picture of the running game:
//   npm run shot -- "?type=52&level=3" out.png --wait 2 --tap 375,1200 --drag 100,500:600,500 --size 390x844 --ratio 2
// Pages of tools/pages come too: "tools/pages/classic.html?game=WuGui", "tools/pages/windows.html?ui=GameWinUI".
// Taps and drags are in CSS pixels from the upper left corner, happen in their order, and each is followed by the wait; the first wait begins when the level plays.
import type { Page } from 'playwright-core';
import { openBrowser } from './browser';
import { serve } from './server';
import { readOrder } from './shot/order';

/** Asks again and again: `waitForFunction()` would take the promise of an answer for a yes. */
async function comesToShow(page: Page): Promise<boolean> {
  // Pages for single windows and scenes say themselves when they are ready.
  const isShown = () =>
    page.evaluate(async (module) => 'ready' in globalThis || (await import(module)).isShown(), '/tools/shown.ts');
  for (const end = Date.now() + 60000; Date.now() < end; await page.waitForTimeout(100))
    // The page may load anew while it is asked.
    if (await isShown().catch(() => false)) return true;
  return false;
}

/** A tap is one point, a drag a way through several. */
async function act({ mouse }: Page, [x, y, ...way]: number[]): Promise<void> {
  await mouse.move(x, y);
  await mouse.down();
  for (let i = 0; i < way.length; i += 2) await mouse.move(way[i], way[i + 1], { steps: 20 });
  // A touch that begins and ends within one frame is over before anything can show it.
  await new Promise((resolve) => setTimeout(resolve, 80));
  await mouse.up();
}

const { query, file, wait, size, ratio, acts } = readOrder(process.argv.slice(2));
const server = await serve();
const browser = await openBrowser();
const errors: string[] = [];
try {
  const page = await browser.newPage({ viewport: { width: size[0], height: size[1] }, deviceScaleFactor: ratio });
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
    else if (process.env.VERBOSE) console.log(message.text());
  });
  await page.goto(server.url + query);
  await page.waitForSelector('canvas', { timeout: 20000 }).catch(() => errors.push('The page shows no canvas.'));
  if (!(await comesToShow(page))) errors.push('Neither a level nor the start panel came.');
  await page.waitForTimeout(wait * 1000);
  for (const numbers of acts) {
    await act(page, numbers);
    await page.waitForTimeout(wait * 1000);
  }
  await page.screenshot({ path: file });
} finally {
  await browser.close();
  await server.close();
}
for (const error of errors) console.error(error);
console.log(`${file}${errors.length ? `, ${errors.length} errors` : ''}`);
process.exit(errors.length ? 1 : 0);
