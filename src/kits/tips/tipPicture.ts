import { Mask, type Node, node } from '../../engine';
import type { Solution } from '../replay/solution';
import { solutionMarks } from './solutionMarks';
import { stillOf } from './stillOf';

/** The part of a level that lies between the keys, in the level's space. */
const board = { y: -12, width: 750, height: 1004 };
/** The picture's place in the tip window. */
const size = { width: 550, height: 736 };

/**
 * A small copy of a level as it stands, with its solution on top. It stands on the middle of its lower edge. Take it
 * before the player has changed anything: the solution begins at the beginning.
 */
export function tipPicture(level: Node, solution: Solution, words?: (move: string) => Solution): Node {
  const scale = size.height / board.height;
  const still = stillOf(level);
  Object.assign(still, { x: 0, y: 0 });
  return node('tip', {}, [
    node('frame', { y: size.height / 2, size: [size.width, size.height] }, [
      new Mask(),
      node('view', { y: -board.y * scale, scale }, [still, solutionMarks(solution, words)]),
    ]),
  ]);
}
