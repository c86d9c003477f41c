import type { Solution } from '../../../../kits/replay/solution';
import { type CountingLevel, rulesOf } from './parts';
import { chances, mean, most } from './rule';

/** For makers: the duel with its solution, if good play always wins it and blind play wins at most `luck` of the time. */
export function proven<L extends CountingLevel>(level: L, luck = 0.25): L & { solution: Solution } {
  const chance = (choose: (list: number[]) => number) =>
    chances(rulesOf(level), choose)[level.aiFirst ? 'computerAt' : 'playerAt'](level.amount);
  if (chance(most) < 1) throw new Error(`${JSON.stringify(level)} can't always be won.`);
  if (chance(mean) > luck) throw new Error(`${JSON.stringify(level)} is won blindly: ${chance(mean)}`);
  return { ...level, solution: [{ bot: 20 }] };
}
