/*
 * Turns the plans into finished stages and proves them by playing them. A stage must be won by the
 * careful player under three seeds, and lost both by one endless press and by tapping blindly. The
 * slowest win then sets the clock. A stored stage is kept if it differs from the new one in
 * nothing but a longer time.
 */
import { isDeepStrictEqual } from 'node:util';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Solved } from '../../../kits/gameBundle';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { tryLevel } from '../../../kits/makers/trial';
import { type BeltStage, beltRoot, beltStage } from './level';
import levels from './levels.json';
import { chopper } from './player';
import type { Rhythm } from './rhythms';
import { type Thing, things } from './things';

/** What has to be learnt, the belt's speed, the gap, the hits, and what rides. Each level's second stage is the harder. */
const plans: readonly (readonly [idea: Rhythm, speed: number, spacing: number, total: number, things: string])[] = [
  ['hold', 250, 130, 30, 'baguette cucumber'],
  ['hold', 310, 130, 35, 'cucumber radish carrot'],
  ['twoLengths', 300, 140, 30, 'baguette corn'],
  ['twoLengths', 350, 120, 40, 'cucumber melon sausage'],
  ['taps', 300, 330, 12, 'orange'],
  ['taps', 360, 330, 16, 'orange tomato'],
  ['endless', 330, 130, 60, 'loaf'],
  ['endless', 400, 120, 80, 'loaf baguette'],
  ['bursts', 560, 480, 30, 'baguette'],
  ['bursts', 620, 460, 40, 'baguette cucumber'],
  ['surprises', 370, 130, 40, 'tomato tomato tomato loaf'],
  ['surprises', 420, 130, 55, 'tomato sushi tomato loaf'],
  ['beat', 400, 140, 22, 'sushi'],
  ['beat', 470, 120, 32, 'tomato sushi'],
  ['links', 380, 85, 35, 'sausage'],
  ['links', 440, 95, 50, 'sausage'],
  ['fastSurprises', 520, 160, 35, 'cucumber orange radish tomato'],
  ['fastSurprises', 580, 150, 50, 'baguette tomato carrot orange'],
  ['market', 500, 130, 40, Object.keys(things).join(' ')],
  ['market', 555, 110, 60, Object.keys(things).join(' ')],
];
/** No item passes the knife in less. */
const shortestWindow = 0.2;

function makeStage(index: number): BeltStage & Solved {
  const [idea, speed, spacing, total, names] = plans[index];
  // The 200 seconds serve the trials; the real time replaces them at the end.
  const data = { idea, things: names.split(' ') as Thing[], speed, spacing, total, seconds: 200 };
  // The tightest plan is sushi at 555: 112 / 555 is 0.202 s, which just passes, while a speed of
  // 561 would throw.
  if (data.things.some((name) => things[name][1] / speed < shortestWindow))
    throw new Error(`Stage ${index + 1} is too quick.`);
  const trial = { kind: GameTypeDef.CrazyCut, folder: 'crazyCut', level: () => beltStage(data, 1), root: beltRoot };
  const runs = [1, 2, 3].map((seed) => tryLevel({ ...trial, solution: [{ bot: 1 }], bot: chopper, seed }));
  if (runs.some(({ win }) => !win)) throw new Error(`Stage ${index + 1} was lost.`);
  // The first tap starts the belt, and the second holds the knife down for a minute.
  const held = [{ tap: [0, 0] }, { tap: [0, 0], for: 60 }] as const;
  if (tryLevel({ ...trial, solution: held, seconds: 1 }).win)
    throw new Error(`Stage ${index + 1} needs no letting go.`);
  // Three fixed pauses, since one alone might happen to miss, or match, the rhythm of the belt.
  const blind = [0.07, 0.23, 0.41].map((pause) =>
    Array(300)
      .fill([{ tap: [0, 0] }, { wait: pause }])
      .flat(),
  );
  if (blind.some((solution) => tryLevel({ ...trial, solution, seconds: 1 }).win))
    throw new Error(`Blind tapping wins stage ${index + 1}.`);
  // At first one may let two windows in three pass, at last one in two.
  const spare = 3.2 - (1.3 * index) / plans.length;
  // Rounded up to whole fives. If the slowest win took 41 s, stage 1 gets 3.2 * 41 = 131.2, so
  // 135; the last stage, with a spare of 1.965, gets 85.
  const seconds = 5 * Math.ceil((spare * Math.max(...runs.map((run) => run.seconds))) / 5);
  return { ...data, seconds, solution: [{ bot: 20 }] };
}

/** A stage that only gives more time than it would get now keeps it. */
function keptStage(index: number): BeltStage & Solved {
  // Made afresh even when the stored stage stays, so the trials above run for it as well.
  const made = makeStage(index);
  const isGood = (present: BeltStage & Solved) =>
    present.seconds >= made.seconds && isDeepStrictEqual({ ...present, seconds: made.seconds }, made);
  return keepOrMake(levels, index + 1, isGood, () => made);
}

export const make = () => Object.fromEntries(plans.map((_, i) => [i + 1, keptStage(i)]));
