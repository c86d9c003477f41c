import type { Node } from '../../../engine';
import { stacksTip } from '../../../kits/stackSort/stacksTip';
import { openingTip } from '../../../kits/tips/openingTip';
import { chainTip } from '../common/chains/tip';
import { orangeTip } from '../common/oranges/tip';
import type { BrainHoleSortLevel } from './level';
import { pourWords } from './pouring/level';

export function brainHoleSortTip(level: Node, data: BrainHoleSortLevel): Node {
  if ('chains' in data) return chainTip(level, data);
  if ('oranges' in data) return orangeTip(level, data);
  if ('cups' in data) return openingTip(level, data.solution, pourWords);
  return stacksTip(level, data.solution);
}
