import { stage } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { CrazyCutColider } from './CrazyCutColider';
import { CrazyCutGameLogic } from './CrazyCutGameLogic';

const finger = [0, -300] as const;
/** A press lands this much later; the player lets go so much before the item's end. */
const early = 0.13;

/** Presses only once it sees an item under the knife, and lets go in time. */
export function chopper(): Solution | undefined {
  const logic = stage.root.first(CrazyCutGameLogic);
  if (!logic?.loop) return undefined;
  if (!logic.firstTouch) return [{ tap: finger }];
  const seconds = logic.node.first(CrazyCutColider)!.lengthLeft / logic.curConveyorSpeed - early;
  return seconds > 0.04 ? [{ tap: finger, for: seconds }] : undefined;
}
