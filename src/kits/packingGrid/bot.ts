import type { Node } from '../../engine';
import { tapGuide } from '../input/TapGuide';
import { tapOn } from '../replay/onStage';
import type { Bot } from '../replay/solution';
import { PackingGameLogic } from './PackingGameLogic';
import { quickChoice } from './quickPlayer';
import { thoughtfulChoice } from './thoughtfulPlayer';

/** The cell that a player taps now who wins this stage; none while it waits. */
function nextCell(logic?: PackingGameLogic): Node | undefined {
  const piece = logic?.isReady && (logic.level.lays ? thoughtfulChoice : quickChoice)(logic.grid);
  if (!piece || logic.field.viewOf(piece).upTag) return undefined;
  return logic.field.cellNode(logic.grid.cellOf(piece)!);
}

export const packingBot: Bot = () => {
  const cell = nextCell(PackingGameLogic.inst);
  return cell && [tapOn(cell)];
};

/** Points at each piece for the first box. */
export const packingGuide = (logic: PackingGameLogic): Node =>
  tapGuide(() => (logic.grid.curBoxIndex || logic.isChangePos ? undefined : nextCell(logic)));
