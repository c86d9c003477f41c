import type { Random } from '../../../../../engine/random';
import type { Solved } from '../../../../../kits/gameBundle';
import { Dice } from '../../../../../kits/makers/Dice';
import { keepOrMake } from '../../../../../kits/makers/keepOrMake';
import { type WalkerName, walkerNames, walkerOf } from '../cast';
import type { PavingLevel } from '../level';
import type { CountryName } from '../look';
import {
  type Cut,
  course,
  crowd,
  type Draft,
  gapRow,
  type Hurdle,
  mirrored,
  oneGap,
  ramp,
  slab,
  type Wish,
  wings,
} from './drafts';
import {
  carelessWins,
  clockFor,
  fingertip,
  type Game,
  isBall,
  isFair,
  isRecalled,
  isVague,
  isWonByFewer,
  rollsOverSteps,
  strokes,
} from './judge';
import { layers } from './layers';
import { type Shape, shapes } from './pits';

export type Drafter = (wish: Wish, dice: Dice) => Draft | undefined;
const over =
  (...hurdles: readonly Hurdle[]): Drafter =>
  (wish, dice) =>
    course(hurdles, wish, dice);
const crowded =
  (drafter: Drafter): Drafter =>
  (wish, dice) => {
    const draft = drafter(wish, dice);
    return draft && crowd(draft, dice);
  };
const swinging: Drafter = (wish, dice) =>
  oneGap(
    { ...wish, shapes: [dice.pick(['vee', 'box', 'ledge'])] },
    dice,
    dice.between(50, 60 + 30 * wish.hardness, 10),
  );

/** What the player has to see. */
const drafters = {
  gap: (wish, dice) => oneGap({ ...wish, slope: 0 }, dice),
  slope: oneGap,
  slab,
  ramp,
  joined: (wish, dice) => gapRow(wish, dice, 2),
  row: (wish, dice) => gapRow(wish, dice, 3),
  crowd: crowded(oneGap),
  swing: (wish, dice) => swinging({ ...wish, slope: 0 }, dice),
  swingingSlope: swinging,
  wings,
  wedge: over('wedge'),
  lid: over('lid'),
  crowdedLid: crowded(over('lid')),
  crowdedHollows: crowded(over('wedge', 'lid')),
  peak: over('up', 'down'),
  valley: over('down', 'up'),
  climb: over('down', 'step'),
  stairs: over('step', 'up'),
  wedgeAndGap: over('wedge', 'up'),
  gapAndLid: over('down', 'lid'),
  lidAndStep: over('lid', 'step'),
  twoHollows: over('wedge', 'lid'),
  zigzag: over('up', 'down', 'up'),
  lidBetween: over('down', 'lid', 'up'),
  dipAndClimb: over('down', 'up', 'step'),
  summit: over('step', 'wedge', 'down'),
  allThree: over('lid', 'down', 'step'),
  layers,
} as const satisfies Record<string, Drafter>;
export type Idea = keyof typeof drafters;

export interface Plan {
  /** One of the common ones, or a game's own with its drafter. */
  idea: Idea | { name: string; drafter: Drafter };
  aim?: PavingLevel['aim'];
  /** Drawn where they are not given. */
  shapes?: readonly Shape[];
  slope?: number;
  /** From 0 to 1. */
  hardness: number;
  isGuided?: boolean;
  /** No walker takes the ball's place. */
  needsBall?: boolean;
  /** Seconds more on the clock. */
  grace?: number;
  /** And so many for a ball that a bump has slowed; only its way over steps is judged with them. */
  rollOut?: number;
  /** How hard a ball is kicked, where its way asks for more than the usual, or for less. */
  kick?: number;
  /** How many cuts that are a fingertip off have to win. */
  replays?: number;
  /** So many units off instead, or nearly so many if there is no such board. */
  by?: number;
  /** Without one the levels travel through all countries. */
  country?: CountryName;
  /** Seconds for going on after a cut, where it is told here how long one has. */
  draw?: number;
  random: Random;
}

/** Of so many fair levels the one with the fewest faults; the first that is good enough ends the search. */
const candidates = 4;
const tries = 160;
/** How many of the latest boards of an idea a player has in mind, besides the first. */
const remembered = 4;
/** Seconds that no winning way needs. */
const longest = 5;

const nameOf = ({ idea }: Pick<Plan, 'idea'>) => (typeof idea === 'string' ? idea : idea.name);

const travels: readonly CountryName[] = ['canyon', 'noon', 'candy', 'desert', 'snow', 'dusk'];

const inTenths = (seconds: number) => Math.round(10 * seconds) / 10;

/** Nobody comes back within twenty levels. */
function walkerAt(level: number, aim: Plan['aim']): WalkerName {
  const row = walkerNames.filter((name) => aim !== 'treat' || walkerOf(name).treat);
  return row[(level * 4) % row.length];
}

function draftOf({ idea, aim, shapes: given, slope, hardness }: Plan, dice: Dice): Draft | undefined {
  // A ball has only its kick to climb with.
  const steepest = isBall(aim) ? 0.36 : 0.4 + 0.2 * hardness;
  const wish = {
    shapes: given ?? dice.mix(shapes),
    slope: slope ?? dice.pick([1, 1, -1]) * (0.28 + (steepest - 0.28) * dice.random()),
    hardness,
    isGolf: aim === 'golf',
  };
  return (typeof idea === 'string' ? drafters[idea] : idea.drafter)(wish, dice);
}

/** When swinging ground is over its gap. */
const momentOf = ({ swing }: Pick<PavingLevel, 'swing'>) => swing && Math.abs(swing[0]) / swing[1];

export type Made = PavingLevel & Solved;

const cutsOf = ({ solution }: Made): Cut[] =>
  solution!.flatMap((step) => (typeof step !== 'string' && 'drag' in step ? [step.drag as Cut] : []));

const isLikeFirst = (game: Game, level: PavingLevel, [first]: readonly Made[]): boolean =>
  first !== undefined && isRecalled(game, level, first, momentOf(level));

/** The cuts of the latest boards are remembered as well. */
const latestThatWin = (game: Game, level: PavingLevel, [, ...earlier]: readonly Made[]): number =>
  earlier.slice(-remembered).filter((one) => isRecalled(game, level, one, momentOf(level))).length;

/** With the clock that its player gets. */
const onPhone = <T extends PavingLevel>(board: T, { rollOut = 0 }: Plan): T => ({
  ...board,
  time: inTenths(board.time + (isBall(board.aim) ? rollOut : 0)),
});

/**
 * A level that is won by its cuts, not by luck, and lost by careless ones. `earlier` are the boards of the same idea: who
 * cuts as on the first of them loses, and few of the others' cuts help.
 */
function makePaving(game: Game, level: number, plan: Plan, earlier: readonly Made[]): Made {
  const { aim, hardness, isGuided, random } = plan;
  const dice = new Dice(random);
  const enough = hardness < 0.1 ? 2 : 0;
  let best: { made: Made; faults: number } | undefined;
  for (let i = 0, found = 0; i < tries && found < candidates && !(best && best.faults <= enough); i++) {
    const draft = draftOf(plan, dice);
    if (!draft) continue;
    const { cuts, ...places } = level > 3 && dice.chance(0.5) ? mirrored(draft) : draft;
    const untimed: PavingLevel = {
      country: plan.country ?? travels[(level - 1) % travels.length],
      who: walkerAt(level, aim),
      ...(aim && { aim }),
      ...places,
      ...(plan.kick && { kick: plan.kick }),
      // Who has met several cuts before is quicker.
      ...(cuts.length > 1 && { draw: plan.draw ?? (level < 60 ? 3 : 2) }),
      ...(isGuided && { guide: cuts[0] }),
      time: longest,
    };
    const at = momentOf(places);
    const time = clockFor(game, untimed, cuts, at);
    if (!time) continue;
    const made = { ...untimed, time: inTenths(time + (plan.grace ?? 0)) };
    const isLesson = isLikeFirst(game, made, earlier);
    if (isLesson && best) continue;
    if (!isFair(game, made, cuts, plan, at) || isVague(game, made, cuts, at)) continue;
    if (!rollsOverSteps(game, onPhone(made, plan), cuts) || isWonByFewer(game, made, cuts)) continue;
    if (!isLesson) found++;
    const least = (isLesson ? 100 : 0) + 2 * Math.max(0, latestThatWin(game, made, earlier) - 1);
    if (best && least >= best.faults) continue;
    const faults =
      least + carelessWins(game, made, cuts, best ? best.faults - least - 1 : Number.POSITIVE_INFINITY, dice);
    if (!best || faults < best.faults)
      best = { made: { idea: nameOf(plan), ...made, solution: strokes(cuts, at) }, faults };
  }
  // Not every way suits a ball.
  if (!best && !plan.needsBall && isBall(aim)) return makePaving(game, level, { ...plan, aim: 'treat' }, earlier);
  if (!best && plan.by && plan.by > fingertip) return makePaving(game, level, { ...plan, by: plan.by - 2 }, earlier);
  if (!best) throw new Error(`Level ${level} (${nameOf(plan)} ${aim}): none was found.`);
  return best.made;
}

/** A board that is there already takes over how its plan has the ball kicked, and how long the clock runs. */
function followPlan(game: Game, board: Made, { kick = board.kick, grace = 0 }: Plan): Made {
  const { solution, ...rest } = board;
  const kicked = { ...rest, ...(kick && { kick }), solution };
  const time = clockFor(game, { ...kicked, time: longest }, cutsOf(board), momentOf(board));
  return time ? { ...kicked, time: inTenths(time + grace) } : board;
}

/**
 * Makes any level of a list by its plan; those before it that share its idea are made first. What `present` holds stays
 * if it is still good.
 */
export function makeList(
  game: Game,
  planOf: (level: number) => Plan,
  list: readonly { prefabId: number }[],
  present: unknown,
): (level: number) => Made {
  const made = new Map<number, Made>();
  const makeLevel = (level: number): Made => {
    const known = made.get(level);
    if (known) return known;
    const plan = planOf(level);
    const before = Array.from({ length: level - 1 }, (_, i) => i + 1);
    const earlier = before.filter((one) => nameOf(planOf(one)) === nameOf(plan)).map(makeLevel);
    const isGood = (board: Made) =>
      board.idea === nameOf(plan) &&
      Boolean(board.guide) === Boolean(plan.isGuided) &&
      (!plan.draw || board.draw === plan.draw) &&
      rollsOverSteps(game, onPhone(board, plan), cutsOf(board)) &&
      !isWonByFewer(game, board, cutsOf(board)) &&
      // Where the hand shows the cuts, nobody needs to remember any.
      (plan.isGuided || (!isLikeFirst(game, board, earlier) && latestThatWin(game, board, earlier) < 3));
    const { prefabId } = list[level - 1];
    const stored = (present as Record<number, Made | undefined>)[prefabId];
    const planned = { [prefabId]: stored && followPlan(game, stored, plan) };
    const judged = keepOrMake(planned, prefabId, isGood, () => makePaving(game, level, plan, earlier));
    const board = onPhone(judged, plan);
    made.set(level, board);
    return board;
  };
  return makeLevel;
}
