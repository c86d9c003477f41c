import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type Herd, keyAt, pullTime, throwTime } from './herd';
import { catchCowLevel } from './level';

/** Idea, direction, slope, `difficult`, catches needed, and the waves as "wait:running time". */
const plans = [
  ['throw ahead of the animal', 1, 0, 0.45, 3, '0:4.2 3:4.2 3:4.2 3:4.2 3:4.2'],
  ['from the other side, quicker', -1, 0, 0.7, 4, '0:3.4 2.6:3.4 2.4:3.2 2.4:3.2 2.4:3'],
  ['every animal has its own pace', 1, 0, 0.77, 5, '0:4 3:2.6 1.8:3.6 3:2.4 1.8:3.2 2.6:2.4'],
  ['uphill', -1, 110, 0.78, 5, '0:3 2.2:2.7 2:3.2 2.6:2.4 2:2.8 2.4:2.4'],
  [
    'pairs: the rope has time for one of them',
    1,
    0,
    0.8,
    5,
    '0:2.8 0.7:2.8 2.2:2.6 2.2:2.6 0.7:2.6 2.2:2.4 2.1:2.6 0.6:2.6 2.2:2.4',
  ],
  ['quick pigs', -1, 0, 0.8, 5, '0:2.5 2.2:2.4 2.2:2.3 2.2:2.3 2.2:2.2 2.2:2.2'],
  ['downhill, out of step', 1, -120, 0.8, 6, '0:2.6 1.9:2.3 3:2.6 1.9:2.2 2.6:2.2 1.7:2.6 2.8:2.2'],
  [
    'a quick one overtakes a slow one',
    -1,
    0,
    0.8,
    6,
    '0:2.4 1:5.2 0.2:2.1 3.2:2.3 1:5.2 0.2:2.1 3.2:2.2 1.9:2.2 1.9:2.1',
  ],
  ['one after the other, no rest', 1, 120, 0.8, 7, '0:2.3 1.7:2.3 1.7:2.2 1.7:2.2 1.7:2.1 1.7:2.2 1.7:2.1 1.7:2.1'],
  [
    'all paces, and hardly a miss',
    -1,
    -130,
    0.78,
    9,
    '0:2.2 1.4:3 2.3:2 1.8:2.1 0.6:2.1 1.5:3.2 2.5:2 1.7:2.1 2.6:2 1.4:2.8 2.2:2',
  ],
] as const;
const grounds = ['meadow', 'autumn', 'beach', 'snow', 'dusk'] as const;

/** A wait as the waves count it, step by step: some come out a step longer. */
function asCounted(wait: number): number {
  let counted = 0;
  while (counted < wait) counted += 1 / 60;
  return counted;
}

/** Starts, then throws at every animal for which the rope is free, `late` seconds off the best moment. */
function solutionOf({ waits, times }: Herd, late = 0): Solution {
  let start = 0;
  const passes = waits.map((wait, i) => {
    start += asCounted(wait);
    return start + times[i] / 2;
  });
  const moments: number[] = [];
  for (const pass of passes.sort((a, b) => a - b))
    if (pass - (moments.at(-1) ?? -9) > throwTime + 0.3 + pullTime + 0.1) moments.push(pass);
  const throws = moments.map((pass) => ({ tap: keyAt, at: Math.round(100 * (pass - throwTime + late)) / 100 }));
  return [{ tap: keyAt }, { wait: 0.02 }, ...throws];
}

export function make() {
  const levels = plans.map(([idea, direction, slope, difficult, need, waves], i) => {
    const [waits, times] = [0, 1].map((part) => waves.split(' ').map((wave) => Number(wave.split(':')[part])));
    // The clock ends soon after the last animal has passed.
    const seconds = Math.ceil(waits.reduce((sum, wait) => sum + wait) + times.at(-1)! / 2 + 0.6);
    const animal = i < 5 ? 'cow' : 'pig';
    const herd: Herd = { animal, ground: grounds[i % 5], direction, slope, difficult, need, waits, times, seconds };
    const wins = (solution: Solution) =>
      tryLevel({ kind: GameTypeDef.CatchCow, folder: 'catchCow', level: () => catchCowLevel(herd, 0), solution }).win;
    if (![-0.07, 0, 0.07].every((late) => wins(solutionOf(herd, late))))
      throw new Error(`Level ${i + 1} is too tight.`);
    if (i > 0 && wins(solutionOf(herd, throwTime))) throw new Error(`Level ${i + 1} needs no lead.`);
    return [53001 + i, { idea, ...herd, solution: solutionOf(herd) }];
  });
  return Object.fromEntries(levels);
}
