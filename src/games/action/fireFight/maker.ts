/*
 * Turns the plans below into the level data of twenty fights. For each plan, makeOne looks for the
 * computer's pace by halving a range, and judges each pace by letting forty seeded casual players
 * fight it to the end. Whatever pace comes out must still beat a player who stands still, or the
 * making stops with an error.
 */
import { FFOperationSign } from './FFDef';
import type { FireFightLevel, Gate } from './things';
import { casual, standingStill, tryFight } from './trial';

/** "×3" at a place: the player's gates lie below 0, the computer's above. */
const gate = (sum: string, x: number, y: number, more: Partial<Gate> = {}): Gate => ({
  sign: FFOperationSign[sum[0] as '+'],
  value: Number(sum.slice(1)),
  at: [x, y],
  ...more,
});
const drifting = (sum: string, x: number, y: number, drift: number) => gate(sum, x, y, { drift });
/**
 * The first place is both the start and entry 0 of the jumps. The first jump goes to entry 1, so
 * the places 230, −230, 120 start at 230 and lead to −230 next.
 */
const jumping = (sum: string, y: number, ...xs: number[]) => gate(sum, xs[0], y, { jumps: xs.map((x) => [x, y]) });

type Plan = [idea: string, gates: Gate[], boards?: FireFightLevel['boards'], bombs?: FireFightLevel['bombs']];

// Of two gates in a row, the second takes one ball of the first's: lines that two balls draw at once would hide each other.
// biome-ignore format: one fight a line
const plans: Plan[] = [
  ['a gate', [gate('×3', -200, -270)]],
  ['the better gate', [gate('+1', -220, -270), gate('×4', 220, -270), gate('+1', 0, 270)]],
  ['a gate that takes', [gate('-1', 0, -290), gate('×3', -230, -250), gate('+2', 230, -250), gate('×2', 150, 270)]],
  ['a drifting gate', [drifting('×3', -200, -270, 1), drifting('+1', 200, 270, -1)]],
  ['a wall before the gate', [gate('×5', 220, -230), gate('+1', -220, -270), gate('×2', -150, 270)], [[220, -320, 50]]],
  ['two gates in a row', [gate('+1', -250, -310), gate('×3', -160, -200), gate('+2', 220, -260), gate('×3', 0, 270)]],
  ['a jumping gate', [jumping('×4', -270, 230, -230, 120, -120), gate('×2', -200, 270), gate('×2', 200, 270)]],
  ['bombs', [gate('×4', -220, -280), gate('-1', 0, -310), gate('+1', 220, -280), drifting('×2', 0, 270, 1)], [], [[-220, -205], [120, 130]]],
  ['dividing gates', [gate('÷2', 0, -270), gate('÷0.25', 240, -270), gate('+1', -240, -270), drifting('×3', 0, 270, -1)]],
  ['a drifting trap', [drifting('-1', 0, -320, 1.2), gate('×4', -230, -230), gate('+1', 230, -230), gate('×3', 100, 270)]],
  ['walls on both sides', [gate('+1', -230, -230), gate('-1', 0, -270), gate('×5', 230, -230), gate('×4', 0, 230)], [[-230, -320, 40], [230, -320, 80], [0, 320, 60]]],
  ['gates that cross', [drifting('×2', -220, -310, 1.1), drifting('+2', 220, -210, -0.8), drifting('×3', 0, 270, 1.3)]],
  ['a jumping trap', [jumping('-1', -320, -220, 220), gate('×4', -220, -230), gate('+3', 220, -230), jumping('×4', 270, 0, -200, 200)]],
  ['a gate behind walls', [drifting('×5', 0, -220, 0.9), gate('×3', -200, 270), gate('+2', 200, 270)], [[-240, -320, 60], [0, -320, 100], [240, -320, 60]]],
  ['a minefield', [drifting('×4', 200, -290, -1.2), drifting('×3', -200, 290, 1.2)], [], [[-220, -130], [0, -100], [220, -130], [0, 130]]],
  ['gates to conquer', [gate('+2', -240, -280), gate('×4', 140, 70), gate('×2', 220, -280), gate('×3', -200, 280)]],
  ['two jumping gates', [jumping('×2', -310, -220, 220, -220), jumping('-1', -210, 220, 220, -220), drifting('×4', 0, 270, 1.5)], [], [[0, -110]]],
  ['between two traps', [drifting('×5', -150, -220, 1.3), gate('-1', 0, -320), gate('-2', -270, -320), gate('×3', -200, 270), gate('×3', 200, 270)]],
  ['a fortress', [jumping('×5', -230, 230, -230), gate('+2', -150, 320), gate('×2', -30, 210), gate('×3', 200, 270)], [[230, -320, 50], [-230, -320, 50]], [[0, -120]]],
  ['everything', [drifting('×2', 200, -320, -1.4), jumping('×4', -220, -230, 230), gate('-1', 0, -220), drifting('×4', 0, 300, 1.6), gate('+1', 200, 200)], [[-200, 200, 80]], [[-230, -90], [230, 90]]],
];

const bot = [{ bot: 16 }];

/** Finds the quickest computer that people still beat who look at the field before they fire. */
function makeOne([idea, gates, boards = [], bombs = []]: Plan, i: number): FireFightLevel {
  // Each trial gets its level from here, rounding included, so the pace that is stored is exactly
  // one that was played.
  const at = (pace: number): FireFightLevel => ({
    idea,
    gates,
    boards,
    bombs,
    pace: Math.round(100 * pace) / 100,
    solution: bot,
  });
  // They look for less and less time, and win nine fights of ten at first, and three of four in the end.
  const look = 4.5 - 0.1 * i;
  // The seeds are fixed, so every pace meets the same forty people.
  const people = Array.from({ length: 40 }, (_, k) => k + 1);
  const isBeaten = (pace: number) => {
    let mayLose = i < 10 ? 4 : 10;
    // Stops at the first loss beyond the allowance, which saves fights at a pace that is too hard.
    // With 4 allowed, the fifth loss finds 0 and ends the count, so at least 36 of 40 must win;
    // with 10 it is 30.
    return people.every((seed) => tryFight(at(pace), bot, seed, casual(seed, look)).win || mayLose-- > 0);
  };
  // The search relies on a higher pace being harder to beat. It tries 0.9 first, then 1.2 if that
  // was beaten or 0.6 if not, and four halvings narrow the range from 1.2 to 0.075. The lower end
  // is the result, as it is the side that people beat.
  let [low, high] = [0.3, 1.5];
  for (let halving = 0; halving < 4; halving++) {
    const pace = (low + high) / 2;
    if (isBeaten(pace)) low = pace;
    else high = pace;
  }
  if (tryFight(at(low), standingStill).win !== false) throw new Error(`Standing still does not lose "${idea}"`);
  return at(low);
}

/**
 * The position in the list sets the number, the looking time and the allowed losses, so a plan put
 * in between shifts all that follow.
 */
export const make = () => Object.fromEntries(plans.map((plan, i) => [200501 + i, makeOne(plan, i)]));
