import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { tryLevel } from '../../../kits/makers/trial';
import type { Bot, Solution } from '../../../kits/replay/solution';
import { fieldNow, fireFightBot, lanesOf } from './bot';
import { FFConstant } from './FFDef';
import { FireFightGameLogic } from './FireFightGameLogic';
import { fireFightLevel } from './level';
import { cannonY, type FireFightLevel } from './things';

/** Holds the cannon where it stands. */
export const standingStill: Solution = [{ tap: [0, -450], for: 90 }];

/**
 * A person without much practice: looks at the field first, for some seconds, then aims at the middle of the best lanes,
 * misses it by up to a thumb, stays there for more than a second and follows a drifting gate more or less.
 */
export function casual(seed: number, look: number): Bot {
  const random = seeded(seed);
  let hasLooked = false;
  return () => {
    const now = fieldNow();
    if (!now) return;
    if (!hasLooked) {
      hasLooked = true;
      return [{ wait: look }];
    }
    const lanes = lanesOf(now);
    const most = Math.max(...lanes.map(({ worth }) => worth));
    const good = lanes.filter(({ worth }) => worth > most - 0.3);
    const { x, gates } = good[Math.floor(good.length / 2)];
    const from = x + 50 * (random() - random());
    const seconds = 1.1 + 1.1 * random();
    const drift = (gates[0]?.velocity.x ?? 0) * FFConstant.VelocityMul * seconds * random();
    const inside = (at: number) => Math.max(-320, Math.min(320, at));
    const way = [from, from + drift].map((at) => [inside(at), -cannonY] as const);
    return [{ drag: way, for: seconds }, { wait: 0.3 }];
  };
}

/** Plays a fight without its opening, which needs the windows. For the maker and the tests. */
export function tryFight(data: FireFightLevel, solution: Solution, seed = 1, bot: Bot = fireFightBot) {
  const level = () => {
    const made = fireFightLevel(data, seed);
    made.get(FireFightGameLogic)!.opening = { show: (done) => done() };
    return made;
  };
  return tryLevel({ kind: GameTypeDef.FireFight, folder: 'fireFight', level, solution, bot, seed });
}
