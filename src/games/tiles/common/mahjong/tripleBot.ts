import { stage } from '../../../../engine';
import { LevelOutcome } from '../../../../flow/rules/LevelOutcome';
import type { Bot } from '../../../../kits/replay/solution';
import { spotOf } from '../../../../kits/replay/spotOf';
import type { PileTile } from './PileTile';
import { TripleStage } from './TripleStage';

/** The quick player that every deal was tried with, once the tiles have come to rest. */
export const tripleBot: Bot = () => {
  const logic = stage.root.first<TripleStage<PileTile<unknown>>>(TripleStage);
  const tile = logic?.isAtRest && !LevelOutcome.isDecided ? logic.nextTile : undefined;
  return tile && [{ tap: spotOf(tile.node) }];
};
