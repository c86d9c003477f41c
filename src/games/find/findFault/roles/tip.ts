import { assign, type Node } from '../../../../engine';
import { ring } from '../../../../kits/tips/solutionMarks';
import { solvedTip } from '../../../../kits/tips/tipPicture';
import { FindRoleLayerLogic } from './FindRoleLayerLogic';
import type { RoleLevel } from './level';

/** Round the whole figure, within the cabinet's frame. */
const [across, upright] = [208, 392];

/** The cabinet with each band slid to its right picture, and a ring round the figure that they make. */
export function roleTip(level: Node, { answer }: RoleLevel): Node {
  const { x, y } = level.child('window')!;
  const solve = (copyOf: (piece: Node) => Node) => {
    for (const [band, { node: layer }] of level.all(FindRoleLayerLogic).entries())
      for (const [k, cell] of layer.children.entries()) {
        assign(copyOf(cell), { x: -layer.x, active: k === answer[band] });
        // Some don't keep still.
        copyOf(cell.children[0]).x = 0;
      }
  };
  return solvedTip(level, solve, ring([x, y], across, upright));
}
