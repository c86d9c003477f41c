import type { Node } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';
import { solutionMarks } from '../../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../../kits/tips/tipPicture';

/** A stroke that meets itself can't be read as one line: this tip shows it as numbered arrows on the board. */
export const stepsTip = (level: Node, board: Node, steps: readonly (readonly Spot[])[]): Node =>
  solvedTip(level, (copyOf) => {
    const copy = copyOf(board);
    copy.child('hand')?.destroy();
    copy.child('trace')?.destroy();
    copy.add(solutionMarks(steps.map((drag) => ({ drag }))));
  });
