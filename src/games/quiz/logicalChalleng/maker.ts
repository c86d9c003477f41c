/*
 * Makes a river puzzle for each level record by drawing many half-played positions and keeping the
 * hardest. Each level has its own dice, seeded by game type and index, so its result does not
 * depend on the other levels.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { halfDone, hardness, levelOf } from '../common/river/drafts';
import { RCGameType, RCSpace, type RiverLevel } from '../common/river/RCDef';
import { LogicalChallengLevelConfigJson } from './LogicalChallengLevelConfig.json';

const modes = [RCGameType.称重, RCGameType.克制, RCGameType.平衡, RCGameType.抓捕, RCGameType.配对];
/**
 * Indexed like the records, so a longer list of records needs more entries here; modes wrap round
 * instead.
 */
const crossings = [3, 5, 5, 5, 7, 7, 7, 7, 7, 9];

export function make(): Record<string, RiverLevel> {
  const entries = LogicalChallengLevelConfigJson.map(({ prefabId }, i) => {
    const dice = new Dice(seeded(seedOf(77, i)));
    const found = Array.from(
      { length: 1500 },
      () => halfDone(modes[i % modes.length], crossings[i], dice, 'free') ?? [],
    ).flat();
    if (!found.length) throw new Error(`Level ${i + 1}: no puzzle found.`);
    const level = levelOf(found.sort((a, b) => hardness(b) - hardness(a))[0], (7 * i + 6) % 19, 'fetch one back');
    // Spreading 0 or false adds nothing, so only odd indexes change sides and only index 0 gets a
    // guide.
    return [prefabId, { ...level, ...(i % 2 && { from: RCSpace.右 }), ...(!i && { guide: true }) }];
  });
  return Object.fromEntries(entries);
}
