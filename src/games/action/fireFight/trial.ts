import { seeded } from '../../../engine';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { fireFightBot } from './bot';
import { FireFightGameLogic } from './FireFightGameLogic';
import { fireFightLevel } from './level';
import type { FireFightLevel } from './things';

/** Holds the cannon where it stands. */
export const standingStill: Solution = [{ tap: [0, -450], for: 90 }];

/** Fires all the time, from anywhere, without a look at the gates. */
export function spraying(seed: number): Solution {
  const random = seeded(seed);
  return Array.from({ length: 70 }, () => ({ tap: [640 * random() - 320, -450] as const, for: 0.3 + random() }));
}

/** Plays a fight without its opening, which needs the windows. For the maker and the tests. */
export function tryFight(data: FireFightLevel, solution: Solution, seed = 1) {
  const level = () => {
    const made = fireFightLevel(data, seed);
    made.get(FireFightGameLogic)!.opening = { show: (done) => done() };
    return made;
  };
  return tryLevel({ kind: GameTypeDef.FireFight, folder: 'fireFight', level, solution, bot: fireFightBot, seed });
}
