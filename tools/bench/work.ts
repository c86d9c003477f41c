import { GameTypeDef } from '../../src/core/catalogue/GameTypeDef';
import { playOut } from '../../src/kits/replay/playOut';
import { registerAll } from '../../src/start/registry';
import { ownBoards } from '../proof/boards';
import { type Board, enterStage, silence } from '../proof/game';
import { stageNames } from '../proof/stages';
import type { Measure } from './measure';

/** Games whose levels are piles of moving bodies. */
const heavy = new Set([
  GameTypeDef.CutPaving,
  GameTypeDef.BallSeparate,
  GameTypeDef.FullBall,
  GameTypeDef.CrocodileCandy,
]);

/** Milliseconds of work in one frame while a level's last stage is played by its solution. A bot's thinking counts too. */
async function frameWork(board: Board): Promise<number> {
  const stages = stageNames(board);
  const { played, proof } = await enterStage(board, stages.length - 1);
  const { solutions, words, bot, goal } = proof;
  const begun = performance.now();
  const { seconds } = playOut({ root: played, solution: solutions[stages.at(-1)!], words, bot, goal, seconds: 10 });
  return (performance.now() - begun) / (60 * seconds);
}

/** The first, a middle and the last level of each game, played without a screen. */
export async function work(): Promise<Measure[]> {
  const { error, log } = console;
  silence();
  registerAll();
  const slowest = new Map<boolean, { board: Board; value: number }>();
  const boards = ownBoards();
  for (const kind of new Set(boards.map((board) => board.kind))) {
    const levels = boards.filter((board) => board.kind === kind);
    const isHeavy = heavy.has(kind);
    for (const board of [levels[0], levels[levels.length >> 1], levels.at(-1)!]) {
      // The first time, the program is still being compiled.
      await frameWork(board);
      const value = await frameWork(board);
      if (value > (slowest.get(isHeavy)?.value ?? 0)) slowest.set(isHeavy, { board, value });
    }
  }
  Object.assign(console, { error, log });
  return [...slowest].map(([isHeavy, { board, value }]) => ({
    what: `work of one frame, slowest in ${GameTypeDef[board.kind]} ${board.level}`,
    value,
    bar: isHeavy ? 4 : 2,
    unit: 'ms',
  }));
}
