import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Solution } from '../../../kits/replay/solution';
import { type Beast, type Herd, keyAt, pullTime, throwTime } from './herd';
import { catchCowLevel } from './level';

/** Seconds from one end of the track to the other; who sprints passes too quickly for any rope. */
const paces = { stroll: 4.2, walk: 3.1, trot: 2.45, sprint: 1.05 };
type Pace = keyof typeof paces;

/** Who passes the loop, each with the seconds since the one before. */
const beats = (text: string, times = 1) => Array<string>(times).fill(text).join(' ');

/** Seconds from the start until the first sets off: one has to see it come. */
const firstWait = 1;

/** Idea, direction, slope, `difficult`, catches needed, the beats, and whether hay hides the way. */
const plans = [
  ['throw as the nose meets the ring', 1, 0, 0.78, 8, beats('walk:1.9', 12)],
  ['two by two: the second wants a prompt hand', -1, 0, 0.78, 7, beats('walk:3 walk:1.8', 5)],
  ['every animal has its own pace', 1, 0, 0.74, 10, beats('stroll:1.9 trot:1.8 trot:1.8', 5)],
  ['let the sprinter go, the one behind it is yours', -1, 90, 0.78, 10, beats('walk:1.9 sprint:1.5 walk:0.4', 7)],
  ['threes: the first and the last', 1, 0, 0.78, 9, beats('walk:2.4 walk:0.95 walk:0.95', 6)],
  ['quick pigs, thrown at sooner', -1, 0, 0.72, 7, beats('trot:1.9', 10)],
  ['hay hides the nose: the tail tells', 1, -90, 0.78, 8, beats('walk:1.9 walk:1.9 walk:2.8', 4), true],
  ['sprinters in front of two', -1, 0, 0.74, 8, beats('sprint:1.4 walk:0.4 walk:1.9 trot:1.8', 4)],
  ['out of the hay at every pace', 1, 90, 0.7, 9, beats('trot:1.9 stroll:1.9', 6), true],
  ['all at once', -1, -90, 0.76, 9, beats('stroll:2.2 sprint:1.6 trot:0.4 walk:1.9 walk:0.9 trot:0.9', 3)],
] as const;
/** Another herd in every level. */
const beasts: readonly (readonly Beast[])[] = [
  ['cow'],
  ['ox'],
  ['buffalo'],
  ['bison'],
  ['cow', 'ox', 'buffalo', 'bison'],
  ['pig'],
  ['darkPig'],
  ['pig', 'darkPig'],
  ['darkPig'],
  ['pig', 'darkPig'],
];
const grounds = ['meadow', 'autumn', 'beach', 'snow', 'dusk'] as const;

interface Pass {
  pace: Pace;
  at: number;
}

/** A wait as the waves count it, step by step: some come out a step longer. */
function asCounted(wait: number): number {
  let counted = 0;
  while (counted < wait) counted += 1 / 60;
  return counted;
}

/** The waves that bring everybody to the loop on the beat: who is slow sets off early. */
function wavesOf(text: string) {
  let beat = 0;
  const starts = text.split(' ').map((word) => {
    const [pace, gap] = word.split(':') as [Pace, string];
    beat += Number(gap);
    return { pace, from: beat - paces[pace] / 2 };
  });
  starts.sort((a, b) => a.from - b.from);
  const waits = starts.map(({ from }, i) => (i ? Math.round(100 * (from - starts[i - 1].from)) / 100 : firstWait));
  let start = 0;
  const passes = starts.map(({ pace }, i): Pass => {
    start += asCounted(waits[i]);
    return { pace, at: start + paces[pace] / 2 };
  });
  return { waits, times: starts.map(({ pace }) => paces[pace]), passes: passes.sort((a, b) => a.at - b.at) };
}

const begin: Solution = [{ tap: keyAt }, { wait: 0.02 }];

/** Throws at every animal for which the rope is free, but at no sprinter, `late` seconds off the best moment. */
function solutionOf(passes: readonly Pass[], late: (i: number) => number): Solution {
  const moments: number[] = [];
  for (const { pace, at } of passes)
    if (pace !== 'sprint' && at - (moments.at(-1) ?? -9) > throwTime + 0.3 + pullTime + 0.2) moments.push(at);
  return [
    ...begin,
    ...moments.map((at, i) => ({ tap: keyAt, at: Math.round(100 * (at - throwTime + late(i))) / 100 })),
  ];
}

/** A finger that looks at nothing and taps all the time. */
const drum = (seconds: number, every: number): Solution => [
  ...begin,
  ...Array.from({ length: Math.floor(seconds / every) }, (_, i) => ({ tap: keyAt, at: 0.1 + i * every })),
];
const drums = Array.from({ length: 30 }, (_, i) => 0.15 + 0.023 * i);
/** As quick as thumbs drum by nature: the rope flies again as soon as it is free. */
const quickDrums = Array.from({ length: 15 }, (_, i) => 0.08 + 0.017 * i);

export function make() {
  const levels = plans.map(([idea, direction, slope, difficult, need, text, hay], i) => {
    const { waits, times, passes } = wavesOf(text);
    // The clock ends soon after the last animal has passed.
    const seconds = Math.ceil(passes.at(-1)!.at + 0.6);
    const animal = i < 5 ? 'cow' : 'pig';
    const herd: Herd = {
      animal,
      beasts: beasts[i],
      ground: grounds[i % 5],
      direction,
      slope,
      hay,
      difficult,
      need,
      waits,
      times,
      seconds,
    };
    const wins = (solution: Solution) =>
      tryLevel({ kind: GameTypeDef.CatchCow, folder: 'catchCow', level: () => catchCowLevel(herd, 0), solution }).win;
    // A finger is a tenth of a second late, early, or both in turn.
    const hands = [() => 0, () => 0.1, () => -0.1, (turn: number) => (turn % 2 ? 0.1 : -0.1)];
    if (!hands.every((late) => wins(solutionOf(passes, late)))) throw new Error(`Level ${i + 1} is too tight.`);
    if (wins(solutionOf(passes, () => throwTime))) throw new Error(`Level ${i + 1} needs no lead.`);
    for (const paced of [drums, quickDrums]) {
      const blind = paced.filter((every) => wins(drum(seconds, every))).length;
      if (blind > paced.length / 5) throw new Error(`Level ${i + 1} is won by ${blind} of ${paced.length} drummers.`);
    }
    // Each of them catches; those that a late hand needs besides are no part of the solution.
    const solution = solutionOf(passes, () => 0).slice(0, begin.length + need);
    return [53001 + i, { idea, ...herd, solution }];
  });
  return Object.fromEntries(levels);
}
