/*
 * Generates the prescriptions, one per entry in plans. Random amounts are drawn and thrown away
 * until they meet the plan's conditions; answersTo lists the possible answers and greedWins tells
 * whether always taking the largest would do. The sums are done in whole steps, which keeps them
 * exact, and are divided into units only at the end. Coupon plans go through discounted, all
 * others through prescribe.
 */
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import type { Prescription } from './prescriptions';

/** Amounts are whole steps from `low` to `high`; a step is 1 / `parts` of the unit. `slack` is in steps too. */
type Plan = [
  idea: string,
  unit: Prescription['unit'],
  boxes: number,
  portions: number,
  low: number,
  high: number,
  parts?: number,
  slack?: number,
];

const [pair, again, trap, last, halves, tenths, near, cents, coupon] = [
  'two amounts add up',
  'one herb is needed several times',
  'the largest that fits leads astray',
  'look at the last digits',
  'halves make wholes',
  'tenths carry over',
  'no sum is exact, near enough will do',
  'hundredths carry over',
  'a coupon lowers the total',
];

/**
 * The position sets the level and thereby its random seed, so moving a plan changes its
 * prescription. For the halves plan, 5 to 31 steps at 2 parts mean amounts from 2.5 to 15.5.
 */
const plans: Plan[] = [
  [pair, '元', 4, 2, 2, 9],
  [pair, '元', 6, 2, 6, 29],
  [again, '元', 4, 3, 4, 19],
  [trap, 'kg', 6, 3, 7, 30],
  [coupon, '元', 6, 3, 6, 29],
  [halves, 'kg', 6, 3, 5, 31, 2],
  [again, '万', 4, 4, 6, 35],
  [tenths, '元', 6, 2, 12, 89, 10],
  [near, 'kg', 4, 3, 8, 45, 2, 1],
  [trap, '吨', 6, 3, 12, 70],
  [tenths, 'kg', 6, 3, 12, 69, 10],
  [last, '万', 8, 3, 21, 99],
  [again, '元', 6, 4, 9, 49, 2],
  [near, '吨', 6, 3, 15, 99, 10, 1],
  [cents, '元', 6, 3, 21, 99, 20],
  [trap, 'kg', 6, 4, 13, 69],
  [tenths, '万', 8, 3, 21, 129, 10],
  [cents, 'kg', 8, 3, 31, 159, 20],
  [again, '吨', 6, 5, 17, 89],
  [tenths, '元', 8, 4, 31, 149, 10],
];

/** Every choice of portions that is near enough, as indexes of boxes, the shortest first. */
function answersTo(steps: readonly number[], need: number, slack: number): number[][] {
  // Indexes never go down along an answer, so each combination is found once, while the same box
  // may repeat. For steps 4 and 6 and a need of 10, only [0, 1] comes out. Steps must be above
  // zero, or the search would not end.
  const from = (first: number, left: number): number[][] =>
    Math.abs(left) <= slack
      ? [[]]
      : steps.flatMap((step, i) =>
          i < first || step > left + slack ? [] : from(i, left - step).map((rest) => [i, ...rest]),
        );
  return from(0, need).sort((a, b) => a.length - b.length);
}

/**
 * Takes the largest amount that still fits, again and again. With 3, 5 and 6 and a need of 8 it
 * takes 6, is left with 2 and fails, although 3 and 5 would do.
 */
function greedWins(steps: readonly number[], left: number, slack: number): boolean {
  if (Math.abs(left) <= slack) return true;
  const fitting = steps.filter((step) => step <= left + slack);
  return fitting.length > 0 && greedWins(steps, left - Math.max(...fitting), slack);
}

function prescribe([idea, unit, boxes, portions, low, high, parts = 1, slack = 0]: Plan, level: number): Prescription {
  // Seeding by level makes every run produce the same prescription.
  const dice = new Dice(seeded(seedOf('fillMedicine', level)));
  const amounts = Array.from({ length: high - low + 1 }, (_, i) => low + i);
  for (let tries = 0; tries < 200_000; tries++) {
    const steps = dice.mix(amounts).slice(0, boxes);
    // The sum starts from slack, so the drawn portions fall short of the need by exactly the
    // tolerance. Boxes may be picked more than once.
    const need = Array.from({ length: portions }, () => dice.pick(steps)).reduce((a, b) => a + b, slack);
    // A round target is easier to keep in mind.
    if (need % parts) continue;
    const answers = answersTo(steps, need, slack);
    // The drawn portions are themselves an answer, so there is at least one. The shortest must
    // have the planned length, and at most one other may exist.
    if (answers[0].length !== portions || answers.length > 2) continue;
    const kinds = new Set(answers[0]).size;
    // Repeating plans need exactly two different herbs, such as one taken twice and another once.
    // Other plans need all different, or at least three kinds when there are more portions.
    if (idea === again ? kinds !== 2 : kinds < Math.min(portions, 3)) continue;
    if (level > 1 && greedWins(steps, need, slack)) continue;
    // Few amounts that are too large by themselves, or what is left is the answer.
    if (steps.filter((step) => step > need).length > boxes / 4) continue;
    // Where a tolerance is given, no choice may hit the need exactly, or the tolerance would not
    // matter.
    if (slack && answersTo(steps, need, 0).length) continue;
    // At least two portions in the answer must have a fraction, so that the fractions really have
    // to be added.
    if (parts > 1 && answers[0].filter((i) => steps[i] % parts).length < 2) continue;
    return {
      idea,
      unit,
      need: need / parts,
      tolerance: slack / parts,
      prices: steps.map((step) => step / parts),
      solution: answers[0].map((i) => String(i + 1)),
    };
  }
  throw new Error(`No prescription for level ${level}.`);
}

/** The last box holds coupons: two herbs are too much by just one of them, and herbs alone never do. */
function discounted([idea, unit, boxes, , low, high]: Plan, level: number): Prescription {
  const dice = new Dice(seeded(seedOf('fillMedicine', level)));
  const amounts = Array.from({ length: high - low + 1 }, (_, i) => low + i);
  return drawUntil({ level }, 10_000, () => {
    const herbs = dice.mix(amounts).slice(0, boxes - 1);
    const off = dice.between(3, 9, 1);
    const [first, second] = dice.mix([...herbs.keys()]);
    // Herbs of 12 and 15 with 5 off give a need of 22. The check below then demands that no herbs
    // alone make 22 and that 27 can be made in one way only.
    const need = herbs[first] + herbs[second] - off;
    if (Math.max(...herbs) > need || answersTo(herbs, need, 0).length || answersTo(herbs, need + off, 0).length > 1)
      return undefined;
    const solution = [first, second, boxes - 1].map((i) => String(i + 1));
    return { idea, unit, need, tolerance: 0, prices: [...herbs, -off], solution };
  });
}

export const make = (): Record<number, Prescription> =>
  Object.fromEntries(plans.map((plan, i) => [11001 + i, (plan[0] === coupon ? discounted : prescribe)(plan, i + 1)]));
