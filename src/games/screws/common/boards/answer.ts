import { assign, type Node, node } from '../../../../engine';
import { type Step, stepMarks } from '../../../../kits/tips/solutionMarks';
import { stillOf } from '../../../../kits/tips/stillOf';
import { asWay, size } from '../../../../kits/tips/tipPicture';
import { readMove, type ScrewBoard } from './board';

/** So many taps break a cracked screw. */
const tapsToBreak = 6;

/** The board as it began, and each screw on its way to another hole. */
export function answerPicture(level: Node, { holes, solution }: ScrewBoard): Node {
  const steps = solution.flatMap((move): Step[] => {
    if (typeof move !== 'string') return [];
    const way = readMove(move).map((hole) => holes[hole]);
    return [{ ways: [way], taps: way.length > 1 ? 2 : tapsToBreak }];
  });
  const board = assign(stillOf(level.child('levelNode')!), { y: 0 });
  const view = node('view', { scale: 0.78 }, [board, stepMarks(steps)]);
  return asWay(node('tip', {}, [node('frame', { y: size.height / 2, size: [size.width, size.height] }, [view])]));
}
