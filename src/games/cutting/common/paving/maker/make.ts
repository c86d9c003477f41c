import type { Random } from '../../../../../engine/random';
import type { Solved } from '../../../../../kits/gameBundle';
import { Dice } from '../../../../../kits/makers/Dice';
import { type WalkerName, walkerNames, walkerOf } from '../cast';
import type { PavingLevel } from '../level';
import type { CountryName } from '../look';
import {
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
import { carelessWins, clockFor, type Game, isFair, isVague, strokes } from './judge';
import { type Shape, shapes } from './pits';

export type Drafter = (wish: Wish, dice: Dice) => Draft | undefined;
const over =
  (...hurdles: readonly Hurdle[]): Drafter =>
  (wish, dice) =>
    course(hurdles, wish, dice);
export const crowded =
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
  /** How hard a ball is kicked, where its way asks for more than the usual. */
  kick?: number;
  /** How many cuts that are a fingertip off have to win. */
  replays?: number;
  /** Without one the levels travel through all countries. */
  country?: CountryName;
  random: Random;
}

/** Of so many fair levels the one that luck wins least; the first that is good enough ends the search. */
const candidates = 2;
const tries = 120;
/** Seconds that no winning way needs. */
const longest = 5;

const travels: readonly CountryName[] = ['canyon', 'noon', 'candy', 'desert', 'snow', 'dusk'];

/** Nobody comes back within twenty levels. */
function walkerAt(level: number, aim: Plan['aim']): WalkerName {
  const row = walkerNames.filter((name) => aim !== 'treat' || walkerOf(name).treat);
  return row[(level * 4) % row.length];
}

function draftOf({ idea, aim, shapes: given, slope, hardness }: Plan, dice: Dice): Draft | undefined {
  // A ball has only its kick to climb with.
  const steepest = aim === 'football' || aim === 'golf' ? 0.36 : 0.4 + 0.2 * hardness;
  const wish = {
    shapes: given ?? dice.mix(shapes),
    slope: slope ?? dice.pick([1, 1, -1]) * (0.28 + (steepest - 0.28) * dice.random()),
    hardness,
    isGolf: aim === 'golf',
  };
  return (typeof idea === 'string' ? drafters[idea] : idea.drafter)(wish, dice);
}

/** A level that is won by its cuts, not by luck, and lost by careless ones. */
export function makePaving(game: Game, level: number, plan: Plan): PavingLevel & Solved {
  const { aim, hardness, isGuided, random } = plan;
  const idea = typeof plan.idea === 'string' ? plan.idea : plan.idea.name;
  const dice = new Dice(random);
  const enough = hardness < 0.1 ? 2 : 0;
  let best: { made: PavingLevel & Solved; careless: number } | undefined;
  for (let i = 0, found = 0; i < tries && found < candidates && !(best && best.careless <= enough); i++) {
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
      ...(cuts.length > 1 && { draw: level < 60 ? 3 : 2 }),
      ...(isGuided && { guide: cuts[0] }),
      time: longest,
    };
    const at = places.swing && Math.abs(places.swing[0]) / places.swing[1];
    const time = clockFor(game, untimed, cuts, at);
    if (!time) continue;
    const made = { ...untimed, time: time + (plan.grace ?? 0) };
    if (!isFair(game, made, cuts, plan.replays ?? 6, at) || isVague(game, made, cuts, at)) continue;
    found++;
    const careless = carelessWins(game, made, cuts, best ? best.careless - 1 : Number.POSITIVE_INFINITY, dice);
    if (!best || careless < best.careless) best = { made: { idea, ...made, solution: strokes(cuts, at) }, careless };
  }
  // Not every way suits a ball.
  if (!best && !plan.needsBall && (aim === 'football' || aim === 'golf'))
    return makePaving(game, level, { ...plan, aim: 'treat' });
  if (!best) throw new Error(`Level ${level} (${idea} ${aim}): none was found.`);
  return best.made;
}
