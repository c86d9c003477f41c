// Compares the script time of 2,000 moving sprites with the same scene in bare PixiJS: node tools/run.mjs sprites
import { openBrowser } from './browser';
import { serve } from './server';

/**
 * The highest ratio that passes: with 2 ms for bare PixiJS, 2.8 ms is still fine and 2.9 ms fails.
 */
const most = 1.4;
const server = await serve();
const browser = await openBrowser();
const times: Record<string, number[]> = { '': [], '?bare': [] };
try {
  // Both scenes take turns, so that a slow spell of the machine is less likely to hit only one.
  for (let round = 0; round < 3; round++)
    for (const query of Object.keys(times)) {
      const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
      page.on('pageerror', (error) => console.error(error));
      await page.goto(`${server.url}tools/pages/sprites.html${query}`);
      // The page tells its result by its title, which is no positive number before.
      await page.waitForFunction(() => Number(document.title) > 0, undefined, { timeout: 120000 });
      times[query].push(Number(await page.title()));
      await page.close();
    }
} finally {
  await browser.close();
  await server.close();
}
/**
 * The quickest round counts, as other work on the machine only adds time. The order is that of the
 * keys in `times`.
 */
const [ours, bare] = Object.values(times).map((list) => Math.min(...list));
console.log(
  `Nodes ${ours.toFixed(2)} ms a frame, bare PixiJS ${bare.toFixed(2)} ms: ${(ours / bare).toFixed(2)} times`,
);
process.exit(ours > most * bare ? 1 : 0);
