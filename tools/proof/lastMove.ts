import { stage } from '../../src/engine';
import { CountDown } from '../../src/flow/rules/CountDown';
import { playOut, type Run } from '../../src/kits/replay/playOut';
import { type Board, enterStage } from './game';
import { stageNames } from './stages';

/**
 * Whether the time takes a win. Who makes the last move in time has won, however long its pieces are on their way: so a
 * stage is played once to see when its last touch is over, and again with clocks that run out right then.
 */
export async function losesLastMove(board: Board, index: number): Promise<boolean> {
  const play = async (look: (clocks: CountDown[]) => Pick<Run, 'instead' | 'watch'>) => {
    const { root, played, proof } = await enterStage(board, index);
    const { solutions, words, bot, goal } = proof;
    const solution = solutions[stageNames(board)[index]];
    return playOut({ root: played, solution, words, bot, goal, ...look(root.all(CountDown)) });
  };
  let last = 0;
  let runsBefore = false;
  const first = await play((clocks) => {
    const times = clocks.map(({ timeCount }) => timeCount);
    let [inputs, heldUntil] = [0, 0];
    return {
      instead: (touch) => {
        // One that begins with the last move measures what comes of it: water, or somebody on his way.
        runsBefore = clocks.some(({ timeCount }, i) => timeCount < times[i]);
        heldUntil = stage.now + 1000 * (touch.for ?? 0);
        return touch;
      },
      watch: (steps) => {
        if (stage.touches.inputs !== inputs || stage.now <= heldUntil) last = steps;
        inputs = stage.touches.inputs;
      },
    };
  });
  if (!first.win || !runsBefore) return false;
  const second = await play((clocks) => ({
    watch: (steps) => {
      if (steps === last) for (const clock of clocks) clock.timeCount = 0;
    },
  }));
  return !second.win;
}
