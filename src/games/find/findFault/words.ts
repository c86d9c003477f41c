import { stage } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { FindFaultGameLogic } from '../common/faults/FindFaultGameLogic';
import { roleWords } from './roles/level';

/** "all" taps everything that is to be found in a room; the other moves are those of the hidden roles. */
export function findFaultWords(move: string): Solution {
  if (move !== 'all') return roleWords(move);
  const { gridNode } = stage.root.first(FindFaultGameLogic)!;
  return gridNode.children.map(({ x, y }) => ({ tap: [x, y] }));
}
