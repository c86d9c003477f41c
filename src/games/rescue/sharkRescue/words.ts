/*
 * Turns one written move into a drag from the block's spot to one that many cells away, so the
 * level must already be on stage.
 */
import { stage } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { moveOf } from './model';
import { pitch } from './SREventDef';
import { Direction } from './SRMoveBlock';
import { SRMoveBlockMgr } from './SRMoveBlockMgr';

export function words(move: string): Solution {
  const [i, cells] = moveOf(move);
  const { node, direction } = stage.root.first(SRMoveBlockMgr)!.blocks[i];
  // On stage y grows upwards, while cells count downwards.
  const way = direction === Direction.Horizontal ? { x: pitch * cells, y: 0 } : { x: 0, y: -pitch * cells };
  return [{ drag: [spotOf(node), spotOf(node, way)] }];
}
