/*
 * Plays small boards through the real stage and checks wins, messages and the tool. `play` builds
 * a board from a string, replays moves on it and returns the outcome with the messages told. The
 * boards use edge ids 0 up, 1 left, 2 down and 3 right.
 */
import { expect, test } from 'vitest';
import { enter, startedWith } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import bundle from './bundle';
import { EBBlockRoot } from './EBBlockRoot';
import { EliminateBlocksRootLogic } from './EliminateBlocksRootLogic';
import { blocksRoot, blocksStage, blocksWords } from './level';

const begin = () => startedWith(bundle, 'bundleEliminateBlocks', 'eliminateBlocks');

/**
 * Rows are split at the slash, so '22/00' is a board of 2 by 2. Stage number 2 keeps out the guide
 * hand, which belongs to stage 1.
 */
function play(rows: string, solution: Solution) {
  const told = begin();
  const level = () => blocksStage({ rows: rows.split('/'), edgeIds: [0, 1, 2, 3] }, 2);
  const game = { kind: GameTypeDef.EliminateBlocks, folder: 'eliminateBlocks', root: blocksRoot, words: blocksWords };
  return { told, ...tryLevel({ ...game, level, solution, seconds: 1 }) };
}

// On the coloured frame.
const thumb: Spot = [0, -355];
const swipe: Spot[] = [
  [0, 0],
  [-99, 0],
];

// Trace of '303': right removes the outer 3 and leaves 3 and 0 against that edge. Up removes the
// 0, and a second right takes the last 3.
test.each<[string, string, Solution, true | undefined]>([
  ['a run goes across gaps', '3.3/.../...', ['right'], true],
  ['another colour shields what lies behind it', '303/.../...', ['right', 'up'], undefined],
  ['until it has gone', '303/.../...', ['right', 'up', 'right'], true],
  ['a tap is a swipe to the right', '3./..', [{ tap: [0, 0] }], true],
  ['a thumb on the frame keeps no finger from the blocks', '.1/..', [{ drag: [thumb, thumb], with: swipe }], true],
  [
    'a swipe during a slide is dropped',
    '1../.../...',
    [
      { tap: [0, 0] },
      {
        drag: [
          [0, 0],
          [-99, 0],
        ],
        for: 0.04,
        at: 0.08,
      },
    ],
    undefined,
  ],
])('%s', (_, rows, moves, win) => expect(play(rows, moves).win).toBe(win));

/**
 * Falls within a slide: from the left column to the right one is 380 units, which takes 0.2 s at
 * 1900 a second.
 */
const another = { drag: swipe, for: 0.04, at: 0.08 };

test.each<[string, string, Solution[number], boolean]>([
  ['another swipe', '1../.../...', another, true],
  ['the second half of a double tap', '1../.../...', { tap: [0, 0], at: 0.08 }, false],
  ['a swipe after the one that clears the board', '3../.../...', another, false],
])('whether %s during a slide is told to wait', (_, rows, move, isTold) => {
  play(rows, [{ tap: [0, 0] }, move]);
  expect(LevelRoot.inst.root.child('notYet') !== undefined).toBe(isTold);
});

// The board is full, and no block faces its own colour: the 2s are on top under edge 0, the 0s at
// the bottom over edge 2. Both swipes end in the same jam.
test('a jam is told once', () => expect(play('22/00', ['left', 'right']).told).toHaveLength(1));

test('the tool turns clockwise, one turn at a time, and a stage that ends frees it', () => {
  const told = begin();
  enter(GameTypeDef.EliminateBlocks);
  const root = stage.root.first(EliminateBlocksRootLogic)!;
  const grid = stage.root.first(EBBlockRoot)!;
  const [up, left, down, right] = grid.edgeIds;
  root.onClickRotate();
  root.onClickRotate();
  // The second click came during the first turn, so the tool was asked for once.
  expect(told).toEqual(['消灭方块旋转']);
  expect(grid.edgeIds).toEqual([left, down, right, up]);
  // Destroying the level disables the frame, which then calls `rotateFinish` in the middle of its
  // turn.
  root.levelNode!.destroy();
  expect(root.isRotating).toBe(false);
});
