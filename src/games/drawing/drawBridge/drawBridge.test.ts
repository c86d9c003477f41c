/*
 * Plays the finished boards with good, wrong and clumsy gestures and checks verdict, steps and
 * sounds. The moves are derived from the stored solutions and from the gorge's geometry, so they
 * follow when the boards are made anew. Everything runs through play, which builds a level,
 * performs the moves and returns the verdict with the level's logic for a closer look.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { type Node, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { DrawBridgeGameLogic } from './DrawBridgeGameLogic';
import { pegAt, startKey } from './gorge';
import { type DrawBridgeLevel, drawBridgeLevel } from './level';
import levels from './levels.json';

type Board = DrawBridgeLevel & { solution: { drag: Spot[] }[] };
/**
 * Number-like keys come in ascending order, so the names here have to follow the order of the
 * level numbers.
 */
const [planks, lamb, ewe, turn, clouds, floors] = Object.values(levels as Record<string, Board>);
const start: Move = { tap: startKey };
/**
 * Rows may be fractions: row 3.6 lies 66 above row 3, outside the touch radius of 40, and so
 * misses the peg.
 */
const over = (...pegs: Spot[]): Move => ({ drag: pegs.map(([i, j]) => pegAt(planks, i, j)) });
/**
 * Goes a quarter of the stroke's width the other way: from -254 towards -354 becomes from -254 to
 * -229.
 */
const backwards = ({ drag: [[ax, ay], [bx, by]] }: Board['solution'][0]): Move => ({
  drag: [
    [ax, ay],
    [ax + (ax - bx) / 4, by],
  ],
});
/** A tap whose finger goes a little way along a stroke. */
const rolling = ({ drag: [[ax, ay], [bx]] }: Board['solution'][0]): Move => ({
  drag: [
    [ax, ay],
    [ax + 6 * Math.sign(bx - ax), ay],
  ],
});
const [cloud, place] = clouds.solution[0].drag;
/**
 * The third cloud goes to the second place, which leaves the third place empty until the spare
 * cloud fills it.
 */
const doubled = [...clouds.solution.slice(0, 2), { drag: [clouds.solution[2].drag[0], clouds.solution[1].drag[1]] }];
const spare: Move = { drag: [clouds.clouds!.at(-1)!, clouds.solution[2].drag[1]] };
/**
 * Lets the first cloud go on the start key; the next move takes hold of it at height -370, above
 * the key.
 */
const sunk: Move = { drag: [cloud, startKey] };
const risen: Move = { drag: [[0, -370], place] };

function play(board: Board, solution: Solution, seconds = 10) {
  let made!: Node;
  // The level is built inside the trial, so the node is caught here and may be read only after
  // tryLevel has called this.
  const level = () => (made = drawBridgeLevel(board));
  const { win } = tryLevel({ kind: GameTypeDef.DrawBridge, folder: 'drawBridge', level, solution, seconds });
  return { win, logic: made.get(DrawBridgeGameLogic)! };
}

// An expected undefined means that the board is neither won nor lost when the time is up.
test.each<[string, Board, Solution, boolean | undefined]>([
  ['planks drawn from the far end', planks, [over([3, 1], [2, 1], [1, 0], [0, 0]), start], true],
  ['a plank is missing', planks, [planks.solution[0], start], false],
  [
    'the lamb is caught on its way to the drop',
    lamb,
    [
      start,
      {
        drag: [
          [-215, 10],
          [284, 230],
        ],
        for: 0.02,
      },
    ],
    true,
  ],
  ['the lamb, where the ewe has to come', ewe, [{ drag: [...ewe.solution[0].drag].reverse() }], undefined],
  ['a swipe towards the ewe', turn, [backwards(turn.solution[0]), start], false],
  ['two clouds in one place', clouds, [...doubled, start], false],
  ['two clouds in one place, and the spare one in the last', clouds, [...doubled, spare, start], true],
  ['a tap on the lamb that rolls', turn, [rolling(turn.solution[0]), start], false],
  ['a tap on a floor that rolls', floors, [floors.solution[0], rolling(floors.solution[1]), start], false],
  ['a cloud that was let go under the key', clouds, [sunk, ...clouds.solution.slice(1, 3), risen, start], true],
  ['a floor swiped the wrong way', floors, [floors.solution[0], backwards(floors.solution[1]), start], false],
])('%s', (_name, board, solution, win) => {
  expect(play(board, solution).win).toBe(win);
});

// The board begins with 2 steps. Going back over a fresh plank is free, and the tip comes once
// when pegs are left over or a tap finds no step.
test.each<[string, Solution, left: number, tips: number]>([
  ['there and back', [over([0, 2], [1, 2], [0, 2])], 1, 0],
  ['past a peg', [over([0, 3], [1, 3.6], [2, 3])], 2, 0],
  ['farther than the steps reach', [over([0, 3], [1, 3], [2, 3], [3, 3], [4, 3])], 0, 1],
  ['a tap with no step left', [over([0, 3], [1, 3], [2, 3]), { tap: [0, 330] }], 0, 1],
])('steps: %s', (_name, solution, left, tips) => {
  const tip = vi.spyOn(CommonTipSystem, 'showCommonTip').mockImplementation(() => {});
  expect(play(planks, solution, 0.1).logic.stepNum).toBe(left);
  expect(tip).toHaveBeenCalledTimes(tips);
  tip.mockRestore();
});

// The comparison is exact: the lamb has to stand at its first x again, not merely near it.
test('a lamb that is let go too early is back on its cliff', () => {
  const { role } = play(lamb, [{ drag: [lamb.guide[0], [0, 100]] }], 0.1).logic;
  expect(role.x).toBe(lamb.guide[0][0]);
});

test('a lamb that was dipped into the river still splashes when it falls', () => {
  const sound = vi.spyOn(PlaySoundMgr, 'playSound');
  // Registered before the checks, so the real sound comes back even if one of them fails.
  onTestFinished(() => sound.mockRestore());
  const [x] = lamb.guide[0];
  expect(play(lamb, [{ drag: [lamb.guide[0], [x, -500]] }, start]).win).toBe(false);
  // The stage runs on after the verdict, to give the fall time to reach the water. One splash
  // belongs to the dip and one to the fall.
  stage.run(2);
  expect(sound.mock.calls.filter(([name]) => name === 'sink')).toHaveLength(2);
});
