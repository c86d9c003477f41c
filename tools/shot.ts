// Takes a picture of the running game:
//   npm run shot -- "?type=52&level=3" out.png --wait 2 --tap 375,1200 --drag 100,500:600,500 --size 390x844 --ratio 2
// Pages of tools/pages come too: "tools/pages/classic.html?game=WuGui", "tools/pages/windows.html?ui=GameWinUI".
// Taps and drags are in CSS pixels from the upper left corner, happen in their order, and each is followed by the wait; the first wait begins when the level plays.
import type { Page } from 'playwright-core';
import { openBrowser } from './browser';
import { serve } from './server';

const usage = 'npm run shot -- "?query" out.png [--wait s] [--tap x,y] [--drag x,y:x,y] [--size 390x844] [--ratio 2]';

interface Order {
  query: string;
  file: string;
  wait: number;
  size: [number, number];
  ratio: number;
  acts: number[][];
}

function read(args: readonly string[]): Order {
  const order: Order = { query: '', file: 'shot.png', wait: 1, size: [390, 844], ratio: 2, acts: [] };
  for (let i = 0; i < args.length; i++) {
    const word = args[i];
    if (!word.startsWith('--')) {
      if (word.endsWith('.png')) order.file = word;
      else order.query = word;
      continue;
    }
    const numbers = (args[++i] ?? '').split(/[,:x]/).map(Number);
    if (numbers.some(Number.isNaN)) throw new Error(`${word} needs numbers. Use: ${usage}`);
    if (word === '--wait') order.wait = numbers[0];
    else if (word === '--ratio') order.ratio = numbers[0];
    else if (word === '--size' && numbers.length === 2) order.size = [numbers[0], numbers[1]];
    else if ((word === '--tap' && numbers.length === 2) || (word === '--drag' && numbers.length >= 4))
      order.acts.push(numbers);
    else throw new Error(`What is ${word}? Use: ${usage}`);
  }
  return order;
}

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

const { query, file, wait, size, ratio, acts } = read(process.argv.slice(2));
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
