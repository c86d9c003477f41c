/*
 * Checks in a window wider than the stage what only a mouse shows: the cursor's shape over a key,
 * the wheel that scrolls the panel, and the page's colour beside the stage. The cursor and colour
 * are read from the page's styles, and polled because they follow a few frames late.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type * as Inside from './inside';
import { Player } from './player';

let player: Player<typeof Inside>;
let stop: () => Promise<void>;

beforeAll(async () => {
  ({ player, stop } = await Player.start<typeof Inside>('inside.ts'));
  await player.page.setViewportSize({ width: 1440, height: 900 });
});
afterAll(() => stop?.());

const cursor = () => player.page.evaluate("document.querySelector('canvas').style.cursor");
/** How light the page is beside the stage. */
const border = async () => {
  // Adds up the three channels of the first rgb colour, so rgb(10, 20, 30) gives 60. Without such
  // a colour the sum is 0, which the poll for more than 0 waits out.
  const colours = await player.page.evaluate<string>('document.body.style.background');
  const [red = 0, green = 0, blue = 0] = (colours.match(/rgb\((\d+), (\d+), (\d+)/) ?? []).slice(1).map(Number);
  return red + green + blue;
};

test('the start panel works with a mouse alone in a wide window', async () => {
  const { mouse } = player.page;
  await player.open();
  await mouse.move(...(await player.see('btn_StartGame')));
  await expect.poll(cursor).toBe('pointer');
  await mouse.move(720, 20);
  await expect.poll(cursor).toBe('');

  // The window's veil darkens it, too.
  await expect.poll(border).toBeGreaterThan(0);
  const light = await border();
  await player.tap('btn_Set');
  await expect.poll(border).toBeLessThan(0.8 * light);
  await player.reload();

  await player.tap('btn_StartGame');
  // The window is 900 pixels high, so this tile starts below its edge and only the wheel can bring
  // it up.
  expect((await player.see('btn_Sums'))[1]).toBeGreaterThan(900);
  await mouse.wheel(0, 2000);
  await expect.poll(async () => (await player.see('btn_Sums'))[1]).toBeLessThan(850);
  await mouse.wheel(0, -2000);
  await expect.poll(async () => (await player.see('btn_GameList'))[1]).toBeGreaterThan(100);
  await player.tap('btn_GameList');
  await player.see('btnExit');
  expect(player.errors).toEqual([]);
});
