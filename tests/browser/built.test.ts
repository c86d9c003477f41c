import { availableParallelism } from 'node:os';
import type { Route, Page as Tab } from 'playwright-core';
import { expect, onTestFailed, test } from 'vitest';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { registerAll } from '../../src/start/registry';
import { serveBuilt } from '../../tools/bench/site';
import { openBrowser } from '../../tools/browser';
import { ownBoards } from '../../tools/proof/boards';
import { drawSeldom, forgetNewerFeatures, playOn } from './built';
import { Player } from './player';

type Page = ReturnType<typeof playOn>;

/** The file that all others import hands on the program's stage, under a shortened name. */
const inside = `(async () => {
  while (!document.querySelector('canvas')) {
    if (document.querySelector('.lost')) throw new Error('the game does not start');
    await new Promise(requestAnimationFrame);
  }
  const shared = await import(document.querySelector('link[href*="/start-"]').href);
  return (${playOn})(Object.values(shared).find((one) => one?.root && one.touches));
})()`;

/** The classic games: what is tapped from the start panel to a running game. */
const classics = [
  ['btn_NingMeng', 'Layer_Bg'],
  ['btn_Sums', 'btn_PK'],
  ['btn_House'],
  ['btn_Pelimo_2', 'card'],
  ['btn_WuGui', 'btn_Order', 'WuGui_10', 'btn_OK'],
  ['btn_Mode_1', 'AnZanTing_Level_One', 'btn_Play'],
];

interface Visit {
  name: string;
  query?: string;
  /** What is tapped from the start panel on. */
  keys: readonly string[];
  /** The host forbids code that is made from text, and the page's own styles. */
  isStrict?: boolean;
}

/** Water, which is drawn by a program of its own. */
const onStrictHost: Visit = {
  name: 'a strict host',
  query: `?type=${GameTypeDef.FunnyDrawPin}&level=1`,
  keys: [],
  isStrict: true,
};

/** The next page comes as from a host that forbids code made from text, and the page's own styles. */
async function beStrict(tab: Tab): Promise<void> {
  const policy = { 'content-security-policy': "script-src 'self' 'unsafe-inline'; style-src 'self'" };
  const send = async (route: Route) => {
    const response = await route.fetch();
    // The browser would tell of each that it refuses.
    const body = (await response.text()).replace(/<style>.*<\/style>/s, '');
    await route.fulfill({ response, body, headers: { ...response.headers(), ...policy } });
  };
  await tab.route('**', send, { times: 1 });
}

/** A strict host, the classic games, and a level from the middle of each list. */
function visits(): Visit[] {
  registerAll();
  const boards = ownBoards();
  const levels = [...new Set(boards.map(({ kind }) => kind))].map((kind) => {
    const own = boards.filter((board) => board.kind === kind);
    const { level } = own[own.length >> 1];
    return {
      name: `${kind} ${GameTypeDef[kind]}, level ${level}`,
      query: `?type=${kind}&level=${level}`,
      keys: [],
    };
  });
  return [onStrictHost, ...classics.map((keys) => ({ name: keys[0], keys: ['btn_StartGame', ...keys] })), ...levels];
}

async function faultsOf({ query, keys, isStrict }: Visit, page: Player<Page>): Promise<string[]> {
  page.errors.length = 0;
  try {
    if (isStrict) await beStrict(page.page);
    await page.open(query);
    await page.ask((inside, names) => inside.tap(names), keys);
    await page.ask((inside) => inside.untilGame());
    const fits = await page.ask((inside) => inside.fitsWindow());
    const share = await page.ask((inside) => inside.shareInSight());
    const spot = await page.ask((inside) => inside.grip());
    await page.draw([spot]);
    await page.draw([spot, [112, 200]]);
    const clear = await page.ask((inside) => inside.clearPictures());
    return [
      ...page.errors,
      ...(fits ? [] : ['the window is smaller than the picture']),
      ...(share < 0.02 ? ['nothing of the game is in sight'] : []),
      ...clear,
    ];
  } catch (error) {
    return [...page.errors, String(error)];
  }
}

test('every game of the built site opens, can be seen and takes touches', async () => {
  const site = await serveBuilt(process.cwd());
  const faults: string[] = [];
  /** Where the test hangs, it waits for one of these. */
  const open = new Set<string>();
  onTestFailed(() => {
    if (open.size) console.error('Still open:', [...open], 'Found so far:', faults);
  });
  const queue = visits().values();
  /** Each has a browser of its own: without a graphics card, one browser draws all its pages on a single core. */
  const work = async () => {
    const browser = await openBrowser();
    const player = await Player.on<Page>(browser, site.url, inside);
    await player.page.setViewportSize({ width: 225, height: 400 });
    await player.page.addInitScript(drawSeldom);
    await player.page.addInitScript(forgetNewerFeatures);
    for (const visit of queue) {
      open.add(visit.name);
      for (const fault of await faultsOf(visit, player)) faults.push(`${visit.name}: ${fault}`);
      open.delete(visit.name);
    }
    await browser.close();
  };
  // A core that waits for one browser draws for another.
  const count = Number(process.env.THREADS) || Math.ceil(availableParallelism() * 1.5);
  try {
    await Promise.all(Array.from({ length: count }, work));
  } finally {
    site.close();
  }
  expect(faults).toEqual([]);
}, 3600000);
