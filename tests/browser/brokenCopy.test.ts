import { once } from 'node:events';
import { createServer, type OutgoingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Site, serveBuilt } from '../../tools/bench/site';
import { openBrowser } from '../../tools/browser';

let site: Site;
beforeAll(async () => {
  site = await serveBuilt(process.cwd());
});
afterAll(() => site?.close());

const ofPage: OutgoingHttpHeaders = { 'content-type': 'text/html' };

/** The page tells by itself that "start" is missing, the loading screen that "panel" is. */
test.each<[status: number, name: string, headers?: OutgoingHttpHeaders]>([
  [200, 'start', ofPage],
  [200, 'panel', ofPage],
  [404, 'start'],
])('a tap brings the game where the browser keeps an answer %i instead of "%s"', async (status, name, headers) => {
  let isBroken = true;
  const asked: string[] = [];
  const host = createServer(async ({ url = '' }, response) => {
    asked.push(url);
    const keep = url.startsWith('/assets/') ? { 'cache-control': 'max-age=31536000, immutable' } : {};
    if (isBroken && url.includes(`/${name}-`)) {
      isBroken = false;
      response.writeHead(status, { ...keep, ...headers }).end('Please log in');
      return;
    }
    const answer = await fetch(new URL(url, site.url));
    response.writeHead(answer.status, { ...keep, 'content-type': answer.headers.get('content-type')! });
    response.end(Buffer.from(await answer.arrayBuffer()));
  });
  await once(host.listen(0, '127.0.0.1'), 'listening');
  const browser = await openBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    await page.goto(`http://127.0.0.1:${(host.address() as AddressInfo).port}/`);
    const isAskedAnew = async () => {
      await page.mouse.click(100, 200);
      return asked.filter((url) => url === '/').length > 1;
    };
    await expect.poll(isAskedAnew, { interval: 1000 }).toBe(true);
    const isThere = () => page.evaluate(() => performance.getEntriesByName('start panel').length > 0);
    await expect.poll(isThere).toBe(true);
    // What was right is kept.
    expect(asked.filter((url) => url.includes('/start-'))).toHaveLength(name === 'start' ? 2 : 1);
  } finally {
    await browser.close();
    host.close();
  }
});
