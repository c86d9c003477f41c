/*
 * Plays the first level in simulated time to check the rules for dropping, winning, losing and
 * dragging. Each test calls begin() to get planes that stand at known places, sends touches, runs
 * the stage and then reads the counters, the labels or the outcome.
 */
import { expect, test, vi } from 'vitest';
import { touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { tryLevel } from '../../../kits/makers/trial';
import { AirdropRescueGameLogic } from './AirdropRescueGameLogic';
import { type AirdropLevel, airdropLevel } from './level';
import levels from './levels.json';

vi.spyOn(console, 'log').mockImplementation(() => {});

/** The first level, with planes standing still at these places and no more to come. */
function begin(changes: Partial<AirdropLevel>, ...xs: number[]) {
  const level = () => airdropLevel({ ...(levels as Record<number, AirdropLevel>)[101001], ...changes });
  tryLevel({ kind: GameTypeDef.AirdropRescue, folder: 'airdropRescue', level, seconds: 0.1 });
  const logic = stage.root.first(AirdropRescueGameLogic)!;
  // Planes are made by the logic's own timer, so the stage steps until there are enough. Infinity
  // then stops that timer, as it stays Infinity whatever is subtracted.
  while (logic.planes.length < xs.length) stage.step();
  logic.nextCreateTime = Infinity;
  for (const [i, plane] of logic.planes.entries()) {
    plane.speed = 0;
    plane.node.x = xs[i];
  }
  return logic;
}

// The band ends at 350, so the plane at 360 keeps its crate. Those at −200 and 0 use up both
// chances, and nothing is left for the one at 200.
test('a tap drops in the band only, in order, while chances last; a swipe drops nothing and is told so', () => {
  const logic = begin({ sourceNum: 2 }, 360, -200, 0, 200);
  const isTold = () => !!logic.node.child('remark');
  // Planes fly at least 320 above this start, beyond the reach of 250, so the swipe gets no
  // remark.
  touch(logic.node, { x: 0, y: 0 }, { x: 11, y: 0 });
  expect([logic.remainNum, isTold()]).toEqual([2, false]);
  touch(logic.planes[1].dropItem.node, { x: 0, y: 0 }, { x: 0, y: -90 });
  expect([logic.remainNum, isTold()]).toEqual([2, true]);
  // A fingertip that rolls out and back still taps.
  touch(logic.planes[1].dropItem.node, { x: 0, y: 0 }, { x: 8, y: 0 }, { x: 0, y: 0 });
  expect(logic.planes.map(({ isDroped }) => isDroped)).toEqual([false, true, true, false]);
  expect(logic.sourceLabel.text).toBe('剩余机会\n0/2');
});

// The camp's collider reaches from −68 to 188. At −125 a crate covers −169 to −81: it overlaps the
// cloth, which begins at −90, but not the collider.
test.each([
  ['wins in the camp', 60, 'shengli'],
  ['loses beside it', -250, 'shibai'],
  ['loses where it only touches a flag from outside', -125, 'shibai'],
])('the last crate %s', (_name, x, motion) => {
  const logic = begin({ sourceNum: 1, targetNum: 1 }, x);
  logic.planes[0].dropVelocityX = 0;
  const play = vi.spyOn(logic.character, 'play');
  touch(logic.node);
  stage.run(0.5);
  expect(LevelOutcome.isDecided).toBe(false);
  stage.run(2.5);
  expect(play.mock.calls).toEqual([[motion, false]]);
});

test('a crate that is dragged out of the camp counts no more', () => {
  const logic = begin({}, 60);
  touch(logic.node);
  stage.run(3);
  expect(logic.itemLabel.text).toBe('食物\n1/3');
  const { x, y } = logic.dropedItems[0].node;
  touch(logic.itemRoot, { x, y }, ...Array.from({ length: 40 }, () => ({ x: -230, y: y + 40 })));
  expect(logic.itemLabel.text).toBe('食物\n0/3');
});

test('a crate that is let go in full swing comes down where the finger was lifted', () => {
  const logic = begin({}, -250);
  touch(logic.node);
  stage.run(3);
  const { x, y } = logic.dropedItems[0].node;
  touch(logic.itemRoot, ...Array.from({ length: 16 }, (_, i) => ({ x: x + 20 * i, y: y + 10 * i })));
  stage.run(2);
  expect(logic.itemLabel.text).toBe('食物\n1/3');
});

test.each([
  ['too few are left', 4, true],
  ['enough are left, as one may still fetch the upper one', 3, false],
])('with the last crates piled up beside the camp the level is lost if %s', (_name, targetNum, isLost) => {
  // The floor is at 230 in the item layer, so the piled crates have their middles near 274, 362
  // and 450. Only the third is above fallY, which is 440 here.
  const logic = begin({ sourceNum: 3, targetNum }, -200, -200, -200);
  for (const plane of logic.planes) plane.dropVelocityX = 0;
  touch(logic.node);
  stage.run(4);
  expect(logic.dropedItems.filter(({ node }) => node.y > logic.fallY)).toHaveLength(1);
  expect(LevelOutcome.isDecided).toBe(isLost);
});
