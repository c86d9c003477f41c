/*
 * Picks the builder for a level by its kind, and turns the moves of a stored solution into taps,
 * drags and waits on the live board.
 */
import type { Node } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { spotOf } from '../../../kits/replay/spotOf';
import { BBConfig } from './BBConfig';
import { BBCup } from './BBCup';
import type { BrainLevel } from './BBDef';
import { BBGameData2 } from './BBGameData2';
import { BBPointMgr } from './BBPointMgr';
import { BBRubLine } from './BBRubLine';
import { chaseLevel, rubWay } from './chaseLevel';
import { cupLevel } from './cupLevel';

export const burnBrainLevel = (level: BrainLevel, prefabId: number): Node =>
  'cups' in level ? cupLevel(level, prefabId) : chaseLevel(level, prefabId);

const pointSpot = (id: number) => spotOf(BBPointMgr.inst.points[id].node);

/** "3" goes to a point, "rub" rubs the painted line, "0,1,2" picks the cups of a round. */
export function burnBrainWords(move: string): Solution {
  // The comma alone marks a cup move, so a round has to pick at least two cups; a lone "3" is read
  // as a point.
  if (move.includes(',')) {
    const cups = BBGameData2.inst.node.all(BBCup);
    return [...move.split(',').map((i) => ({ tap: spotOf(cups[Number(i)].node) })), { wait: 0.8 }];
  }
  if (move !== 'rub') return [{ tap: pointSpot(Number(move)) }, { wait: 0.75 }];
  // There has to be a line with BBRubLine here, as its two points give the drag its way.
  const { pair } = BBConfig.inst.lines.find((line) => line.node.get(BBRubLine))!;
  return [{ drag: rubWay(pair.map(pointSpot)), for: 1 }];
}
