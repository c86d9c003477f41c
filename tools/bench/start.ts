import type { Browser } from 'playwright-core';
import { type Measure, mean } from './measure';
import type { Site } from './site';

const kilobyte = 1000;
/** A phone on a middling network. */
const network = { offline: false, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8, latency: 170 };

/**
 * From an empty cache to the moment when all that the start panel needs is in memory. It comes a second later, while
 * the loading screen shows its full bar; that second would hide what the machine's noise does.
 */
async function open(browser: Browser, url: string): Promise<{ seconds: number; bytes: number }> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', network);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(url, { waitUntil: 'commit' });
  const mark = await page.waitForFunction(() => performance.getEntriesByName('in memory')[0]?.startTime, undefined, {
    timeout: 60000,
  });
  const seconds = Number(await mark.jsonValue()) / 1000;
  await context.close();
  return { seconds, bytes };
}

/** Everything that a game's folder brings along, beyond what the menu has loaded. */
function gameDownload({ chunks, files }: Site): { name: string; bytes: number } {
  const withImports = (start: string, found = new Set<string>()): Set<string> => {
    if (found.has(start)) return found;
    found.add(start);
    for (const name of chunks[start].imports ?? []) withImports(name, found);
    return found;
  };
  const panel = Object.keys(chunks).find((name) => chunks[name].name === 'panel')!;
  const menu = new Set([...withImports('index.html'), ...withImports(panel)]);
  const games = Object.keys(chunks).filter((name) => /^src\/(games|classic)\/.*\/bundle\.ts$/.test(name));
  const sizes = games.map((name) => ({
    name: name.split('/').at(-2)!,
    bytes: [...withImports(name)]
      .filter((one) => !menu.has(one))
      .reduce((sum, one) => sum + (files.get(chunks[one].file) ?? 0), 0),
  }));
  return sizes.sort((a, b) => b.bytes - a.bytes)[0];
}

export async function start(browser: Browser, site: Site): Promise<Measure[]> {
  const runs = [];
  for (let i = 0; i < 3; i++) runs.push(await open(browser, site.url));
  const largest = gameDownload(site);
  return [
    {
      what: 'download before the start panel comes',
      value: mean(runs.map(({ bytes }) => bytes)) / kilobyte,
      bar: 600,
      unit: 'KB',
    },
    {
      what: 'start panel in memory, 9 Mbit/s, 170 ms, processor slowed four times',
      value: mean(runs.map(({ seconds }) => seconds)),
      bar: 1.9,
      unit: 's',
    },
    {
      what: `download to open a game, largest: ${largest.name}`,
      value: largest.bytes / kilobyte,
      bar: 300,
      unit: 'KB',
    },
  ];
}
