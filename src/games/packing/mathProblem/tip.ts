import type { Node } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { BlockFace } from '../../../kits/slideMerge/BlockFace';
import { slideWords } from '../../../kits/slideMerge/stage';
import { solutionMarks } from '../../../kits/tips/solutionMarks';
import { asWay, solvedTip } from '../../../kits/tips/tipPicture';

/** The swipes over the whole board, of which the level itself still pops up one block after the other. */
export const slideTip = (level: Node, { solution = [] }: Solved): Node =>
  asWay(
    solvedTip(
      level,
      (copyOf) => {
        for (const { node } of level.all(BlockFace)) Object.assign(copyOf(node), { scale: 1, opacity: 255 });
      },
      solutionMarks(solution, slideWords),
    ),
  );
