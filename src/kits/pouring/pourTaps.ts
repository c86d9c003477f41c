import type { Node } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import type { Solution, Spot } from '../replay/solution';
import { readMove } from '../stackSort/model';
import { PourWaterEvent } from './PourWaterEvent';

/** The touches for a pour "3>5": both cups are tapped, and the next one waits for its end. */
export function pourTaps(move: string, cups: Node): Solution {
  const taps = readMove(move).map((index) => {
    const { x, y } = LevelRoot.inst.levelNode!.toLocal(cups.children[index].worldPlace);
    return { tap: [x, y] as Spot };
  });
  // A level's cups take touches a moment after it has begun.
  return [{ wait: 0.1 }, ...taps, { wait: PourWaterEvent.EndPourWater }];
}
