/*
 * Replays drags on small hand-made blocks and on the stored ones, and checks which screws come
 * out. `drag` writes moves in the block's own coordinates, `nailStage` builds the level, and
 * `tryLevel` plays it and reports the result, where an undefined `win` stands for a block that was
 * not won. `playBlock` also keeps hold of the game logic, so that a test can look at the screws
 * left over.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Touch } from '../../../kits/replay/solution';
import { nailRoot, nailStage } from './level';
import levels from './levels.json';
import { isClear } from './maker';
import { PutOutNailGameLogic } from './PutOutNailGameLogic';
import { PutOutNailNail } from './PutOutNailNail';
import { blockY, type NailLevel } from './things';

/**
 * The end stands twice so that the finger rests there; the points are shifted by `blockY` from the
 * block to the level.
 */
const drag = (ax: number, ay: number, bx: number, by: number, seconds = 1): Move => ({
  drag: [
    [ax, ay + blockY],
    [bx, by + blockY],
    [bx, by + blockY],
  ],
  for: seconds,
});
/** One screw lies across the way of the other. */
const nails = [
  { x: 0, y: 0, angle: 0, length: 200 },
  { x: -100, y: 150, angle: 90, length: 240 },
];
const [up, left] = [drag(0, -30, 0, 380), drag(-70, 150, -340, 150)];

// The lying screw's tip starts at x 140, and the upright one's head covers -40 to 40. Dragging
// from -70 to -235 moves the tip by 165 to -25, still in the way; dragging to -255 brings it to
// -45, just past the head.
test.each<[string, Move[], boolean | undefined]>([
  ['the free screw first', [left, up], true],
  ['a blocked screw does not pass', [up, left], undefined],
  ['nor does it leave its channel', [drag(0, -30, 340, 380), left], undefined],
  ['one that is let go half way stays there', [drag(-70, 150, -235, 150), left], undefined],
  [
    'one that is taken just before its head goes no further than the finger',
    [drag(-140, 150, -300, 150), up, drag(-275, 150, -340, 150)],
    undefined,
  ],
  ['half way is enough to make room', [drag(-70, 150, -255, 150), up, drag(-255, 150, -340, 150)], true],
])('%s', (_, solution, win) => {
  const level = () => nailStage({ nails, half: { x: 290, y: 300 }, solution }, 2);
  expect(
    tryLevel({ kind: GameTypeDef.PutOutNail, folder: 'putOutNail', level, root: nailRoot, solution, seconds: 1 }).win,
  ).toBe(win);
});

// With x at -90 the lying screw's tip is at 190, with -95 at 185. The other's head covers 175 to
// 255 on its way down, so the overlap is 15 or 10, and the quick slanting drag must not squeeze it
// past.
test.each([-90, -95])('a quick pull tears no screw past the tip in its way, %i', (x) => {
  const stage = {
    nails: [
      { x: 215, y: -295, angle: 180, length: 340 },
      { x, y: -355, angle: 90, length: 280 },
    ],
    half: { x: 305, y: 425 },
    solution: [drag(213, -200, 120, -590, 0.2), drag(-120, -355, -370, -355)],
  };
  const level = () => nailStage(stage, 2);
  const { solution } = stage;
  const trial = { kind: GameTypeDef.PutOutNail, folder: 'putOutNail', level, root: nailRoot, solution, seconds: 1 };
  expect(tryLevel(trial).win).toBeUndefined();
});

/** Plays on one of the game's own blocks; answers its screws and those that are still in. */
function playBlock(number: number, solution: Move[]) {
  // Caught while `tryLevel` builds its level, since the stage that is played is created inside
  // that call.
  let logic!: PutOutNailGameLogic;
  let all: readonly PutOutNailNail[] = [];
  const level = () => {
    const stage = nailStage((levels as Record<string, NailLevel>)[number], number);
    logic = stage.get(PutOutNailGameLogic)!;
    all = stage.all(PutOutNailNail);
    return stage;
  };
  tryLevel({ kind: GameTypeDef.PutOutNail, folder: 'putOutNail', level, root: nailRoot, solution, seconds: 0.5 });
  return { all, left: logic.nails };
}

test.each(Object.entries(levels as Record<string, NailLevel>))('block %s is emptied by flicks', (number, block) => {
  // The finger is lifted at full speed.
  const instead = (touch: Touch): Touch =>
    'drag' in touch ? { drag: [touch.drag[0], touch.drag.at(-1)!], for: 0.25 } : touch;
  const level = () => nailStage(block, Number(number));
  const { solution } = block;
  const trial = { kind: GameTypeDef.PutOutNail, folder: 'putOutNail', level, root: nailRoot, solution, instead };
  expect(tryLevel({ ...trial, seconds: 1 }).win).toBe(true);
});

test('a screw passes the tip of one that is pulled half way, as it looks', () => {
  // These points fit block 8 as `levels.json` holds it, so a newly made block needs other drags
  // and another count.
  const halfWay = [drag(125, -75, 125, 300), drag(25, 5, 330, 5)];
  const { left } = playBlock(8, [drag(-295, 255, -370, 255), ...halfWay, drag(-215, -135, -215, 460)]);
  expect(left).toHaveLength(12);
});

test('a screw that a hard pull has pushed off its rail returns to it', () => {
  const { all, left } = playBlock(6, [drag(-65, -275, 150, -425, 0.15)]);
  expect(left).toHaveLength(all.length);
  expect(all.map(({ node }) => Math.round(node.x))).toEqual(all.map(() => 0));
});

test('no screw is stopped by one that it seems to fit past', () => {
  expect(Object.values(levels as Record<string, NailLevel>).map(isClear)).not.toContain(false);
});
