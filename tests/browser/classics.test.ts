/*
 * Plays six classic games to their ends in a real browser. The tests share one player, and each
 * loads the page anew through openTile, with the list of errors emptied before it. Questions sent
 * by player.ask run inside the page, where they look up spots, push the game's clock on or hold it
 * still, and the mouse then acts on what they answered. A test ends back at the tiles or at an end
 * screen, with no error logged on the way.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type * as Classics from './classics';
import { Player } from './player';

let player: Player<typeof Classics>;
let stop: () => Promise<void>;

beforeAll(async () => {
  ({ player, stop } = await Player.start<typeof Classics>('classics.ts'));
});
afterAll(() => stop?.());

const later = (seconds: number) => player.ask((inside, wait) => inside.later(wait), seconds);

/**
 * For names that several nodes share: player.see waits for the last one drawn to come to rest,
 * while firstOf picks the first. Unlike player.tap, this adds no pause of 400 ms after the touch.
 */
async function tapFirst(name: string): Promise<void> {
  await player.see(name);
  await player.draw([await player.ask((inside, wanted) => inside.firstOf(wanted), name)]);
}

/** From the start panel through a game's tile. */
async function openTile(tile: string): Promise<void> {
  await player.open();
  await player.tap('btn_StartGame');
  // The lower ones come in sight when the panel is pushed up.
  while ((await player.see(tile))[1] > 620)
    await player.draw([
      [187, 560],
      [187, 260],
    ]);
  await player.tap(tile);
}

beforeEach(() => {
  player.errors.length = 0;
});

test('slicing: idle hands lose, ten cuts win', async () => {
  await openTile('btn_NingMeng');
  await player.tap('Layer_Bg');
  await later(26);
  await player.tap('btn_Continue');
  await player.tap('Layer_Bg');
  for (let i = 0; i < 10; i++) {
    await later(1);
    await player.tap('Layer_Bg');
  }
  await later(15);
  await player.see('Scene_Success_QieNingMeng');
  await player.tap('btn_Main');
  await player.see('btn_NingMeng');
  expect(player.errors).toEqual([]);
});

test('duels: ten right answers win, slow ones lose', async () => {
  await openTile('btn_Sums');
  await player.tap('btn_PK');
  for (const [wait, result, key] of [
    [0, 'Scene_Success_KouSuan', 'btn_Play'],
    [90, 'Scene_Failed_KouSuan', 'btn_Back'],
  ] as const) {
    await player.see('Scene_Matching_KouSuan');
    // The first duel waits 10.5 seconds of game time before answering, the second 100.5, so the
    // same ten right answers come too late.
    await later(10.5 + wait);
    for (let i = 0; i < 10; i++) {
      // One touch for each digit, in order: an answer of 12 gives two spots. The keys share one
      // name, so they are drawn by place and not tapped by name.
      for (const place of await player.ask((inside) => inside.answer())) await player.draw([place]);
      await player.tap('btn_OK');
      await later(0.5);
    }
    await player.see(result);
    await player.tap(key);
  }
  await player.tap('btn_Back');
  await player.see('btn_Sums');
  expect(player.errors).toEqual([]);
});

test('the house: its time runs out, and with all pieces it is whole', async () => {
  await openTile('btn_House');
  await player.tap('btn_Pause');
  await player.tap('btn_Continue');
  for (let id = 1; ; id++) {
    const way = await player.ask((inside, piece) => inside.pieceWay(piece), id);
    // Ids count up from 1, and pieceWay answers undefined past the level's number of pieces or
    // when the tray shows no such piece, which is what ends this loop.
    if (!way) break;
    await player.draw(way);
    await later(0.4);
  }
  await player.see('Scene_Success_FangWuPinTu');
  await player.tap('btn_Continue');
  await later(1000);
  await player.see('Scene_Failed_FangWuPinTu');
  await player.tap('btn_Main');
  await player.see('btn_House');
  expect(player.errors).toEqual([]);
});

test('hide-and-seek: who stays in the open is found, who hides late wins', async () => {
  await openTile('btn_Pelimo_2');
  const choose = () => tapFirst('card');
  await choose();
  await later(46);
  await player.tap('btn_Play_Again');
  await choose();
  await player.tap('btn_Pause');
  await player.tap('btn_Continue');
  // Each round leaves one fewer.
  for (let round = 0; round < 4; round++) {
    // farSpot leaves the stage standing still until a finger comes down, so this touch must follow
    // at once: it sets the clock going again, with a second or less left to hide.
    await player.draw([await player.ask((inside) => inside.farSpot())]);
    await player.ask((inside) => inside.untilFound());
  }
  await player.see('btn_Next');
  await player.tap('btn_Main');
  await player.see('btn_Pelimo_2');
  expect(player.errors).toEqual([]);
});

test('blind bags are opened to the last one', async () => {
  await openTile('btn_WuGui');
  await player.tap('btn_Order');
  await player.tap('WuGui_10');
  await player.tap('btn_OK');
  // untilDealt stops for two reasons besides the end of the game: an order key is in sight, so its
  // window has to be closed, or the next deal may begin.
  while (!(await player.ask((inside) => inside.untilDealt())))
    await player.tap((await player.ask((inside) => inside.allSeen('btn_Order').length)) ? 'btn_Close' : 'btn_PaiFa');
  await player.see('Scene_Game_End_WuGui');
  expect(player.errors).toEqual([]);
});

test('a picture is stopped too early, then in its place', async () => {
  await openTile('btn_Mode_1');
  await tapFirst('AnZanTing_Level_One');
  for (const [onTarget, key] of [
    [false, 'btn_ReStart'],
    [true, 'btn_Continue'],
  ] as const) {
    await player.tap('btn_Play');
    const { mouse } = player.page;
    await mouse.move(...(await player.see('btn_Stop')));
    // The press and the release are apart because untilPicture runs the game while the finger is
    // down, then freezes it until pointerup. The release thus meets the picture within 12 units of
    // its target, or more than 240 away. player.draw would let go too soon.
    await mouse.down();
    await player.ask((inside, there) => inside.untilPicture(there), onTarget);
    await mouse.up();
    await player.tap(key);
  }
  await player.tap('btn_Back');
  await player.see('btn_Mode_1');
  expect(player.errors).toEqual([]);
});
