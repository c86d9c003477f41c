/*
 * Checks that progress outlives what players and browsers do to it: a second tab that writes or
 * clears the record, double taps, and a reload. Both tests compare what place() tells from inside
 * the page with what they did from outside. They share one page and its storage, so what one test
 * saves is there for the next.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import type * as Inside from './inside';
import { Player } from './player';

let player: Player<typeof Inside>;
let stop: () => Promise<void>;

beforeAll(async () => {
  ({ player, stop } = await Player.start<typeof Inside>('inside.ts'));
});
afterAll(() => stop?.());
beforeEach(() => {
  player.errors.length = 0;
});

const { LineHome } = GameTypeDef;

test('two tabs know of each other what was won, and of progress that was cleared', async () => {
  const { page } = player;
  const place = () => player.ask((inside) => inside.place());
  await player.open(`?type=${LineHome}&level=1`);
  await player.see('btnReplay');
  const { won } = await place();
  // A frame of its own is to this page what another tab is.
  await page.evaluate((kind) => {
    // A storage event goes to the other documents of the same origin, not to the one that wrote.
    // Writing through the frame's localStorage is therefore what lets the page hear of it.
    const { localStorage: shared } = document.body.appendChild(document.createElement('iframe')).contentWindow!;
    const record = JSON.parse(shared.getItem('playerData')!);
    for (const level of [4, 5]) record.levelMsgMap[kind][level] = true;
    record.version++;
    shared.setItem('playerData', JSON.stringify(record));
    dispatchEvent(new Event('focus'));
  }, LineHome);
  await expect.poll(place).toMatchObject({ won: [...won, 4, 5] });
  // The wait is set up before the storage is cleared, or a quick load could be over before anyone
  // listened.
  const begunAnew = page.waitForEvent('load');
  await page.evaluate(() => document.querySelector('iframe')!.contentWindow!.localStorage.clear());
  await begunAnew;
  // The page that loaded by itself has no inside module; reload opens the same address and puts it
  // back.
  await player.reload();
  await player.see('btnReplay');
  expect((await place()).won).toEqual([]);
});

test('hasty fingers and a closed page lose nothing', async () => {
  const place = () => player.ask((inside) => inside.place());
  await player.open(`?type=${LineHome}&level=1`);
  await player.tapTwice('btnJump');
  await player.see('btnReplay');
  // Level 2 and not 3: the second tap of the pair must not jump once more.
  await expect.poll(place).toMatchObject({ level: 2 });
  await player.reload();
  await player.see('btnReplay');
  expect(await place()).toMatchObject({ level: 1, won: expect.arrayContaining([1]) });
  // Each key has others where the next screen comes.
  await player.tapTwice('btnExit');
  await player.see('list');
  await player.tapTwice('btnExit');
  await player.tapTwice('btn_StartGame');
  await player.see('btn_Game_2');
  expect((await place()).kind).toBeUndefined();
  expect(player.errors).toEqual([]);
});
