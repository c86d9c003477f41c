/*
 * Plays by planning a whole win on the open cabinets and tapping only its first move. Nothing is
 * kept between calls, so each plan starts from the board as it lies.
 */
import { stage } from '../../../engine';
import type { Bot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import type { Cabinet } from './Cabinet';
import { GSKHGameLogic } from './GSKHGameLogic';
import { quickWin } from './model';

/** The quick player's moves from the board as it lies. */
export function planOf({ cabList, queue }: GSKHGameLogic): Cabinet[][] {
  // quickWin counts cabinets within this filtered list, so its moves must be read back through
  // open, not cabList.
  const open = cabList.filter((cab) => cab.isTouch);
  return (
    quickWin(
      open.map((cab) => cab.idList),
      queue,
    ) ?? []
  ).map((move) => move.map((i) => open[i]));
}

export const kongBot: Bot = () => {
  const logic = stage.root.first(GSKHGameLogic);
  if (!logic?.cabList.length) return undefined;
  if (logic.isMasked) return [{ wait: 0.2 }];
  return planOf(logic)[0]?.map((cab) => ({ tap: spotOf(cab.node), at: 0 }));
};
