import { GameTypeDef } from '../../../flow/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { fireFightBot } from './bot';
import { FireFightGameLogic } from './FireFightGameLogic';
import { fireFightLevel } from './level';
import type { FireFightLevel } from './things';

/** Holds the cannon where it stands. */
export const standingStill: Solution = [{ tap: [0, -450], for: 90 }];

/** Plays a fight without its opening, which needs the windows. For the maker and the tests. */
export function tryFight(data: FireFightLevel, solution: Solution, seed = 1) {
  const level = () => {
    const made = fireFightLevel(data, seed);
    made.get(FireFightGameLogic)!.opening = { show: (done) => done() };
    return made;
  };
  return tryLevel({ kind: GameTypeDef.FireFight, folder: 'fireFight', level, solution, bot: fireFightBot, seed });
}
