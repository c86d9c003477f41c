import { stage } from '../../../engine';
import type { Bot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { MahjongLineGameLogic } from './MahjongLineGameLogic';

/** The quick player that every deal was tried with. */
export const linkBot: Bot = () => {
  const logic = stage.root.first(MahjongLineGameLogic);
  const tile = logic?.isAtRest ? logic.nextTile : undefined;
  return tile && [{ tap: spotOf(tile.node) }];
};
