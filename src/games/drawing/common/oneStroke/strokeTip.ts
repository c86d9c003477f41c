import type { Node } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';
import { stepMarks, strokeSteps } from '../../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../../kits/tips/tipPicture';

/** A stroke that meets itself can't be read as one line: this tip draws it on the board. */
export const strokeTip = (level: Node, board: Node, way: readonly Spot[]): Node =>
  solvedTip(level, (copyOf) => {
    const copy = copyOf(board);
    copy.child('hand')?.destroy();
    copy.child('trace')?.destroy();
    copy.add(stepMarks(strokeSteps(way)));
  });
