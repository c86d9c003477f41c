/*
 * Puts a small host between the browser and the built site that spoils one answer and passes on
 * all others, then checks that the player still gets somewhere. Files under `/assets/` are sent as
 * unchanging for a year, the spoiled one too, so the browser may go on using the wrong copy. Each
 * test opens its own host and browser and closes both in `finally`; the built site behind them is
 * shared. What the page did is read from the list of requests and from a performance entry named
 * `start panel`.
 */
import { once } from 'node:events';
import { createServer, type OutgoingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { type Site, serveBuilt } from '../../tools/bench/site';
import { openBrowser } from '../../tools/browser';

let site: Site;
beforeAll(async () => {
  site = await serveBuilt(process.cwd());
});
afterAll(() => site?.close());

/** A host that sends something else for the first file whose path holds this, and has all that it sends kept. */
async function openHost(part: string, status: number, headers?: OutgoingHttpHeaders) {
  let isBroken = true;
  const asked: string[] = [];
  const host = createServer(async ({ method, url = '' }, response) => {
    if (method === 'GET') asked.push(url);
    const keep = url.startsWith('/assets/') ? { 'cache-control': 'max-age=31536000, immutable' } : {};
    if (isBroken && url.includes(part)) {
      // Only the first request is spoiled; whoever asks the host again gets the real file.
      isBroken = false;
      response.writeHead(status, { ...keep, ...headers }).end('Please log in');
      return;
    }
    const answer = await fetch(new URL(url, site.url));
    // Only the type is handed on: `fetch` has already unpacked the body, so the site's encoding
    // and length might no longer fit it.
    response.writeHead(answer.status, { ...keep, 'content-type': answer.headers.get('content-type')! });
    response.end(Buffer.from(await answer.arrayBuffer()));
  });
  // Port 0 lets the system choose a free one, which is known only once the host listens.
  await once(host.listen(0, '127.0.0.1'), 'listening');
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  return {
    page,
    url: `http://127.0.0.1:${(host.address() as AddressInfo).port}/`,
    visits: () => asked.filter((url) => !url.startsWith('/assets/')).length,
    times: (file: string) => asked.filter((url) => url.includes(file)).length,
    isPanelThere: () => page.evaluate(() => performance.getEntriesByName('start panel').length > 0),
    async close() {
      await browser.close();
      host.close();
    },
  };
}

/**
 * With this type the browser refuses the answer as a module, although its status is 200.
 */
const ofPage: OutgoingHttpHeaders = { 'content-type': 'text/html' };

/** The page tells by itself that "start" is missing, the loading screen that "panel" is. */
test.each<[status: number, name: string, headers?: OutgoingHttpHeaders]>([
  [200, 'start', ofPage],
  [200, 'panel', ofPage],
  [404, 'start'],
])('a tap brings the game where the browser keeps an answer %i instead of "%s"', async (status, name, headers) => {
  const { page, url, visits, times, isPanelThere, close } = await openHost(`/${name}-`, status, headers);
  try {
    await page.goto(url);
    // Each look taps again, since a tap may come before the page is ready for it.
    const isAskedAnew = async () => {
      await page.mouse.click(100, 200);
      return visits() > 1;
    };
    await expect.poll(isAskedAnew, { interval: 1000 }).toBe(true);
    await expect.poll(isPanelThere).toBe(true);
    // What was right is kept.
    expect(times('/start-')).toBe(name === 'start' ? 2 : 1);
  } finally {
    await close();
  }
});

test('where the browser keeps no progress, a game that does not come leads to the menu and not to a new page', async () => {
  const { file } = site.chunks['src/games/drawing/lineHome/bundle.ts'];
  const { page, url, visits, isPanelThere, close } = await openHost(file, 404);
  try {
    await page.addInitScript(() => Object.defineProperty(window, 'localStorage', { value: undefined }));
    await page.goto(`${url}?type=${GameTypeDef.LineHome}&level=1`);
    // Waits for either outcome, so that a new page fails at the next line instead of running out
    // of time here.
    await expect.poll(async () => visits() > 1 || (await isPanelThere())).toBe(true);
    expect(visits()).toBe(1);
  } finally {
    await close();
  }
});
