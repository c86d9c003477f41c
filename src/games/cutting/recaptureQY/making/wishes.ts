import type { Dice } from '../../../../kits/makers/Dice';
import { firstWithTip, type Idea, ideaOf, modelOf } from '../ideas';
import { RecaptureQYLevelConfigJson } from '../RecaptureQYLevelConfig.json';

/** What a level asks of its board. */
export interface Wish {
  level: number;
  /** The level that it is made as. */
  model: number;
  idea: Idea;
  /** Strokes. */
  cuts: number;
  targets: number;
  captors: number;
  /** How many more stand about than in early levels. */
  more: number;
  /** The least and the largest share of plain players that may win. */
  plain: readonly [least: number, most: number];
  /** Whether strokes that are level or upright must fail: everybody tries those first. */
  slanted: boolean;
}

/** With these levels festivals begin the game anew. */
const firstMeetings = [128, 246, 252];

/** The first of each idea shows its gesture. */
export const isFirst = (level: number, idea: Idea) =>
  level <= 2 ||
  firstMeetings.includes(level) ||
  (idea !== 'cut' && !Array.from({ length: level - 1 }, (_, i) => ideaOf(i + 1)).includes(idea));

/** The first models teach; each new thing comes alone. */
const lessons: Readonly<Record<number, Partial<Wish>>> = {
  1: { cuts: 1, targets: 1, captors: 1, plain: [0.5, 1] },
  2: { cuts: 1, targets: 1, captors: 1, plain: [0.5, 1] },
  3: { cuts: 1, targets: 1, captors: 2, plain: [0.4, 1] },
  4: { cuts: 1, targets: 2, captors: 2, plain: [0.2, 1] },
  5: { cuts: 2, targets: 1, captors: 2, plain: [0.4, 1] },
  8: { cuts: 1, targets: 3, captors: 3 },
  9: { cuts: 2, plain: [0.2, 1] },
  10: { cuts: 1, targets: 3, captors: 3 },
};

/** After the main line's levels the list goes on no easier than in its middle. */
const hardnessOf = (level: number): number => {
  const place = modelOf(level) / RecaptureQYLevelConfigJson.length;
  return level < firstWithTip ? place : Math.max(0.5, place);
};

/**
 * Who only parts a friend from a foe wins less and less, with a breather every fifth level. The main line's levels are
 * met between other games, easy and hard ones in turn. Among the first third there is no wall.
 */
function plainSharesAt(level: number, hardness: number): readonly [least: number, most: number] {
  const least = 3 * level < RecaptureQYLevelConfigJson.length ? 0.04 : 0;
  if (level < firstWithTip) return [least, 0.97];
  const most = 0.62 - 0.4 * hardness;
  return level % 5 === 1 ? [0.1, most + 0.12] : [least, most];
}

export function wishOf(level: number, dice: Dice): Wish {
  const model = modelOf(level);
  const hardness = hardnessOf(level);
  const idea = ideaOf(level);
  const isTrick = idea !== 'cut' && idea !== 'alone';
  const many = dice.chance(0.15 + 0.95 * hardness);
  const more = Math.floor(3.9 * hardness);
  const cuts = isTrick
    ? many && idea !== 'corner'
      ? 2
      : 1
    : model % (model < 55 ? 4 : model < 160 ? 8 : 16) === 2
      ? 1
      : many && model > 24
        ? 3
        : 2;
  const wish: Wish = {
    level,
    model,
    idea,
    cuts,
    targets: cuts === 1 && !isTrick ? dice.pick([2, 3]) : dice.pick([1, 1, 2]) + (more > 1 ? 1 : 0),
    captors: dice.pick(cuts === 1 ? [2, 3] : [3, 3, 4]) + (isTrick ? Math.min(1, more) : more),
    more,
    plain: plainSharesAt(level, hardness),
    slanted: model >= firstWithTip && model % 5 !== 1 && !isTrick,
  };
  return { ...wish, ...lessons[model] };
}
