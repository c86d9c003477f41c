/*
 * Asks the map for its next quick move and returns it as a gesture on the screen: a tap, or a drag
 * when the tile must be pushed first.
 */
import type { Bot } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import MajiangMoveLevel from './MajiangMoveLevel';

/** The quick player that every deal was tried with. */
export const majiangBot: Bot = () => {
  const board = MajiangMoveLevel.Inst;
  const move = board?.pokerMap.quickMove();
  if (!board || !move) return undefined;
  const { view } = board;
  const { row, col } = move.removeList[0];
  const from = spotOf(view.pokerRoot, view.placeOf({ row, col }));
  if (!move.push) return [{ tap: from }];
  const { info, steps } = move.push;
  // From row 2, column 3, a way of [1, 0] with 2 steps ends at column 5.
  const to = view.placeOf({ row: row + info.way[1] * steps, col: col + info.way[0] * steps });
  return [{ drag: [from, spotOf(view.pokerRoot, to)], for: 0.15 }];
};
