/*
 * Makes the stage records from the plans: each text of segments becomes colours with group counts,
 * and 200 trial deals played by wins measure how kind the stage is. The record keeps that share,
 * not the deals.
 */
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { type BalloonLevel, dealQueue, wins } from './model';

type Plan = [idea: string, columns: number, rows: number, disks: number, segments: string];

/** A segment "4×2" has four colours with two groups of each. */
const plans: Plan[] = [
  ['three alike pop', 7, 6, 6, '3×1 3×2 3×1'],
  ['rows move up', 7, 6, 6, '4×2 4×2 4×2'],
  ['fewer disks', 7, 6, 5, '3×2 3×2 4×1 3×1'],
  ['a wide bunch', 9, 8, 6, '4×2 4×3 5×2 4×1'],
  ['new colours before the old are gone', 7, 6, 6, '4×1 4×1 4×1 4×1 4×1 4×1'],
  ['all nine colours, few disks', 9, 8, 5, '3×3 3×2 4×2 3×2 3×2 4×1'],
];

/** The order in which colours come; those that look most alike are far apart in it. */
const colours = [5, 7, 2, 0, 6, 4, 8, 1, 3];

export function make() {
  const levels = plans.map(([idea, maxColCount, maxRowCount, disks, parts], i) => {
    // Seeded by game and stage, so another run deals the same and finds the same share.
    const dice = new Dice(seeded(seedOf('mergingBalloon', i)));
    const segmentCfgs = parts.split(' ').map((part, at) => {
      const [count, colorGroupCount] = part.split('×').map(Number);
      // After the first stage each segment starts one colour later: stage 2 has colours 5, 7, 2,
      // 0, then 7, 2, 0, 6, then 2, 0, 6, 4.
      const from = i ? at : 0;
      return { segmentCfg: colours.slice(from, from + count).map((color) => ({ color, colorGroupCount })) };
    });
    const level: BalloonLevel = { maxColCount, maxRowCount, disks, segmentCfgs };
    const deals = Array.from({ length: 200 }, () => dealQueue(level, (list) => dice.mix(list)));
    // Half the wins out of 200 is a percentage: 120 wins give 60, and the limit of 15 asks for 30
    // wins.
    const good = deals.filter((queue) => wins(level, queue)).length / 2;
    if (good < 15) throw new Error(`Stage ${i + 1} would have to be dealt too often: ${good} % are good.`);
    return [i + 1, { idea, ...level, goodDeals: good, solution: [{ bot: 20 }] }];
  });
  return Object.fromEntries(levels);
}
