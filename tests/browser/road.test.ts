/*
 * Walks the ways between the start panel, a level and the menu, winning and losing by real drags.
 * The solution comes from inside the page as lists of spots, which player.draw follows with the
 * mouse. Waiting for btnReplay before asking makes sure that the level is there and takes touches.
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

const { LineHome, CoinCompose } = GameTypeDef;

test('a level is won, the next one left for the menu', async () => {
  await player.open(`?type=${LineHome}&level=1`);
  await player.see('btnReplay');
  for (const way of await player.ask((inside) => inside.solution())) await player.draw(way);
  await player.tap('btnNext');
  await player.see('btnReplay');
  // The list of won levels has to match exactly, so this test counts on running first in the
  // shared page: after the test below, level 3 would be in it too.
  expect(await player.ask((inside) => inside.place())).toMatchObject({ kind: LineHome, level: 2, won: [1] });
  await player.tap('btnExit');
  await player.see('list');
  await player.tap('btnExit');
  await player.see('btn_StartGame');
  expect(player.errors).toEqual([]);
});

test('a lost level begins again and is won', async () => {
  await player.open(`?type=${LineHome}&level=3`);
  await player.see('btnReplay');
  // Straight through what lies in the way.
  for (const way of await player.ask((inside) => inside.solution())) await player.draw([way[0], way[way.length - 1]]);
  const place = () => player.ask((inside) => inside.place());
  // Both must hold together: the loss is recorded, and the level has begun again, which resets
  // isDecided.
  await expect.poll(place).toMatchObject({ endings: [false], isDecided: false });
  await player.see('btnReplay');
  // The ways are asked for again because their spots are worked out from the level node that
  // stands now.
  for (const way of await player.ask((inside) => inside.solution())) await player.draw(way);
  await player.see('btnNext');
  // The endings gather from the time the page was loaded, so the loss stays in front of the win.
  expect((await place()).endings).toEqual([false, true]);
  expect(player.errors).toEqual([]);
});

test('from the start panel into a game, paused there, and back', async () => {
  await player.open();
  await player.tap('btn_StartGame');
  await player.see('btn_Game_2');
  await player.page.mouse.wheel(0, 2000);
  // The view is 667 pixels high; above 620 the tile is well inside it and can be tapped.
  await expect.poll(async () => (await player.see('btn_Game_2'))[1]).toBeLessThan(620);
  await player.tap('btn_Game_2');
  await player.tap('btnSetting');
  expect((await player.ask((inside) => inside.place())).kind).toBe(CoinCompose);
  await player.tap('btnBackMain');
  await player.see('btn_StartGame');
  expect(player.errors).toEqual([]);
});
