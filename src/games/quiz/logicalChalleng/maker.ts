import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { draft, type Found, hardness, levelOf, solved } from '../common/river/drafts';
import { RCGameType, RCSpace, type RiverLevel } from '../common/river/RCDef';
import { isBankSafe } from '../common/river/solver';
import { LogicalChallengLevelConfigJson } from './LogicalChallengLevelConfig.json';

const modes = [RCGameType.称重, RCGameType.克制, RCGameType.平衡, RCGameType.抓捕, RCGameType.配对];
const crossings = [3, 5, 5, 5, 7, 7, 7, 9, 9, 11];

/** A crossing that somebody has begun: some are across already, and one of those has to come back. */
function halfDone(mode: RCGameType, length: number, dice: Dice): Found | undefined {
  const whole = draft(mode, dice);
  const passengers = whole.passengers.map((one) => (dice.chance(0.3) ? { ...one, across: true } : one));
  const banks = [true, undefined].map((side) => passengers.filter((one) => one.across === side));
  if (passengers.length > length + 2 || !banks.every((bank) => bank.length && isBankSafe(whole, bank)))
    return undefined;
  const found = solved({ ...whole, passengers, drag: 'free' });
  const fetches = found?.trips.some(({ ids }) => ids.some((id) => passengers[id].across));
  return fetches && found?.trips.length === length ? found : undefined;
}

export function make(): Record<string, RiverLevel> {
  const entries = LogicalChallengLevelConfigJson.map(({ prefabId }, i) => {
    const dice = new Dice(seeded(seedOf(77, i)));
    const found = Array.from(
      { length: 1500 },
      () => halfDone(modes[i % modes.length], crossings[i], dice) ?? [],
    ).flat();
    if (!found.length) throw new Error(`Level ${i + 1}: no puzzle found.`);
    const level = levelOf(found.sort((a, b) => hardness(b) - hardness(a))[0], (7 * i + 6) % 19, 'fetch one back');
    return [prefabId, { ...level, ...(i % 2 && { from: RCSpace.右 }), ...(!i && { guide: true }) }];
  });
  return Object.fromEntries(entries);
}
