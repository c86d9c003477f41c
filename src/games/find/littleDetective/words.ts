import type { Solution, Spot } from '../../../kits/replay/solution';
import { LittleDetectiveGameLogic } from './LittleDetectiveGameLogic';

/** The middle of a part of the scene. */
function spotOf(path: string): Spot {
  const { node } = LittleDetectiveGameLogic.inst;
  const { x, y, width, height } = node.find(path)!.worldBox();
  const middle = node.toLocal({ x: x + width / 2, y: y + height / 2 });
  return [middle.x, middle.y];
}

/** "tap map", "twice shujia", "drag zhang she", "up atm", "type 7946". */
export function detectiveWords(move: string): Solution {
  const [verb, what, where] = move.split(' ');
  if (verb === 'type') return [...what].map((digit) => ({ tap: spotOf(`pad/num${digit}`) }));
  const from = spotOf(what);
  if (verb === 'drag') return [{ drag: [from, spotOf(where)] }];
  if (verb === 'up') return [{ drag: [from, [from[0], from[1] + 50]] }];
  return [{ tap: from, times: verb === 'twice' ? 2 : 1 }];
}
