import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { blockCollideLevel } from './level';
import levels from './levels.json';
import type { BlockCollideLevel } from './things';

const boards = levels as unknown as Record<number, BlockCollideLevel & { solution: Solution }>;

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
