/*
 * Opens a level in a browser and checks how many times "back" it takes to leave the page, with
 * `page.goBack` as the player's "back". Taps go through a DevTools session as real touch input,
 * because what "back" does depends on whether the page has been touched. The messages are read
 * from `said`, which lives in the page and starts empty with each load. Each test has a player of
 * its own, so history and messages don't leak from one to the next.
 */
import type { CDPSession } from 'playwright-core';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import type * as Inside from './back';
import { Player } from './player';

let player: Player<typeof Inside>;
let stop: () => Promise<void>;
let fingers: CDPSession;

// The session belongs to one page, so it is opened anew with each player.
beforeEach(async () => {
  ({ player, stop } = await Player.start<typeof Inside>('back.ts'));
  fingers = await player.page.context().newCDPSession(player.page);
});
afterEach(() => stop?.());

const kind = GameTypeDef.LineHome;
const level = `?type=${kind}&level=3`;
const words = '再返回一次就离开';

async function touch(x: number): Promise<void> {
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y: 300 }] });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
const said = () => player.ask((inside) => inside.said);

test('after each touch the first "back" leaves the level as it is, and only the second one leaves the page', async () => {
  const { page } = player;
  await player.open(level);
  await player.see('btnReplay');
  // Two touches in a row still cost only one extra "back". `said` grows by one message a round:
  // one after the first, two after the second.
  for (const times of [1, 2]) {
    await touch(187);
    await touch(187);
    await page.goBack();
    expect(page.url()).toContain(level);
    await expect.poll(said).toEqual(Array(times).fill(words));
    expect(await player.ask((inside) => inside.place())).toMatchObject({ kind, level: 3 });
  }
  // No touch lies between this "back" and the last one of the loop, so it counts as the second.
  await page.goBack();
  expect(page.url()).toBe('about:blank');
});

test('a page that has begun anew at its level is left by the second "back", too', async () => {
  const { page } = player;
  await player.open(level);
  await player.see('btnReplay');
  await touch(187);
  // Waiting starts before the restart is asked for; a load that came sooner would be missed.
  const isThere = page.waitForEvent('load');
  await player.ask((inside, which) => inside.program.restartAt(which, 3, () => true), kind);
  await isThere;
  await player.enter();
  await player.see('btnReplay');
  await touch(187);
  await page.goBack();
  // One message, not two: the list began empty with the new page.
  await expect.poll(said).toEqual([words]);
  await page.goBack();
  expect(page.url()).toBe('about:blank');
});

test('a page that has come anew is left by the first "back" as long as nobody touches it', async () => {
  const { page } = player;
  await player.open(level);
  await player.see('btnReplay');
  await touch(187);
  await page.goto('about:blank');
  await page.goBack();
  await player.enter();
  await player.see('btnReplay');
  await page.goBack();
  expect(page.url()).toBe('about:blank');
});

test('phones that ask the page before they swipe are refused at the sides, and the game hears the finger', async () => {
  const { page } = player;
  // Runs before the page's own scripts, so they already find a `GestureEvent`, as in Safari. The
  // listener on the window hears a touch after those on the elements below it, and so sees whether
  // one of them refused it.
  await page.addInitScript(() => {
    const refused: boolean[] = [];
    Object.assign(window, { GestureEvent: Event, refused });
    let isRefused = false;
    addEventListener('touchstart', ({ defaultPrevented }) => {
      isRefused = defaultPrevented;
    });
    addEventListener('pointerup', () => refused.push(isRefused));
  });
  await player.open(level);
  await player.see('btnReplay');
  const entries = await page.evaluate('history.length');
  for (const x of [10, 187, 365]) await touch(x);
  // An entry is written only on `pointerup`, so three entries also show that the refused touches
  // at 10 and 365 still reached the page as pointers.
  await expect.poll(() => page.evaluate('refused')).toEqual([true, false, true]);
  expect(await page.evaluate('history.length')).toBe(entries);
});
