/*
 * Translates a written move of a solution into a drag on the running game's columns, so that it
 * can be replayed by touch.
 */
import { stage } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { readMove } from '../../../kits/stackSort/model';
import { SpiderCardGameLogic } from './SpiderCardGameLogic';

/** Drags a column's whole run by the upper edge of its highest card. */
export function spiderWords(move: string): Solution {
  const { cols } = stage.root.first(SpiderCardGameLogic)!;
  const [from, to] = readMove(move).map((i) => cols[i]);
  // With a card width of 120 and a spacing of 40 the point is raised by 80 - 20 = 60.
  const grip = (from.cardWidth * 2) / 3 - from.spacingY / 2;
  const start = spotOf(from.node, { x: 0, y: from.getCardPosY(from.cardComs.length - from.runLength) + grip });
  // The index after the last card is the place where the run will land.
  return [{ drag: [start, spotOf(to.node, { x: 0, y: to.getCardPosY(to.cardComs.length) + grip })] }];
}
