/*
 * Makes the six stages by dealing nuts at random until a deal passes the check on runs and can be
 * solved, then stores it with its time and the solution found. The dice are seeded with the
 * stage's number, so the same code deals the same stages again.
 */
import { seeded } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { drawUntil } from '../../../kits/makers/drawUntil';
import { runLength, writeMove } from '../../../kits/stackSort/model';
import { solve } from '../../../kits/stackSort/solve';
import { type NutLevel, nutRules } from './board';
import { ScrewColorType as Colour, SGContainerMaxNum as capacity } from './ScrewGroupEvent';

/** Those that are easiest to tell apart come first. */
const colours = [
  Colour.Hong,
  Colour.Lan,
  Colour.Huang,
  Colour.Lv,
  Colour.Zi,
  Colour.Cheng,
  Colour.ZiHong,
  Colour.LanLv,
  Colour.Qing,
];

/**
 * Stages are numbered by their order here; kinds may not exceed the nine colours above.
 */
const stages = [
  { kinds: 2, empty: 1, idea: 'like goes on like' },
  { kinds: 5, empty: 2, idea: 'free a post again' },
  { kinds: 4, empty: 1, idea: 'one spare post' },
  { kinds: 7, empty: 2, idea: 'dig for the buried colour' },
  { kinds: 6, empty: 1, idea: 'one spare post' },
  { kinds: 9, empty: 2, idea: 'dig for the buried colour' },
];

function makeStage({ kinds, empty, idea }: (typeof stages)[number], number: number): NutLevel {
  const dice = new Dice(seeded(number));
  const nuts = colours.slice(0, kinds).flatMap((colour) => Array<number>(capacity).fill(colour));
  return drawUntil({ kinds, empty, idea }, 1000, () => {
    const dealt = dice.mix(nuts);
    // The nuts fill just the first posts, and the slices past their end come out as the empty
    // ones.
    const stacks = Array.from({ length: kinds + empty }, (_, i) => dealt.slice(i * capacity, (i + 1) * capacity));
    // A post that starts full of one colour would not count as finished, and a nearly full one is no puzzle.
    if (stacks.some((stack) => runLength(stack) > 2)) return undefined;
    const moves = solve(nutRules, stacks);
    // Without a solution this deal is dropped. A solution of 12 moves gives 30 * ceil(3.4) = 120
    // seconds.
    return moves && { stacks, seconds: 30 * Math.ceil(1 + moves.length / 5), idea, solution: moves.map(writeMove) };
  });
}

export const make = (): Record<number, NutLevel> =>
  Object.fromEntries(stages.map((one, i) => [i + 1, makeStage(one, i + 1)]));
