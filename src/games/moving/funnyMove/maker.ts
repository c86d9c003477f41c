/*
 * Finds the boards of the game by seeded chance and returns them with their shortest solutions
 * under their level ids. For each plan, draft deals walls and pieces and drops what has the wrong
 * form, which is cheap; levelOf then solves what is left and tests how hard and how forgiving it
 * is. Both draw from the same dice, so an added, dropped or moved draw changes the boards found
 * after it.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { FunnyMoveLevel } from './board';
import { directions, modelOf, solve } from './solve';

/**
 * Another value deals other boards for all levels but the first, which is written out by hand.
 */
const seed = 56;

/**
 * The wording is also a key: texts.ts looks up its tasks by these sentences, so a change here has
 * to be made there too.
 */
const ideas = {
  wait: 'a wall holds one back',
  swap: 'they must change sides',
  cart: 'a cart is in the way',
  three: 'three animals',
  pair: 'two plates side by side',
  mixed: 'three animals and carts',
  four: 'four animals',
  crowd: 'four animals and a cart',
};
/**
 * The swipes are the least that the shortest solution must take; levelOf lets one more pass.
 */
type Plan = [idea: keyof typeof ideas, lines: number, columns: number, roles: number, carts: number, swipes: number];

/** From the second level on. Each idea comes once by itself, then they return larger. */
const plans: Plan[] = [
  ['wait', 5, 4, 2, 0, 5],
  ['cart', 5, 4, 2, 1, 6],
  ['three', 5, 4, 3, 0, 6],
  ['swap', 5, 4, 2, 0, 7],
  ['pair', 5, 4, 2, 0, 7],
  ['four', 5, 4, 4, 0, 7],
  ['cart', 6, 5, 2, 2, 7],
  ['mixed', 5, 4, 3, 1, 8],
  ['swap', 6, 5, 2, 0, 8],
  ['three', 6, 5, 3, 0, 8],
  ['pair', 6, 5, 3, 0, 8],
  ['cart', 6, 5, 2, 3, 8],
  ['four', 6, 4, 4, 0, 9],
  ['mixed', 6, 4, 3, 2, 9],
  ['three', 6, 5, 3, 0, 9],
  ['swap', 6, 5, 2, 2, 10],
  ['pair', 6, 4, 3, 1, 10],
  ['four', 6, 4, 4, 0, 10],
  ['mixed', 6, 4, 3, 1, 11],
  ['crowd', 5, 4, 4, 1, 12],
];

/** Walls lie alike on both sides or about the middle, as a gardener would set them. */
function draft([idea, lines, columns, roles, carts]: Plan, dice: Dice): string[] | undefined {
  const signs = Array<string>(lines * columns).fill('.');
  const all = [...signs.keys()];
  const isMirrored = dice.chance(0.5);
  // Of 20 cells 3 are drawn, as 2.5 is rounded up, and with their partners they give at most 6
  // walls.
  for (const at of dice.mix(all).slice(0, Math.round(signs.length / 8))) {
    signs[at] = '#';
    // With 5 lines of 4, cell 4 is paired with 7 across the board, or with 15 by a half turn.
    signs[isMirrored ? at + columns - 1 - 2 * (at % columns) : signs.length - 1 - at] = '#';
  }
  const isInner = (at: number) =>
    at % columns > 0 && at % columns < columns - 1 && at > columns && at < signs.length - columns;
  // Exactly two walls must lie off the rim, which in 5 lines of 4 means among the cells 5, 6, 9,
  // 10, 13 and 14.
  if (all.filter((at) => signs[at] === '#' && isInner(at)).length !== 2) return undefined;
  // One shuffled list deals all pieces, so no two share a cell: first the animals, then their
  // ends, then the carts.
  const free = dice.mix(all.filter((at) => signs[at] === '.'));
  const touch = (a: number, b: number) =>
    Math.abs((a % columns) - (b % columns)) + Math.abs(Math.floor(a / columns) - Math.floor(b / columns)) === 1;
  const reached = new Set([free[0]]);
  // A set that grows while it is walked also yields the new entries, so this spreads from the
  // first free cell to all it is joined with.
  for (const at of reached) for (const other of free) if (touch(at, other)) reached.add(other);
  if (reached.size < free.length) return undefined;
  const ends = free.slice(roles, 2 * roles);
  // Ends side by side are required for a pair and forbidden for the other ideas.
  if (ends.some((a) => ends.some((b) => touch(a, b))) !== (idea === 'pair')) return undefined;
  const apart = (a: number, b: number) => (a % columns) - (b % columns);
  // The product is negative when the two animals stand in the opposite order to their ends. Two
  // columns apart both times gives -4 and passes; three and one give -3 and fail.
  if (idea === 'swap' && apart(free[0], free[1]) * apart(ends[0], ends[1]) > -4) return undefined;
  const pieces = 'abcd'.slice(0, roles) + 'ABCD'.slice(0, roles) + 'x'.repeat(carts);
  for (const [i, sign] of [...pieces].entries()) signs[free[i]] = sign;
  return Array.from({ length: lines }, (_, l) => signs.slice(l * columns, (l + 1) * columns).join(''));
}

/** Of 60 players who swipe blindly 120 times, how many win. */
function blindWins(model: ReturnType<typeof modelOf>, dice: Dice): number {
  const wins = () => {
    let state = model.start;
    for (let i = 0; i < 120 && !model.isWon(state); i++) state = model.after(state, dice.between(0, 3, 1));
    return model.isWon(state);
  };
  return Array.from({ length: 60 }, wins).filter(Boolean).length;
}

/**
 * Cheap tests come first, and the blind games are played only for boards whose solution has the
 * right length. Where there are carts, the same board without them must be solvable in at least
 * two swipes fewer.
 */
function levelOf(plan: Plan, dice: Dice): FunnyMoveLevel {
  const [idea, , , , carts, swipes] = plan;
  for (let tries = 0; tries < 50_000; tries++) {
    const board = draft(plan, dice);
    if (!board) continue;
    const model = modelOf(board);
    const solution = solve(model, swipes + 1);
    // A plan of 5 swipes takes solutions of 5 or 6. Nine blind winners of 60 still pass, ten do
    // not.
    if (!solution || solution.length < swipes || blindWins(model, dice) > 9) continue;
    // The carts have to matter, and no first swipe may spoil the level.
    if (carts && !solve(modelOf(board.map((line) => line.replaceAll('x', '.'))), solution.length - 2)) continue;
    // A first swipe does no harm if the goal or the start can still be reached after it. Where the
    // swipe moves nothing, solve returns an empty way, which counts as found because an array is
    // truthy.
    const isBack = (state: readonly number[]) => model.isWon(state) || state.every((at, i) => at === model.start[i]);
    const mending = { ...model, isWon: isBack };
    if (directions.some((_, i) => !solve(mending, swipes + 10, model.after(model.start, i)))) continue;
    return { idea: ideas[idea], board, solution };
  }
  throw new Error(`No board was found for ${plan}.`);
}

export function make(): Record<string, FunnyMoveLevel> {
  // Without the hedge in the middle, two animals that have come together could never be parted again.
  const board = ['#..#', '.A.B', '.#..', 'a.b.', '#..#'];
  const first = { idea: 'all move together', board, solution: solve(modelOf(board), 9) };
  // The first plan is level 2, hence i + 2. Dice of its own for each level keep the other boards
  // as they are when one plan is altered.
  const rest = plans.map((plan, i) => levelOf(plan, new Dice(seeded(seedOf(seed, 'board', i + 2)))));
  return Object.fromEntries([first, ...rest].map((level, i) => [45001 + i, level]));
}
