/*
 * Plays the player's side by tapping the key with the best count. It returns undefined, and so
 * taps nothing, while there is no tally, nothing is left, the other side is acting or the keys are
 * locked.
 */
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import type { Solution } from '../../../../kits/replay/solution';
import { TurnSeats } from '../turns/TurnSeats';
import { tapOn } from '../turns/touch';
import { CountKey } from './CountKey';
import { bestCount } from './rule';
import { Tally } from './Tally';

/** Presses the best key whenever it is the player's turn. */
export function countingBot(): Solution | undefined {
  const level = LevelRoot.inst.levelNode;
  const tally = level?.first(Tally);
  if (!tally?.left || tally.node.first(TurnSeats)!.acting !== 'player') return undefined;
  const keys = tally.node.child('keys')!.all(CountKey);
  // The row is switched as a whole, so the first key speaks for the others.
  if (!keys[0].isOn) return undefined;
  const count = bestCount(tally.left, tally.rules);
  return tapOn(keys.find(({ units }) => units === count)!.node);
}
