/*
 * Holds the shape of a finished plan and lays the ground that plans are built on. `groundOf` picks
 * isles from the wish, and `layout` turns them into outlines and puts strokes through those.
 * `strokeMoves` then makes finger moves of the strokes for a solution.
 */
import type { Point } from '../../../../engine';
import type { Dice } from '../../../../kits/makers/Dice';
import type { Move, Solution, Spot } from '../../../../kits/replay/solution';
import type { Board, Stroke } from '../board';
import type { Person } from '../level';
import type { Isle } from '../things';
import { type Draft, islesOf, layStrokes } from './drafts';
import type { Wish } from './wishes';

/** A board that has still to be tried. */
export interface Plan {
  isles: readonly Isle[];
  people: readonly Person[];
  solution: Solution;
  /** What a player sees who does not find the trick. */
  board: Board;
  drink?: Spot;
  handle?: Spot;
  /** Which sort of its idea it is. */
  sort?: string;
  /**
   * Where the guiding hand goes. A single point draws no stroke, as for a drink that is tapped
   * first.
   */
  guide?: readonly Spot[];
  /** A straight line is not all. */
  lines?: number;
  /**
   * The share of sampled drags that win, from 0 to 1; `groundPlan` sets it.
   */
  luck?: number;
}

const big = [
  'oval',
  'cross',
  'heart',
  'square',
  'flower',
  'bowl',
  'star',
  'hexagon',
  'angle',
  'cloud',
  'tee',
  'diamond',
  'crown',
  'house',
  'steps',
  'octagon',
  'moon',
  'trapeze',
  'pentagon',
  'arrow',
  'slanted',
  'burst',
] as const;

const grounds: readonly ((dice: Dice) => Isle[])[] = [
  (dice) => [
    { shape: dice.pick(['oval', 'square', 'slanted', 'trapeze']), at: [0, 180], size: [590, 380] },
    { shape: dice.pick(['oval', 'hexagon', 'bar', 'trapeze']), at: [0, -250], size: [590, 390] },
  ],
  (dice) => [
    { shape: dice.pick(['oval', 'square', 'diamond']), at: [-165, -40], size: [290, 760] },
    { shape: dice.pick(['oval', 'square', 'hexagon']), at: [165, -40], size: [290, 760] },
  ],
];

export function groundOf({ model, idea, cuts }: Wish, dice: Dice): Isle[] {
  if (model < 4) return [{ shape: (['oval', 'heart', 'square'] as const)[model - 1], at: [0, -40], size: [600, 640] }];
  if (idea === 'cut' && model % 7 === 4 && cuts < 3) return dice.pick(grounds)(dice);
  // Steps of 5 through 22 shapes meet each one before any comes again. Model 5 gives 26 % 22 = 4,
  // the flower.
  const shape = big[(model * 5 + 1) % big.length];
  const isCompact = idea === 'ground' || idea === 'handle';
  const size: [number, number] = isCompact ? [470, 560] : [dice.between(580, 620), dice.between(700, 820)];
  return [{ shape, at: [0, -45], size, ...(shape === 'oval' && { turn: 0 }) }];
}

/** Ground and the strokes through it. */
export const layout = (wish: Wish, dice: Dice, corner?: Point): Omit<Draft, 'people'> | undefined => {
  const isles = groundOf(wish, dice);
  const outlines = islesOf(isles);
  // With a corner there are two strokes, whatever the wish says. The result may be undefined, and
  // `layout` passes that on.
  const strokes = layStrokes(outlines, corner ? 2 : wish.cuts, dice, corner);
  return strokes && { isles, outlines, strokes };
};

export const spot = ({ x, y }: Point): Spot => [Math.round(x), Math.round(y)];
/**
 * The wait stands between strokes and not before the first: two strokes give drag, wait, drag.
 */
export const strokeMoves = (strokes: readonly Stroke[]): Move[] =>
  strokes.flatMap(([a, b], i): Move[] => [...(i ? [{ wait: 0.7 }] : []), { drag: [spot(a), spot(b)] }]);
