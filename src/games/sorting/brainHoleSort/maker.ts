/*
 * Turns short written plans into the numbered boards of the game. The list gives one maker
 * function for each level, and make calls them in turn with their place in the list, counted from
 * 1. That number decides the seed and the group, and the group decides the looks and, for stacks,
 * the number of kinds. So inserting or removing an entry shifts every later board to another seed
 * and perhaps another group, and the number comments in the list have to move along.
 */
import { chainLesson, makeChains } from '../common/makers/chains';
import { makeOranges } from '../common/makers/oranges';
import { makeStacks, stackLesson, stackPlans } from '../common/makers/stacks';
import type { StackTheme } from '../common/stacks/level';
import { firstPrefab, groupOf, lookAt } from './groups';
import type { BrainHoleSortLevel } from './level';
import { chainThemes } from './looks/chains';
import { stackThemes } from './looks/stacks';
import { makePour, pourLesson } from './pouring/make';

/**
 * A board waits for its level number, because seed and group both depend on it and a plan does not
 * know its own place in the list.
 */
type Make = (level: number) => BrainHoleSortLevel;

/**
 * Made from the level alone, for example "brainHoleSort 21". Rewording a plan keeps the seed,
 * while moving it to another level changes it.
 */
const seedOf = (level: number) => `brainHoleSort ${level}`;
/**
 * For lessons, which are laid out by hand: the board is made while the list is being written, and
 * the level number is ignored.
 */
const given =
  (board: BrainHoleSortLevel): Make =>
  () =>
    board;
/**
 * Spreads values evenly, the first plan getting from and the last one to. Five plans from 0.3 to
 * 0.6 get 0.3, 0.375, 0.45, 0.525 and 0.6. With a single plan the divisor would be 0; the lower
 * bound of 1 avoids that and gives from.
 */
const rising = (i: number, all: readonly unknown[], from: number, to: number) =>
  from + ((to - from) * i) / Math.max(1, all.length - 1);

/**
 * The number of kinds is read from the pictures of the level's own theme, so a board is not dealt
 * with more kinds than it can show: a hat level gives 6. Players have a fixed 4 and skip the
 * lookup. Any other group must be a key of stackThemes; the cast just tells the compiler so and
 * checks nothing.
 */
function kindsAt(level: number): number {
  const group = groupOf(level);
  return group === 'players'
    ? 4
    : lookAt<StackTheme>(stackThemes[group as keyof typeof stackThemes], level).items.length;
}

/** Enough deals to find one that is as hard as asked for. */
const effort = 3;
/**
 * The plans are read once for the whole run, with the two bounds of hardness, but kinds and seed
 * are worked out inside the inner function, when the level is known.
 */
const stacks = (plans: string, easiest: number, hardest: number): Make[] =>
  stackPlans(plans, easiest, hardest).map(
    (plan) => (level) => makeStacks(seedOf(level), { ...plan, effort }, kindsAt(level)),
  );
/**
 * These plans go on as plain text and carry no hardness. The split needs a comma with one space,
 * here as in the other plan lists.
 */
const boxes = (plans: string): Make[] => plans.split(', ').map((plan) => (level) => makeOranges(seedOf(level), plan));
/**
 * Hardness rises within one call and starts afresh in the next. Six plans from 0.7 to 0.95 go up
 * by 0.05 each, so adding a plan shifts the hardness of those between the first and the last.
 */
const pours = (plans: string, easiest: number, hardest: number): Make[] =>
  plans
    .split(', ')
    .map((plan, i, all) => (level) => makePour(seedOf(level), plan, rising(i, all, easiest, hardest), effort));

/**
 * Boards that many players meet, in the main line: each names its own hardness in hundredths, so that an easy one
 * follows a hard one, and is chosen from many deals.
 */
const chosen = (plans: string, mainEffort = 5): Make[] =>
  plans.split(', ').map((text) => {
    // The last number is split off and the rest stays the plan: "aside 1 4 4 35" gives "aside 1 4
    // 4" and 35. An entry that does not end in a space and a number finds no match, and taking it
    // apart then throws.
    const [, plan, hundredths] = text.match(/^(.*) (\d+)$/)!;
    // Brings 35 to 0.35, the same scale as the bounds given to stacks and pours.
    const hardness = Number(hundredths) / 100;
    return (level) => {
      // The group picks the maker, so the same wording may mean different things on different
      // levels. It can be asked for only here, once the level is known.
      const group = groupOf(level);
      if (group in chainThemes) return makeChains(seedOf(level), plan, hardness, 5, mainEffort);
      // Compares the beginning only, so several groups may share this maker if their names start
      // alike.
      if (group.startsWith('juice')) return makePour(seedOf(level), plan, hardness, mainEffort);
      // With both bounds equal the plan gets exactly the hardness asked for, and as one plan goes
      // in, the first is the one to take.
      const [first] = stackPlans(plan, hardness, hardness);
      // The effort comes after the spread so that it wins. The groups of chains and juice have
      // returned by now, which leaves kindsAt with the groups it can answer for.
      return makeStacks(seedOf(level), { ...first, effort: mainEffort }, kindsAt(level));
    };
  });

/** All levels in their order. */
const list = (): Make[] => [
  // 1: balls
  given(chainLesson('hang a ball on its own kind', '111', '2221', '3332', '4443')),
  given(chainLesson('what hangs below comes along', '11231', '222', '333')),
  given(chainLesson('a bare sign takes its own kind', '13221', '2', '32113')),
  ...chosen('middle 3×4 25, signs 4×3 40, twins 4×4 45'),
  // 7: fruit
  given(stackLesson('lift the top, drop it on its own kind', 3, '112', '221', '')),
  given(stackLesson('a run moves together', 4, '1122', '2233', '3311', '')),
  ...chosen('one 3×4 25, buried 4×4 40'),
  // 11: sneakers
  ...chosen('bare 4×4 30, same 4×4 50, long 5×4 50'),
  // 14: beads
  ...chosen('runs 3×5 40, clear 4×4 30'),
  // 16: players
  ...chosen('one 3×4 25, one 3×4 35, room 3×5 40, one 4×4 55, room 4×5 45'),
  // 21: grill
  ...chosen('two 5×4 35'),
  ...stacks('one 4×4, runs 4×5, two 5×4, room 3×5, room 4×4, half 5×4, one 4×5, runs 5×4, two 6×4', 0.35, 0.6),
  // 31: sweets
  ...chosen('runs 3×5 35, buried 4×5 40, clear 5×5 45, room 4×5 45, half 5×5 40'),
  ...chosen('one 4×4 60, two 5×5 40, runs 4×5 60, clear 6×4 60, one 5×4 75'),
  // 41: snacks
  ...stacks(
    'clear 4×5, deep 4×4, runs 5×5, deep 5×4, half 6×4, room 5×4, one 4×6, clear 6×4, buried 5×5, two 7×4',
    0.5,
    0.7,
  ),
  // 51: greens
  ...stacks(
    'room 4×6, half 5×5, one 5×5, deep 6×4, runs 4×6, clear 5×5, buried 4×6, half 7×4, room 5×5, deep 5×5',
    0.5,
    0.8,
  ),
  // 61: boxes
  ...boxes('edges 3, twice 4, out 4, small 4, shift 4'),
  ...boxes('twice 6, out 5, small 4, small 5, out 6'),
  ...boxes('small 6, shift 4, twice 7, shift 5, small 7'),
  ...boxes('shift 6, only 5, shift 7, only 6, only 7'),
  // 81: juice
  given(pourLesson('pour the wanted colour into the glass', [1], '11', '211')),
  given(pourLesson('pour what nobody wants into the empty one', [2], '226', '22', '')),
  ...chosen('aside 1 4 4 35, full 1 4 3 45, earn 1 5 4 55'),
  given(pourLesson('each glass has its own colour', [1, 3], '1133', '3311', '')),
  ...chosen('aside 2 5 5 40, earn 2 6 4 45, onto 2 6 5 55, earn 2 6 4 70'),
  // 91: seafood, jellyfish
  ...stacks('half 5×4, runs 4×6, clear 6×5, one 5×4, deep 7×4, buried 6×4', 0.5, 0.8),
  ...stacks('room 4×5, half 6×5, runs 6×5', 0.6, 0.8),
  // 100: cones, hats
  ...stacks('runs 2×10, one 3×10, runs 3×10, room 3×10, half 4×10, clear 4×10, runs 4×10', 0.3, 0.8),
  ...stacks('uneven 3×10, room 3×10, uneven 4×10, tight 5×7', 0.5, 0.8),
  // 111: bakery, fruit
  ...stacks('clear 6×5, room 6×4, two 7×5, one 5×5, deep 6×5, one 5×6, half 7×5, buried 6×5', 0.6, 0.9),
  ...stacks('room 5×5, clear 7×4, one 6×4, half 6×6, one 6×5, deep 7×5, room 5×6', 0.7, 0.9),
  // 126: cones
  ...stacks('one 3×10, room 4×10, deep 3×10, buried 4×10, one 4×10', 0.7, 0.95),
  // 131: troughs
  given(pourLesson('each animal wants its own colour', [3, 2], '2332', '3223', '')),
  ...pours('aside 2 5 5, onto 2 4 4, earn 2 4 4, full 2 5 5, earn 3 5 5', 0.3, 0.6),
  given(pourLesson('serve first, then gather what is left', [3, 2], '3622', '2263', '633')),
  ...pours('aside 2 6 6, earn 2 5 5, onto 2 5 5, earn 3 5 5, full 2 6 5, onto 2 6 6, earn 2 6 5', 0.5, 0.75),
  ...pours('full 2 6 6, earn 3 5 5, onto 2 7 6, earn 2 7 6, full 2 7 6, onto 2 8 6', 0.7, 0.95),
  // 151: seafood, grill
  ...stacks('clear 7×5, room 6×5, buried 5×6, half 7×5, one 6×5, deep 6×6, clear 7×5', 0.8, 0.95),
  ...stacks('two 7×6, room 7×4, clear 7×6, runs 6×6, buried 7×5, half 7×6, room 6×6, deep 7×6', 0.85, 1),
];

/**
 * Builds all the boards at once. The keys start at firstPrefab while the makers count from 1: the
 * entry with index 0 gets the key firstPrefab and is made as level 1.
 */
export const make = (): Record<number, BrainHoleSortLevel> =>
  Object.fromEntries(list().map((board, i) => [firstPrefab + i, board(i + 1)]));
