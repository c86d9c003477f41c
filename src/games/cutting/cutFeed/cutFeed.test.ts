/*
 * Plays small levels through tryLevel with given strokes, then checks the outcome and the state
 * left in CutFeedGameLogic.inst. The outcome is true, false, or undefined while the round is still
 * open.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { distance, pointInPolygon } from '../../../engine/geometry';
import { RigidBody } from '../../../engine/physics';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move } from '../../../kits/replay/solution';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { type FeedLevel, feedLevel } from './level';
import { groundY } from './things';

// A square from −264 to 264.
const plain: FeedLevel = {
  ground: { food: 'chocolate', radius: 300, at: [0, groundY] },
  walkers: [
    ['snail', -180, 0],
    ['snail', -60, 100],
  ],
  need: 30,
  show: 'cheer',
};
const down = (x: number, from = 300, to = -290): Move => ({
  drag: [
    [x, groundY + from],
    [x, groundY + to],
  ],
  for: 0.1,
});
const play = (data: Partial<FeedLevel>, solution: Move[], seconds: number, watch?: () => void) =>
  tryLevel({
    kind: GameTypeDef.CutFeed,
    folder: 'cutFeed',
    level: () => feedLevel({ ...plain, ...data }, 1),
    solution,
    seconds,
    watch,
  }).win;

// The square is 528 wide: a cut at 132 takes a quarter of it, and 25 of the 30 bits needed make 83
// percent. A second cut at 60 brings the loss to 204 of 528, over 38 hundredths, which is enough.
test.each<[string, Move[], boolean | undefined, string]>([
  ['a quarter of the ground is 25 bits', [down(132)], undefined, '83'],
  ['cuts add up to a full box', [down(132), down(60)], true, '100'],
  ['a walker that is cut off loses', [down(-120)], false, '0'],
  ['a stroke beside the ground does nothing', [down(320)], undefined, '0'],
])('%s', (_, solution, win, shown) => {
  expect(play({}, solution, 4)).toBe(win);
  expect(CutFeedGameLogic.inst.proLabel.text).toBe(shown);
});

test.each(['feast', 'leave'] as const)('the show "%s" ends in the win', (show) => {
  expect(play({ show }, [down(60)], 9)).toBe(true);
});

test('walkers bump into each other, stay on a narrow rest of ground, and keep their pace', () => {
  const walkers = [
    ['bee', -236, 0],
    ['bee', -236, 120],
    ['bee', -236, -120],
  ] as const;
  // Gathered over the run, as a walker out of bounds for a moment would not show at the end.
  let strays = 0;
  let nearest = 99;
  const count = () => {
    const { movesNode, splitter } = CutFeedGameLogic.inst;
    const all = movesNode.children;
    strays += all.filter((one) => !pointInPolygon(one, splitter.ground)).length;
    nearest = Math.min(nearest, ...all.flatMap((a, i) => all.slice(0, i).map((b) => distance(a, b))));
  };
  // The cut leaves a strip 74 wide and yields about 86 hundredths, short of 99, so the round stays
  // open.
  expect(play({ walkers, need: 99 }, [down(-190)], 6, count)).toBeUndefined();
  expect(strays).toBe(0);
  // Bodies of radius 25 touch with their middles about 50 apart, so the two bounds say that
  // walkers met without sinking deep into each other.
  expect(nearest).toBeGreaterThan(40);
  expect(nearest).toBeLessThan(60);
  for (const walker of CutFeedGameLogic.inst.movesNode.children) {
    const { x, y } = walker.get(RigidBody)!.velocity;
    expect(Math.hypot(x, y)).toBeGreaterThan(100);
  }
});
