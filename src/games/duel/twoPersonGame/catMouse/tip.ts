/*
 * Turns a level's solution into steps for a moving tip. It replays the moves on its own record of
 * the places and lets the mouse reply through mouseAnswer. Pieces are numbered as in the array
 * given to movingTip: the hunters in the order of cats, then the mouse.
 */
import type { Node } from '../../../../engine';
import type { Solved } from '../../../../kits/gameBundle';
import type { Spot } from '../../../../kits/replay/solution';
import { movingTip } from '../../../../kits/tips/movingTip';
import type { Step } from '../../../../kits/tips/solutionMarks';
import { mouseAnswer } from './chase';
import type { CatMouseLevel } from './level';
import { standsAbove } from './pieces';
import { TwoPersonGameGameLogic } from './TwoPersonGameGameLogic';

/** Each step is a move and the mouse's answer. */
export function catMouseTip(level: Node, { cats, mouse, mouseWays, solution = [] }: CatMouseLevel & Solved): Node {
  const { catNodeArr, mouseNode, posNode } = level.get(TwoPersonGameGameLogic)!;
  const standing = (place: number) => {
    const { x, y } = posNode.children[place];
    return { x, y: y + standsAbove };
  };
  const spotOf = (place: number): Spot => [standing(place).x, standing(place).y];
  // A copy, since the replay overwrites it and the level's own list must stay as it is.
  const hunters = [...cats];
  let runner = mouse;
  const steps = solution.map((move): Step => {
    const [from, to] = String(move).split('>').map(Number);
    const piece = hunters.indexOf(from);
    hunters[piece] = to;
    const answer = mouseAnswer(mouseWays[runner], (place) => !hunters.includes(place));
    // A mouse without an answer stays where it is. Place 0 is a real answer, hence ?? and not ||.
    runner = answer ?? runner;
    return {
      ways: [[spotOf(from), spotOf(to)]],
      taps: 1,
      moves: [{ piece, to: standing(to) }],
      settles: [{ piece: cats.length, to: standing(runner) }],
    };
  });
  return movingTip(level, [...catNodeArr, mouseNode], steps);
}
