/*
 * Checks that the marks on a printed sheet suffice to win: they are turned into taps and drags and
 * played on a freshly entered stage.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { playOut } from '../src/kits/replay/playOut';
import { enterStage, silence } from '../tools/proof/game';
import { markedSteps } from '../tools/sheet/markedSteps';

silence();

// The later moves of these ask for what the first ones free or bring along.
test.each([
  ['BrainHoleSort', 2],
  ['ClassSort', 2],
  ['GiveChange', 1],
  ['JigsawPuzzle', 7],
  ['PiecingShape', 7],
  ['SearchMaster', 1],
] as const)('whoever touches what the marks of a sheet show wins %s %i', async (game, level) => {
  const board = { kind: GameTypeDef[game], level };
  const steps = await markedSteps(board, 0);
  // Takes the first way of a step; a step with taps touches its first point that often, any other
  // drags along the whole way.
  const solution = steps.map(({ ways: [way], taps }) => (taps ? { tap: way[0], times: taps } : { drag: way }));
  const { played: root } = await enterStage(board, 0);
  expect(playOut({ root, solution }).win).toBe(true);
});
