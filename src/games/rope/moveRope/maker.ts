/*
 * Makes a solved board for each level record. `makeLevel` collects drafts that fit the level's
 * idea, sorts them by hardness and takes one that passes `takesThought` and `isForeseen` where it
 * can. `draft` first finds a complete series of moves with `Plays` and only then hands out numbers
 * that suit this order, so a board comes with its answer. All random choices for a level draw on
 * one `Dice`, so adding, dropping or reordering a draw changes the boards that follow.
 */
import type { Ground } from '../../../art/scenery/seasons';
import { seeded, seedOf } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { Dice } from '../../../kits/makers/Dice';
import { type PlainPlay, plainWins } from '../../../kits/makers/plainPlay';
import { cellsOf, cornerSpot, type Ends, innerSides, type Plan } from '../common/stakes/plan';
import type { MoveRopeLevel, Role } from './level';
import { MoveRopeLevelConfigJson } from './MoveRopeLevelConfig.json';
import { CalType, RoleType } from './MREvent';
import { afterMeeting } from './model';
import { numberAfter, Plays, type Position, type Step } from './plays';

const seed = 120;

/**
 * An idea holds from level `from` until the next one begins: level 13 still uses the one from 11.
 * A level takes its plan by `level % plans.length`, so the order of `plans` matters.
 */
interface Idea {
  from: number;
  idea: string;
  plans: Plan[];
  /** How many figures multiply. */
  times?: number;
  /** Rolling ropes up is not enough: one has to be hung between the hero and an enemy. */
  guard?: boolean;
  /** Ropes across two cells. */
  long?: boolean;
}
/** A level for players who haven't met the game. */
interface FirstMeeting extends Idea {
  /** It is as easy as this one, far earlier in the list. */
  like: number;
  /**
   * The answer must have exactly this many steps; `suits` turns down shorter and longer ones.
   */
  moves: number;
  /** The hand shows the first move. */
  isGuided?: boolean;
  /** The hero goes round a corner. */
  turns?: boolean;
}
const small: Plan = { columns: 2, rows: 2, pitch: 310 };
const six: Plan = { columns: 2, rows: 3, pitch: 285 };
const nine = (...gaps: number[]): Plan => ({ columns: 3, rows: 3, pitch: 212, gaps });
const twelve = (...gaps: number[]): Plan => ({ columns: 3, rows: 4, pitch: 212, gaps });
const bent = [twelve(0, 2, 9, 11), twelve(0, 3, 8, 11), twelve(1, 10, 7), twelve(2, 9, 11), twelve(3, 6, 2)];
const large = [twelve(0, 11), twelve(2, 9), twelve(1, 10), twelve(0, 2), twelve(5, 8)];
const ideas: Idea[] = [
  { from: 1, idea: 'the weak first', plans: [small] },
  { from: 3, idea: 'who shares a pen comes too', plans: [six] },
  { from: 5, idea: 'add before you multiply', plans: [nine(2, 6), six], times: 1 },
  { from: 7, idea: 'hang a rope before an enemy', plans: [six], guard: true },
  { from: 9, idea: 'round the corner', plans: bent, times: 1 },
  { from: 11, idea: 'long ropes open two pens', plans: [nine(), ...bent], long: true },
  { from: 15, idea: 'guard and multiply', plans: [nine(), ...bent], guard: true, times: 1 },
  { from: 22, idea: 'guard with a long rope', plans: [nine(), ...bent], long: true, guard: true },
  { from: 30, idea: 'two multipliers', plans: large, times: 2 },
  { from: 38, idea: 'guard two multipliers', plans: large, guard: true, times: 2 },
  { from: 46, idea: 'long ropes and two multipliers', plans: large, long: true, times: 2 },
  { from: 54, idea: 'shorten or swing a long rope', plans: large, long: true, guard: true, times: 1 },
  {
    from: 66,
    idea: 'everything',
    plans: [twelve(), twelve(0), twelve(), twelve(10)],
    long: true,
    guard: true,
    times: 2,
  },
];
const bend = { ...six, gaps: [0] };
/** Festivals borrow levels 66 to 70 and 71 to 75 and begin with them, so both times the game is learnt anew. */
const firstMeetings: FirstMeeting[] = [
  { from: 66, like: 2, moves: 2, idea: 'the weak first', plans: [small], isGuided: true },
  { from: 67, like: 3, moves: 3, idea: 'who shares a pen comes too', plans: [six] },
  { from: 68, like: 5, moves: 4, idea: 'add before you multiply', plans: [six], times: 1 },
  { from: 69, like: 7, moves: 4, idea: 'hang a rope before an enemy', plans: [six], guard: true, isGuided: true },
  { from: 70, like: 12, moves: 5, idea: 'long ropes open two pens', plans: [nine()], long: true, times: 1 },
  { from: 71, like: 2, moves: 2, idea: 'add before you multiply', plans: [bend], times: 1, isGuided: true },
  { from: 72, like: 4, moves: 3, idea: 'round the corner', plans: [six], turns: true },
  { from: 73, like: 7, moves: 4, idea: 'hang a rope before an enemy', plans: [six], guard: true, isGuided: true },
  { from: 74, like: 12, moves: 5, idea: 'long ropes open two pens', plans: [nine(2, 6)], long: true, times: 1 },
  { from: 75, like: 20, moves: 6, idea: 'guard and multiply', plans: [nine(2, 6)], guard: true, times: 1 },
];
const grounds: Ground[] = ['meadow', 'beach', 'autumn', 'snow', 'dusk'];

function hangRopes(plan: Plan, hero: number, long: boolean, dice: Dice): Ends[] {
  // The sides of the hero's own cell always get a rope, the others with a chance of 0.7.
  const sides = innerSides(plan).filter(({ cells }) => cells.includes(hero) || dice.chance(0.7));
  let ropes = dice.mix(sides.map(({ ends }) => ends));
  // Joins up to two pairs of short ropes that lie in one line. With three columns, corners differ
  // by 1 along a row and by 4 down a column, so [5, 6] and [6, 7] become [5, 7]. A joined rope no
  // longer counts as short and isn't lengthened again.
  for (let joins = long ? 2 : 0; joins > 0; joins--) {
    const isShort = ([a, b]: Ends) => b - a === 1 || b - a === plan.columns + 1;
    const sequel = ([a, b]: Ends) => ropes.find(([c, d]) => c === b && d - c === b - a);
    const first = ropes.find((rope) => isShort(rope) && sequel(rope));
    if (!first) break;
    const second = sequel(first)!;
    ropes = [[first[0], second[1]], ...ropes.filter((rope) => rope !== first && rope !== second)];
  }
  return ropes;
}

/** Numbers with which the hero only just gets through in this order. */
function numbered(order: number[], start: number, times: number, dice: Dice): Role[] {
  // Multipliers are never among the first two figures met nor the last one.
  const multipliers = dice.mix(order.slice(2, -1)).slice(0, times);
  let hero = start;
  return order.map((cell, i) => {
    const pick = (): Role => {
      if (multipliers.includes(cell)) return [cell, RoleType.道具, CalType.乘, hero < 25 ? dice.pick([2, 3]) : 2];
      // Every won fight doubles the hero, and numbers must stay easy to add.
      const isFight = i === order.length - 1 || dice.chance(hero > 60 ? 0.4 : 0.6);
      // The enemy is at most 4 weaker and never below 1: a hero of 5 may meet a 3 and goes on with
      // 8, and a hero of 2 can only meet a 1.
      if (isFight) return [cell, RoleType.敌人, CalType.加, hero - dice.between(1, Math.min(4, hero - 1), 1)];
      return [cell, dice.chance(0.2) ? RoleType.道具 : RoleType.同伴, CalType.加, dice.between(2, 9, 1)];
    };
    const role = pick();
    // The next figure is measured against this result, so the numbers hold for just this order. It
    // is never undefined, as the enemies picked here are weaker than the hero.
    hero = afterMeeting(hero, role[1], role[2], role[3])!;
    return role;
  });
}

/**
 * Tries one random board and gives undefined as soon as a condition fails; the caller then simply
 * tries again.
 */
function draft({ from, plans, times = 0, guard = false, long = false }: Idea, level: number, dice: Dice) {
  const plan = plans[level % plans.length];
  const hero = dice.pick(cellsOf(plan));
  const ropes = hangRopes(plan, hero, long, dice);
  const plays = new Plays(plan, ropes);
  const start: Position = { ropes, hero, left: cellsOf(plan).filter((cell) => cell !== hero) };
  // Nobody may be within reach before a rope has been moved.
  if (plays.walk(start).met.length) return undefined;
  const steps: Step[] = [];
  for (let at = start; at.left.length; at = steps.at(-1)!.next) {
    // Hanging a rope elsewhere is considered for guarding ideas and level 1 only. A step that
    // brings more than three meetings at once is left out.
    const all = plays.steps(at, guard || level === 1).filter(({ met }) => met.length <= 3);
    const fewest = Math.min(...all.map(({ met }) => met.length));
    // Level 1 must be solved by hanging. With `guard`, the steps with the fewest meetings are
    // preferred: of steps with 1, 1 and 3, one of the first two is picked.
    const step = dice.pick(all.filter(({ met, folds }) => (level === 1 ? !folds : !guard || met.length === fewest)));
    if (!step) return undefined;
    steps.push(step);
  }
  // Where guarding is new, everything begins with it.
  if (guard && level === from && steps[0].folds) return undefined;
  const first = dice.between(2, 6, 1);
  const order = steps.flatMap(({ met }) => met);
  // Sorting by cell has to wait until the numbers are given, because `numbered` relies on the
  // order of meeting.
  const roles = numbered(order, first, times, dice).sort((a, b) => a[0] - b[0]);
  const enemies = roles.filter((role) => role[1] === RoleType.敌人).length;
  // The final number stays within 900, and at least two in five figures are enemies: ten figures
  // need four.
  if (numberAfter(first, order, roles)! > 900 || 2.5 * enemies < roles.length) return undefined;

  /** How often a player wins who only rolls ropes up: just any, or any that does not lose at once. */
  const luck = (at: Position, number: number, isCareful: boolean, seen = new Map<string, number>()): number => {
    if (!at.left.length) return 1;
    // Whether a rope is rolled up is enough for the key, since this search never hangs one
    // elsewhere and the other ropes are still in their first places.
    const key = `${at.ropes.map(([a, b]) => +(a === b))}|${at.hero}|${at.left}|${number}`;
    if (!seen.has(key)) {
      const all = plays.steps(at, false).map((step) => ({ step, after: numberAfter(number, step.met, roles) }));
      const safe = all.filter(({ after }) => after !== undefined);
      const sum = safe.reduce((sum, { step, after }) => sum + luck(step.next, after!, isCareful, seen), 0);
      // With two safe steps out of three, both sure to win, the blind player gets 2/3 and the
      // careful one 1. Where there is no step, the divisor 1 keeps the result at 0 rather than
      // NaN.
      seen.set(key, sum / ((isCareful ? safe : all).length || 1));
    }
    return seen.get(key)!;
  };
  const [blind, careful] = [luck(start, first, false), luck(start, first, true)];
  const openings = plays.steps(start, false).length;
  // A guarding board must be impossible to win by rolling up alone. Others, from level 2 on, need
  // two openings or more and may let the blind player win at most half the time.
  if (guard ? careful > 0 : level > 1 && (blind > 0.5 || openings < 2)) return undefined;
  // The hero is appended after the sorting, as `roles.at(-1)` is read as the hero below and the
  // game takes the last figure of his kind.
  const board = { ...plan, ropes, roles: [...roles, [hero, RoleType.主角, CalType.加, first] as const] };
  // Five steps with `careful` 0.5 and `blind` 0.25 give 5 + 3 + 3 = 11. With `guard` both shares
  // are 0, so the hardness is the steps plus 10.
  return { board, steps, hardness: steps.length + 6 * (1 - careful) + 4 * (1 - blind) };
}
type Found = NonNullable<ReturnType<typeof draft>>;

interface Play {
  at: Position;
  number: number;
  folds: boolean;
}

/** The share of players who win by rolling up any rope that doesn't lose at once, and hang one only where none is left. */
function plainShare({ board }: Found, dice: Dice): number {
  const plays = new Plays(board, board.ropes);
  const [hero, , , number] = board.roles.at(-1)!;
  const roles = board.roles.slice(0, -1);
  const left = roles.map(([cell]) => cell);
  const players = 50;
  const game: PlainPlay<Play> = {
    next: (play) =>
      plays.steps(play.at, true).flatMap(({ met, next, folds }) => {
        // Lost fights are dropped here, so the simulated players never choose a step that kills
        // the hero at once.
        const after = numberAfter(play.number, met, roles);
        return after === undefined ? [] : [{ at: next, number: after, folds }];
      }),
    likes: ({ folds }) => folds,
    isWon: ({ at }) => !at.left.length,
    // Ropes can be hung elsewhere in this search, so the key needs their actual ends.
    key: ({ at, number }) => `${at.ropes}|${at.hero}|${at.left}|${number}`,
  };
  const start = { at: { ropes: board.ropes, hero, left }, number, folds: false };
  return plainWins(game, start, dice.random, players) / players;
}

/** In the first half there is no wall, in the second nothing that can hardly be lost, and a breather every five levels. */
function takesThought(found: Found, level: number, dice: Dice): boolean {
  const share = plainShare(found, dice);
  // Up to 40 at least a tenth of the plain players must win. Above that at most 33 percent may,
  // except at multiples of 5, where the share lies above 15 and up to 60 percent.
  return level <= 40 ? share >= 0.1 : level % 5 ? share <= 0.33 : share > 0.15 && share <= 0.6;
}

/** Whether some walk of the answer is such a one. */
function hasWalk({ board, steps }: Found, isSuch: (plays: Plays, from: Position) => boolean): boolean {
  const plays = new Plays(board, board.ropes);
  const [hero] = board.roles.at(-1)!;
  const start = { hero, left: board.roles.slice(0, -1).map(([cell]) => cell) };
  // Each walk is tested with the ropes as the step leaves them but the hero and the others as they
  // were before it, which is the moment he sets off.
  return steps.some(({ next }, i) => isSuch(plays, { ...(steps[i - 1]?.next ?? start), ropes: next.ropes }));
}

/** Whether the hero goes where a player sees him go, all through the answer. */
const isForeseen = (found: Found): boolean => !hasWalk(found, (plays, from) => plays.strays(from));

/** Whether the hero dies at once where the first rope is rolled up instead. */
function beginsWithGuard({ board, steps }: Found): boolean {
  const [hero, , , number] = board.roles.at(-1)!;
  const [from] = steps[0].move;
  const at = board.ropes.findIndex((ends) => ends.includes(from));
  // The rope that the answer moves first is rolled up at the corner where the finger would take
  // it, and the hero's walk is then played out.
  const ropes = board.ropes.map((ends, i): Ends => (i === at ? [from, from] : ends));
  const left = board.roles.slice(0, -1).map(([cell]) => cell);
  const { met } = new Plays(board, board.ropes).walk({ ropes, hero, left });
  return numberAfter(number, met, board.roles) === undefined;
}

/**
 * Guided guarding boards must also punish the obvious move, so that the hand shows something the
 * player needs.
 */
const suits = (found: Found, { moves, turns, guard, isGuided }: FirstMeeting): boolean =>
  found.steps.length === moves &&
  (!turns || hasWalk(found, (plays, from) => plays.turns(from))) &&
  (!guard || !isGuided || beginsWithGuard(found));

function makeLevel(level: number): MoveRopeLevel & Solved {
  const dice = new Dice(seeded(seedOf(seed, 'board', level)));
  const meeting = firstMeetings.find(({ from }) => from === level);
  const idea = meeting ?? ideas.findLast(({ from }) => from <= level)!;
  // A first meeting is judged by the level it resembles: level 66 has to pass `takesThought` as if
  // it were level 2.
  const rank = meeting?.like ?? level;
  const next = () => {
    const one = draft(idea, level, dice);
    return one && (!meeting || suits(one, meeting)) ? one : undefined;
  };
  const found: Found[] = [];
  // Stops at ten boards or 4000 tries. Fewer than ten will do, but none at all is an error.
  for (let tries = 0; found.length < 10 && tries < 4000; tries++) {
    const one = next();
    if (one) found.push(one);
  }
  if (!found.length) throw new Error(`Level ${level}: no board was found.`);
  // Says how far up the sorted list to look. A level that opens its idea, as each first meeting
  // does, gets 0.2, which is index 2 of ten; level 40 gets 0.85, index 8; from level 64 on it is
  // the hardest.
  const wish = level === idea.from ? 0.2 : Math.min(1, 0.6 + rank / 160);
  const at = Math.round(wish * (found.length - 1));
  found.sort((a, b) => a.hardness - b.hardness);
  // Begins at the wished place, goes on to harder boards and then back through the easier ones,
  // nearest first: 2 to 9, then 1 and 0.
  const ranked = [...found.slice(at), ...found.slice(0, at).reverse()];
  let best = ranked.find((one) => takesThought(one, rank, dice) && isForeseen(one));
  // If none of the collected boards passes, fresh ones are drawn and the first that does is taken,
  // whatever its hardness.
  for (let tries = 0; !best && tries < 4000; tries++) {
    const one = next();
    if (one && takesThought(one, rank, dice) && isForeseen(one)) best = one;
  }
  // The last resort gives up `takesThought` first and `isForeseen` only after that, so a level
  // always gets some board.
  const { board, steps } = best ?? ranked.find(isForeseen) ?? ranked[0];
  const ways = steps.map(({ move }) => move.map((corner) => cornerSpot(board, corner)));
  return {
    idea: idea.idea,
    ground: grounds[Math.floor((level - 1) / 2) % grounds.length],
    ...board,
    // Level 1 shows how a rope is hung elsewhere, level 2 how it is rolled up, level 7 how it keeps an enemy off.
    guide: level <= 2 || level === 7 || meeting?.isGuided ? ways[0] : undefined,
    solution: steps.flatMap(({ met }, i) => [{ drag: ways[i] }, { wait: 4 * met.length }]),
  };
}

/**
 * Levels are numbered by their place in the records, not by `prefabId`; reordering the records
 * would give the ids other boards.
 */
export const make = () =>
  Object.fromEntries(MoveRopeLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i + 1)]));
