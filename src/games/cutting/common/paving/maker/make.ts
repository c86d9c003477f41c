import type { Random } from '../../../../../engine/random';
import type { Solved } from '../../../../../kits/gameBundle';
import { Dice } from '../../../../../kits/makers/Dice';
import { type WalkerName, walkerNames, walkerOf } from '../cast';
import type { PavingLevel } from '../level';
import type { CountryName } from '../look';
import { climb, crowd, type Draft, gapRow, mirrored, oneGap, ramp, slab, wings } from './drafts';
import { carelessWins, type Game, isFair, isVague, strokes } from './judge';
import { type Shape, shapes } from './pits';

export type Idea = 'gap' | 'joined' | 'row' | 'two' | 'climb' | 'slab' | 'wings' | 'ramp' | 'crowd' | 'swing';

export interface Plan {
  idea: Idea;
  aim?: PavingLevel['aim'];
  /** Drawn where they are not given. */
  shapes?: readonly Shape[];
  rise?: number;
  /** From 0 to 1. */
  hardness: number;
  isGuided?: boolean;
  random: Random;
}

/** Of so many good levels the one that is as hard as its place asks for. */
const candidates = 5;
const tries = 400;

const travels: readonly CountryName[] = ['canyon', 'noon', 'candy', 'desert', 'snow', 'dusk'];

/** Nobody comes back within twenty levels. */
function walkerAt(level: number, aim: Plan['aim']): WalkerName {
  const row = walkerNames.filter((name) => aim !== 'treat' || walkerOf(name).treat);
  return row[(level * 4) % row.length];
}

function draftOf({ idea, aim, shapes: given, rise, hardness }: Plan, dice: Dice): Draft | undefined {
  const most = 20 * Math.round(1 + 3.5 * hardness);
  const wish = {
    shapes: given ?? [dice.pick(shapes), dice.pick(shapes)],
    rise: rise ?? (hardness < 0.05 ? 0 : dice.between(-most, most, 20)),
    hardness,
    isGolf: aim === 'golf',
  };
  switch (idea) {
    case 'gap':
      return oneGap(wish, dice);
    case 'joined':
      return gapRow(wish, dice, 2, true);
    case 'row':
      return gapRow({ ...wish, shapes: [...wish.shapes, dice.pick(shapes)] }, dice, 3, true);
    case 'two':
      return gapRow(wish, dice, 2, false);
    case 'climb':
      return climb(wish, dice);
    case 'slab':
      return slab(wish, dice);
    case 'wings':
      return wings(wish, dice);
    case 'ramp':
      return ramp(wish, dice);
    case 'crowd': {
      const draft = oneGap(wish, dice);
      return draft && crowd(draft, dice);
    }
    case 'swing':
      return oneGap(
        { ...wish, shapes: given ?? [dice.pick(['vee', 'box', 'ledge'])], rise: 0 },
        dice,
        dice.between(50, 60 + 30 * hardness, 10),
      );
  }
}

/** A level that is won by its cuts, not by luck, and lost by careless ones. */
export function makePaving(game: Game, level: number, plan: Plan): PavingLevel & Solved {
  const { aim, hardness, isGuided, random, idea } = plan;
  const dice = new Dice(random);
  const found: { made: PavingLevel & Solved; careless: number }[] = [];
  for (let i = 0; i < tries && found.length < candidates; i++) {
    const draft = draftOf(plan, dice);
    if (!draft) continue;
    const { cuts, ...places } = level > 3 && dice.chance(0.5) ? mirrored(draft) : draft;
    const made: PavingLevel = {
      country: travels[(level - 1) % travels.length],
      who: walkerAt(level, aim),
      ...(aim && { aim }),
      ...places,
      // Who has met several cuts before is quicker.
      ...(cuts.length > 1 && { draw: level < 60 ? 3 : 2 }),
      ...(isGuided && { guide: cuts[0] }),
    };
    const at = places.swing && Math.abs(places.swing[0]) / places.swing[1];
    if (!isFair(game, made, cuts, at) || isVague(game, made, cuts, at)) continue;
    const careless = carelessWins(game, made);
    if (careless > 7 - 4 * hardness) continue;
    found.push({ made: { ...made, solution: strokes(cuts, at) }, careless });
  }
  if (!found.length) throw new Error(`Level ${level} (${idea} ${aim}): none was found.`);
  found.sort((a, b) => b.careless - a.careless);
  return found[Math.round((found.length - 1) * hardness)].made;
}
