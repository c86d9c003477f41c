/*
 * Plays the levels of this game without a screen and checks how they end. tryLevel sets up a level
 * and performs the moves of a solution, then the cases look at its verdict or at the nodes left on
 * the stage. Since the stage is shared, whatever is examined afterwards belongs to the level tried
 * last. The cases cover hasty or unfinished solutions, the restart request of IronShow, the
 * friends' final pose and the touch handling of RailBlock.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Label, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { FriendShow } from './FriendShow';
import { IronShow } from './IronShow';
import { blockCollideLevel } from './level';
import levels from './levels.json';
import { RailBlock } from './RailBlock';
import { type BlockCollideLevel, waterLine } from './things';

const boards = levels as unknown as Record<number, BlockCollideLevel & { solution: Solution }>;

// The steps are indices into the board's own solution, so reordering its moves changes what these
// cases mean. A win of undefined stands for a level neither won nor lost when the time is up.
test.each<[string, number, steps: number[], boolean | undefined]>([
  ['the gate before the bridge', 99002, [2], false],
  ['the catapult without its net', 99003, [0, 2], false],
  ['one friend of two', 99005, [0, 1], undefined],
  ['one friend met, the other dropped', 99005, [0, 1, 2, 4], false],
  ['both friends', 99005, [0, 1, 2, 3, 4], true],
])('%s', (_, number, steps, win) => {
  const board = boards[number];
  const solution = steps.map((step) => board.solution[step]);
  const level = () => blockCollideLevel(board, number);
  expect(tryLevel({ kind: GameTypeDef.BlockCollide, folder: 'blockCollide', level, solution, seconds: 5 }).win).toBe(
    win,
  );
});

// Both draws start at x -160: one reaches -10 in a jerk, the other 10 at leisure. The verdict must
// be false, so a level still undecided after 8 seconds fails the test too.
test.each([
  [150, 0.3],
  [170, 2],
])('the catapult is not won by the upper block alone, drawn %s in %s s', (way, seconds) => {
  const board = boards[99003];
  const solution: Solution = [
    {
      drag: [
        [-160, 300],
        [-160 + way, 300],
      ],
      for: seconds,
    },
  ];
  const level = () => blockCollideLevel(board, 99003);
  expect(tryLevel({ kind: GameTypeDef.BlockCollide, folder: 'blockCollide', level, solution, seconds: 8 }).win).toBe(
    false,
  );
});

test.each<[string, Spot[], boolean]>([
  [
    'tugged back, the heavy ball rolls into the sea',
    [
      [-160, 300],
      [-50, 300],
      [-160, 300],
    ],
    true,
  ],
  [
    'thrown down as it should be, it also ends there',
    [
      [-160, 300],
      [75, 300],
    ],
    false,
  ],
])('%s: a word asks to begin anew only where nobody has been thrown', (_, drag, isAsked) => {
  const board = boards[99003];
  const solution: Solution = [...board.solution.slice(0, 2), { drag, for: 3 }];
  const level = () => blockCollideLevel(board, 99003);
  tryLevel({ kind: GameTypeDef.BlockCollide, folder: 'blockCollide', level, solution, seconds: 6 });
  // IronShow looks for the rider only half a second after the ball has sunk, and again until it
  // lies still, so the word needs this extra time.
  stage.run(2);
  // Without this, the case that expects no word would also pass if the ball had never reached the
  // water.
  expect(stage.root.first(IronShow)!.node.y).toBeLessThan(waterLine);
  expect(LevelRoot.inst.levelNode!.child('hopeless') !== undefined).toBe(isAsked);
});

test('who came rolling faces the player once they have met', () => {
  const board = boards[99001];
  const level = () => blockCollideLevel(board, 99001);
  tryLevel({ kind: GameTypeDef.BlockCollide, folder: 'blockCollide', level, solution: board.solution, seconds: 5 });
  stage.run(0.6);
  for (const { node } of stage.root.all(FriendShow)) {
    // The body keeps the angle it rolled to, and the look turns against it. Only the sum is what
    // the player sees, and the cosine accepts whole turns: 360 degrees count as upright.
    const turned = node.angle + node.child('look')!.angle;
    expect(Math.cos((turned * Math.PI) / 180)).toBeCloseTo(1, 2);
  }
});

// In both cases the finger ends where it went down, so the block is wanted where it was. Only the
// way between, 4 units or 100, tells a tap from a drag.
test.each([
  ['a tap asks for a drag', [4, 0], '拖一拖'],
  ['not a finger that has drawn the block out and back', [100, 0], undefined],
])('%s', (_, way, word) => {
  const level = () => blockCollideLevel(boards[99001], 99001);
  tryLevel({ kind: GameTypeDef.BlockCollide, folder: 'blockCollide', level, solution: [], seconds: 0 });
  const { x, y } = stage.root.first(RailBlock)!.node.worldPlace;
  const finger = stage.finger().down(x, y);
  for (const dx of way) {
    finger.move(x + dx, y);
    stage.run(0.1);
  }
  finger.up();
  stage.run(0.6);
  expect(LevelRoot.inst.root.child('remark')?.first(Label)?.text).toBe(word);
});

test('a block that is held as a call comes stays where it is', () => {
  const level = () => blockCollideLevel(boards[99001], 99001);
  tryLevel({ kind: GameTypeDef.BlockCollide, folder: 'blockCollide', level, solution: [], seconds: 0 });
  const block = stage.root.first(RailBlock)!.node;
  const { x, y } = block.worldPlace;
  const finger = stage
    .finger()
    .down(x, y)
    .move(x + 100, y);
  // At 18 units a step, the 100 units take six steps. That is also beyond the 45 within which a
  // block let go would return to the start of its rail.
  stage.run(0.3);
  finger.cancel();
  stage.run(0.3);
  expect(block.worldPlace.x).toBeCloseTo(x + 100);
});
