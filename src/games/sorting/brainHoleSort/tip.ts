/*
 * Picks the tip builder by the key the level data carries, testing 'chains', 'oranges' and 'cups'
 * in turn; data with none of them is treated as stacks.
 */
import type { Node } from '../../../engine';
import { pourTip } from '../../../kits/pouring/pourTip';
import { stacksTip } from '../../../kits/stackSort/stacksTip';
import { chainTip } from '../common/chains/tip';
import { orangeTip } from '../common/oranges/tip';
import type { BrainHoleSortLevel } from './level';

export function brainHoleSortTip(level: Node, data: BrainHoleSortLevel): Node {
  if ('chains' in data) return chainTip(level, data);
  if ('oranges' in data) return orangeTip(level, data);
  if ('cups' in data) return pourTip(level, data.solution);
  return stacksTip(level, data.solution);
}
