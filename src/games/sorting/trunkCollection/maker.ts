/*
 * Turns the plans into numbered level data and tests whether each load can be dealt. For every
 * load it picks kinds and group counts, then lets the quick player try many random mixes. Too few
 * successes stop the run with an error.
 */
import { seeded, seedOf } from '../../../engine/random';
import { floorOf } from '../../../kits/exitBoard/floor';
import { Dice } from '../../../kits/makers/Dice';
import { clears, collectCount, loadsOf, type TrunkLevel } from './model';

/**
 * In the front each character is a column and ^ marks a door. Rows times columns must be divisible
 * by three.
 */
type Plan = [idea: string, front: string, rows: number, sides: number[], boxes: number, kindsPerLoad: number[]];

/** Played in the order 1, 4, 3, 2, 5, 6 … */
const plans: Plan[] = [
  ['three of a kind', '^^^^', 3, [], 6, [3]],
  ['a narrower door', '.^^^^.', 6, [], 5, [4, 5]],
  ['a narrower door', '.^^^.', 3, [], 5, [3, 4]],
  ['load after load', '^^^^^^', 5, [], 5, [4, 5]],
  ['two doors', '^^..^^', 4, [], 5, [5]],
  ['two doors', '^^..^^', 6, [], 5, [5, 5]],
  ['side doors', '..^..', 6, [2], 5, [4]],
  ['side doors', '..^^..', 6, [3], 5, [5, 5]],
  ['one corner', '^^^...', 5, [], 5, [5]],
  ['one corner', '....^^', 6, [], 5, [4, 5, 5]],
  ['four boxes', '^^^^^^', 5, [], 4, [4]],
  ['four boxes', '^^^^^^', 6, [2, 4], 4, [4, 5, 5]],
  ['from behind', '......', 5, [2, 4], 5, [5, 5]],
  ['four boxes, few doors', '.^^^^.', 6, [4], 4, [5, 5, 5]],
];

const trunkKinds = [0, 2, 3, 5, 6, 7, 1];

export function make() {
  const levels = plans.map(([idea, front, rows, sides, boxes, kindsPerLoad], i) => {
    // Seeded by position, so runs repeat, but a plan inserted earlier changes those after it.
    const random = seeded(seedOf('trunkCollection', i));
    const dice = new Dice(random);
    const groups = (rows * front.length) / collectCount;
    // Spreads the groups evenly: 10 groups over 4 kinds give 3, 3, 2 and 2.
    const levelInfos = kindsPerLoad.map((kinds) => ({
      segmentInfos: dice
        .mix(trunkKinds)
        .slice(0, kinds)
        .map((type, at) => ({ type, count: Math.ceil((groups - at) / kinds) })),
    }));
    const level: TrunkLevel = { floor: floorOf(front, rows, sides), boxes, levelInfos };
    // Half the successes in 200 mixes is the percentage; the weakest load needs at least 10.
    const shares = loadsOf(level, random).map(
      (load) => Array.from({ length: 200 }, () => clears(level, dice.mix(load))).filter(Boolean).length / 2,
    );
    if (Math.min(...shares) < 10) throw new Error(`Stage ${i + 1} would have to be dealt too often.`);
    return [i + 1, { idea, ...level, solution: [{ bot: 20 }] }];
  });
  return Object.fromEntries(levels);
}
