/*
 * Plays whole levels on a small board and checks who wins, how long it takes and what becomes of
 * the wolf. `play` builds the level, overrides fields of its `DLPGameLogic1`, drags along the
 * given spots and hands back the outcome with the nodes to inspect.
 */
import { expect, onTestFinished, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Figure, type Node, type Props, stage } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { DLPGameLogic1 } from './DLPGameLogic1';
import { type DefenceBoard, drawlineClassifyLevel } from './level';

/**
 * Wolf and sheep both stand below the line between the posts at y = 0, so a stroke has to dip
 * between -120 and -400 to part them.
 */
const board: DefenceBoard = {
  ground: 'meadow',
  cast: 'sheep',
  posts: [
    [-300, 0],
    [300, 0],
  ],
  hunters: [[0, -120]],
  prey: [[0, -400]],
};
const [left, right] = board.posts;

function play(drag: readonly Spot[], values: Props<DLPGameLogic1> = {}, time = 0.5) {
  // The callback leaves the tree here, so that it can be read once the trial is over.
  let made!: Node;
  const level = () => {
    made = drawlineClassifyLevel(board);
    Object.assign(made.get(DLPGameLogic1)!, values);
    return made;
  };
  const { win, seconds } = tryLevel({
    kind: GameTypeDef.DrawlineClassify,
    folder: 'drawlineClassify',
    level,
    solution: [{ drag, for: time }],
  });
  const farmer = made.child('farmer')!.first(Figure)!.playing();
  // `time` is the length of the drag, so `after` leaves it out.
  return { win, after: seconds - time, wolf: made.find('players/hunter')!, farmer };
}

test('the rope hauls the wolf over the line, and the time runs out', () => {
  const { win, wolf, farmer } = play([left, [-120, -250], [120, -250], right], {}, 1.5);
  expect([win, farmer]).toEqual([true, 'shengli']);
  expect(wolf.y).toBeGreaterThan(40);
});

test('a wide screen has room to draw far outside the posts', () => {
  const { width, height } = stage;
  onTestFinished(() => stage.resize(width, height));
  stage.resize(1100, height);
  expect(play([left, [-500, -20], [-500, -250], [500, -250], [500, -20], right], {}, 2).win).toBe(true);
});

test('a wolf on the same side attacks after its delay', () => {
  const { win, after, wolf } = play([left, right]);
  expect([win, wolf.active]).toEqual([false, false]);
  expect(after).toBeGreaterThan(2.2);
});

test('without attacks the tight rope decides', () => {
  const { win, wolf } = play([left, right], { isNeedAttack: false });
  expect([win, wolf.active]).toEqual([false, true]);
});

test('not even a leaping finger draws through somebody', () => {
  // The origin is above the wolf, whose body ends near y = -120 + 52 = -68; the next spot, at
  // -260, lies beyond it.
  const waits = Array.from({ length: 10 }, (): Spot => [0, 0]);
  // The stroke waits above the wolf; had it gone through, it would now lie round it.
  const { wolf } = play([left, ...waits, [0, -260], [10, -260]], { isNeedAttack: false }, 0.2);
  expect(wolf).toMatchObject({ x: 0, y: -120 });
});
