import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Point } from '../../../engine';
import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, type Trial, tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution, Spot } from '../../../kits/replay/solution';
import { landNames, pairs } from './art';
import { type Being, type Board, canFree, type Stroke } from './board';
import {
  beingOf,
  boardOf,
  boxAt,
  type Draft,
  freeSpots,
  isApart,
  islesOf,
  layStrokes,
  meetsBox,
  peopleApart,
  peopleHeld,
  peopleInTurn,
  stands,
} from './drafts';
import { firstWithTip, type Idea, ideaOf, isModel, modelOf } from './ideas';
import { type Person, type RecaptureLevel, recaptureLevel } from './level';
import levels from './levels.json';
import { plainShare } from './plainPlayer';
import { RecaptureQYLevelConfigJson } from './RecaptureQYLevelConfig.json';
import { type Isle, keg } from './things';

/** Another seed makes other levels. */
const seed = 1;

type Made = RecaptureLevel & { idea: string; solution: Solution };
interface Wish {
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

// ── What stands when ──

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

function wishOf(level: number, dice: Dice): Wish {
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

function groundOf({ model, idea, cuts }: Wish, dice: Dice): Isle[] {
  if (model < 4) return [{ shape: (['oval', 'heart', 'square'] as const)[model - 1], at: [0, -40], size: [600, 640] }];
  if (idea === 'cut' && model % 7 === 4 && cuts < 3) return dice.pick(grounds)(dice);
  const shape = big[(model * 5 + 1) % big.length];
  const isCompact = idea === 'ground' || idea === 'handle';
  const size: [number, number] = isCompact ? [470, 560] : [dice.between(580, 620), dice.between(700, 820)];
  return [{ shape, at: [0, -45], size, ...(shape === 'oval' && { turn: 0 }) }];
}

// ── Proof ──

const spot = ({ x, y }: Point): Spot => [Math.round(x), Math.round(y)];
const strokeMoves = (strokes: readonly Stroke[]): Move[] =>
  strokes.flatMap(([a, b], i): Move[] => [...(i ? [{ wait: 0.7 }] : []), { drag: [spot(a), spot(b)] }]);

const trialOf = (level: RecaptureLevel, solution: Solution): Trial => ({
  kind: GameTypeDef.RecaptureQY,
  folder: 'recaptureQY',
  level: () => recaptureLevel(level, 1),
  solution,
  seconds: 4,
});

/** As `isSteady`, for a stroke that rests at its corner: the finger misses that place once, and stays there. */
const isSteadyRound = (trial: Trial, dice: Dice): boolean =>
  Array.from({ length: 12 }).every(() => {
    const missed = new Map<string, Spot>();
    const blur = (at: Spot): Spot => {
      if (!missed.has(`${at}`)) missed.set(`${at}`, [at[0] + dice.pick([-10, 10]), at[1] + dice.pick([-10, 10])]);
      return missed.get(`${at}`)!;
    };
    return tryLevel({ ...trial, blur }).win;
  });

// ── Ideas ──

/** Where a finger holds somebody, over the feet. */
const holdHeight = 40;

interface Plan {
  isles: readonly Isle[];
  people: readonly Person[];
  solution: Solution;
  /** What a player sees who does not find the trick. */
  board: Board;
  drink?: Spot;
  handle?: Spot;
  /** Which sort of its idea it is. */
  sort?: string;
  guide?: readonly Spot[];
  /** A straight line is not all. */
  lines?: number;
  luck?: number;
}

const layout = (wish: Wish, dice: Dice, corner?: Point): Omit<Draft, 'people'> | undefined => {
  const isles = groundOf(wish, dice);
  const outlines = islesOf(isles);
  const strokes = layStrokes(outlines, corner ? 2 : wish.cuts, dice, corner);
  return strokes && { isles, outlines, strokes };
};

const plainPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const draft = layout(wish, dice);
  if (!draft) return undefined;
  const clearance = wish.cuts === 1 ? (wish.model < 4 ? 34 : 17) : 25;
  const alone = wish.idea === 'alone';
  const isMixed =
    wish.cuts === 3 ? wish.more < 2 || wish.model % 3 === 0 : wish.cuts === 2 && wish.model > 9 && wish.model % 3 === 0;
  const people = alone
    ? peopleApart(draft, dice, clearance, wish.cuts + 1 + Math.min(wish.cuts - 1, wish.more))
    : isMixed
      ? peopleInTurn(draft, dice, clearance, wish.cuts === 3 ? 5 + Math.min(1, wish.more) : 4)
      : peopleHeld(draft, dice, clearance, [wish.targets, wish.captors]);
  if (!people) return undefined;
  const { isles, outlines, strokes } = draft;
  const sort = alone ? 'alone' : isMixed ? 'chessboard' : isles.length > 1 ? 'two isles' : 'fence';
  return { isles, people, sort, solution: strokeMoves(strokes), board: boardOf({ outlines, people }, alone) };
};

/** Somebody more stands where no stroke parts him from the others, and has to be moved or changed. */
const helpedPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const draft = layout(wish, dice);
  const people = draft && peopleHeld(draft, dice, 25, [1, wish.captors]);
  if (!people) return undefined;
  const { isles, outlines, strokes } = draft;
  const hero = people.find(({ captor }) => !captor)!;
  const cuts = strokeMoves(strokes);
  const free = freeSpots({ outlines, strokes: [] }, dice, 0).filter((at) => isApart(at, people));
  if (wish.idea === 'carry') {
    const from = free.find(([x, y]) => Math.hypot(x - hero.at[0], y - hero.at[1]) > 190);
    if (!from) return undefined;
    const moved = people.map((one): Person => (one === hero ? { at: from, trick: 'drag' } : one));
    const guide: Spot[] = [
      [from[0], from[1] + holdHeight],
      [hero.at[0], hero.at[1] + holdHeight],
    ];
    return {
      isles,
      people: moved,
      solution: [{ drag: guide }, ...cuts],
      board: boardOf({ outlines, people: moved }),
      guide,
    };
  }
  const near = free.find(([x, y]) => Math.hypot(x - hero.at[0], y - hero.at[1]) < 130);
  if (!near || strokes.some((stroke) => meetsBox(stroke, boxAt(...near, 25)))) return undefined;
  const [x, y] = near;
  const more: Person = { at: near, captor: true, trick: wish.idea === 'rub' ? 'rub' : 'drag' };
  const all = [...people, more];
  const board = boardOf({ outlines, people: all });
  if (wish.idea === 'rub') {
    const guide: Spot[] = [
      [x - 34, y + 30],
      [x + 34, y + 50],
    ];
    return {
      isles,
      people: all,
      solution: [{ drag: guide, times: 14, for: 2.4 }, { wait: 0.4 }, ...cuts],
      board,
      guide,
    };
  }
  const side = x < 0 ? -345 : 345;
  const sea = [side, -side].flatMap((sx) => [y, y + 90, y - 90, y + 200, y - 200].map((sy): Spot => [sx, sy]));
  const into = sea.find(
    ([sx, sy]) =>
      sy > -480 && sy < 380 && !stands(sx, sy, outlines, 0) && !stands(sx - 16 * Math.sign(sx), sy, outlines, 0),
  );
  if (!into) return undefined;
  const guide: Spot[] = [
    [x, y + holdHeight],
    [into[0], into[1] + holdHeight],
  ];
  return { isles, people: all, solution: [{ drag: guide }, { wait: 0.8 }, ...cuts], board, guide };
};

/** Captors stand anywhere, and come together round the drink. */
const drinkPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const draft = layout({ ...wish, cuts: 1 }, dice);
  if (!draft) return undefined;
  const { isles, outlines, strokes } = draft;
  const spots = freeSpots(draft, dice, 25);
  const drink = spots[0];
  if (!drink) return undefined;
  const [stroke] = strokes;
  const side = ([x, y]: Spot) =>
    Math.sign((stroke[1].x - stroke[0].x) * (y - stroke[0].y) - (stroke[1].y - stroke[0].y) * (x - stroke[0].x));
  const people: Person[] = [];
  const count = Math.min(2, wish.targets);
  for (const at of spots)
    if (people.length < count && side(at) !== side(drink) && isApart(at, people, 12)) people.push({ at });
  const directions: number[] = [];
  const after: Being[] = [];
  for (const at of freeSpots({ outlines, strokes: [] }, dice, 0)) {
    if (people.length >= count + Math.min(3, wish.captors)) break;
    const [dx, dy] = [at[0] - drink[0], at[1] - drink[1]];
    const far = Math.hypot(dx, dy);
    const direction = Math.atan2(dy, dx);
    const isOwnWay = directions.every((one) => Math.cos(one - direction) < 0.5);
    if (far < 130 || !isOwnWay || !isApart(at, [...people, { at: drink }], 10)) continue;
    const stop: Spot = [drink[0] + (50 * dx) / far, drink[1] + (50 * dy) / far];
    if (meetsBox(stroke, boxAt(...stop, 18))) continue;
    directions.push(direction);
    people.push({ at, captor: true });
    after.push(beingOf({ at: stop, captor: true }));
  }
  if (people.length < count + 2) return undefined;
  const board = boardOf({ outlines, people });
  const keeper: Being = { at: { x: drink[0], y: drink[1] }, captor: true, box: boxAt(...drink, 0, keg) };
  const solution: Solution = [{ tap: [drink[0], drink[1] + 30] }, { wait: 1.8 }, ...strokeMoves(strokes)];
  const guide: Spot[] = [
    [drink[0], drink[1] + 90],
    [drink[0], drink[1] + 40],
  ];
  return { isles, people, solution, board: { ...board, beings: [...board.beings, keeper] }, drink, guide };
};

/** A stroke that turns in the water. */
const cornerPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const corner = dice.pick([
    { x: 345, y: dice.between(-300, 200) },
    { x: -345, y: dice.between(-300, 200) },
  ]);
  const draft = layout(wish, dice, corner);
  const people = draft && peopleHeld(draft, dice, 24, [wish.targets, wish.captors]);
  if (!people) return undefined;
  const { isles, outlines, strokes } = draft;
  const far = strokes.map(([a, b]) =>
    Math.hypot(a.x - corner.x, a.y - corner.y) > Math.hypot(b.x - corner.x, b.y - corner.y) ? a : b,
  );
  const way = [spot(far[0]), spot(corner), spot(corner), spot(far[1])];
  return {
    isles,
    people,
    lines: 2,
    solution: [{ drag: way, for: 3 }],
    board: boardOf({ outlines, people }),
    guide: [way[0], way[1], way[3]],
  };
};

/** The ground is dragged so that captors lose it and the target keeps it. */
const groundPlan = (wish: Wish, dice: Dice): Plan | undefined => {
  const isles = groundOf(wish, dice);
  const outlines = islesOf(isles);
  const angle = 2 * Math.PI * dice.random();
  const far = dice.between(110, 170);
  const [dx, dy] = [Math.round(far * Math.cos(angle)), Math.round(far * Math.sin(angle))];
  const top = outlines[0].reduce((one, other) => (other.y > one.y ? other : one));
  const holds = [56, 80, 110].flatMap((down) =>
    [0.8, 0.5].map((share): Spot => [Math.round(share * top.x), top.y - down]),
  );
  const handle = wish.idea === 'handle' ? holds.find((at) => stands(...at, outlines, 10)) : undefined;
  if (wish.idea === 'handle' && !handle) return undefined;
  const people: Person[] = [];
  const count = Math.max(2, Math.min(3, wish.captors - 1));
  const isClear = (x: number, y: number, inside: boolean) =>
    [-16, 0, 16].every((ox) => [-16, 0, 16].every((oy) => stands(x + ox, y + oy, outlines, 0) === inside));
  const spots = freeSpots({ outlines, strokes: [] }, dice, 0, 400);
  for (const at of spots) {
    const keeps = isClear(at[0] - dx, at[1] - dy, true);
    const loses = isClear(at[0] - dx, at[1] - dy, false);
    if (!isApart(at, people, 10) || (handle && !isApart(at, [{ at: [handle[0], handle[1] - 40] }], 14))) continue;
    if (keeps && !people.some(({ captor }) => !captor)) people.push({ at });
    else if (loses && people.filter(({ captor }) => captor).length < count) people.push({ at, captor: true });
  }
  if (people.length !== count + 1) return undefined;
  // How many of all drags free at once, and how many lose.
  const drags = Array.from({ length: 48 }, (_, i) => [i * 0.393, 70 + 50 * Math.floor(i / 16)]);
  const wins = drags.filter(([turn, length]) => {
    const [mx, my] = [length * Math.cos(turn), length * Math.sin(turn)];
    return people.every(({ at: [x, y], captor }) => stands(x - mx, y - my, outlines, 0) !== Boolean(captor));
  }).length;
  const from: Spot = people.find(({ captor }) => !captor)!.at;
  const begin: Spot = [0, -45];
  const start = handle ?? (stands(...begin, outlines, 20) ? begin : from);
  const guide: Spot[] = [start, [start[0] + dx, start[1] + dy]];
  return {
    isles,
    people,
    solution: [{ drag: guide }],
    board: boardOf({ outlines, people }),
    guide,
    handle,
    luck: wins / drags.length,
  };
};

const planners: Readonly<Record<Idea, (wish: Wish, dice: Dice) => Plan | undefined>> = {
  cut: plainPlan,
  alone: plainPlan,
  drag: helpedPlan,
  carry: helpedPlan,
  rub: helpedPlan,
  drink: drinkPlan,
  corner: cornerPlan,
  ground: groundPlan,
  handle: groundPlan,
};

/** The first of each idea shows its gesture. */
const isFirst = (level: number, idea: Idea) =>
  level <= 2 || (idea !== 'cut' && !Array.from({ length: level - 1 }, (_, i) => ideaOf(i + 1)).includes(idea));

/** Another seed makes another board of the same wish: some find none that plain players lose. */
const rounds = 4;

function makeLevel(level: number): Made {
  // Where a model would make its own board a second time, another seed makes another one.
  const ownSeed = level >= firstWithTip && isModel(level) ? seed + 1 : seed;
  const found: { made: Made; off: number }[] = [];
  for (let round = 0; round < rounds && found.every(({ off }) => off); round++) {
    const dice = () => new Dice(seeded(seedOf('recaptureQY', ownSeed + 10 * round, modelOf(level))));
    const start = dice();
    const wish = wishOf(level, start);
    // Many a board asks for slants by itself.
    let made = boardFor({ ...wish, slanted: false }, start);
    if (made && wish.slanted && fallsToPlain(made)) {
      const again = dice();
      made = boardFor(wishOf(level, again), again) ?? made;
    }
    if (made) found.push({ made, off: offBy(made, wish) });
  }
  if (!found.length) throw new Error(`Level ${level} finds no board.`);
  return found.reduce((best, one) => (one.off < best.off ? one : best)).made;
}

const fallsToPlain = ({ isles, people, pair, cuts = 0 }: Made): boolean =>
  canFree(boardOf({ outlines: islesOf(isles), people: [...people] }, pair === undefined), cuts, true);

function boardFor(wish: Wish, dice: Dice): Made | undefined {
  // Not every ground needs three strokes.
  for (const cuts of [wish.cuts, 2, 1]) {
    if (cuts > wish.cuts) continue;
    // Nor has every ground room for a crowd, or for slants.
    const small = { more: 0, targets: Math.min(2, wish.targets), captors: Math.min(3, wish.captors) };
    for (const slanted of wish.slanted ? [true, false] : [false])
      for (const crowd of [{}, small]) {
        const made = bestOf({ ...wish, ...crowd, cuts, slanted }, dice);
        if (made) return made;
      }
  }
  return undefined;
}

/** What is left to cut once the tricks are done. */
function boardToCut({ isles, people, pair, solution }: Made): Board {
  const [first] = solution;
  const left = people.flatMap((one): Person[] => {
    if (!one.trick) return [one];
    if (one.trick === 'rub') return [{ at: one.at }];
    if (one.captor || typeof first === 'string' || !('drag' in first)) return [];
    const [x, y] = first.drag.at(-1)!;
    return [{ at: [x, y - holdHeight] }];
  });
  return boardOf({ outlines: islesOf(isles), people: left }, pair === undefined);
}

/** How far the share of plain players who win is from what the level asks for. */
function offBy(made: Made, { plain: [least, most] }: Wish, share?: number): number {
  const { cuts, lines, drink } = made;
  if (share === undefined && (!cuts || lines || drink)) return 0;
  const wins = share ?? plainShare(boardToCut(made), cuts!, seeded(seed));
  // A wall is worse than a board that is a little too easy.
  return Math.max(0, 10 * (least - wins), wins - most);
}

function bestOf(wish: Wish, dice: Dice): Made | undefined {
  const { level, idea } = wish;
  const cuts = idea === 'ground' || idea === 'handle' ? 0 : idea === 'corner' || idea === 'drink' ? 1 : wish.cuts;
  let best: { made: Made; off: number } | undefined;
  for (let tries = 0, found = 0; found < 8 && tries < (wish.slanted ? 3000 : 1500); tries++) {
    const plan = planners[idea](wish, dice);
    if (!plan) continue;
    const { isles, people, board, solution, drink, lines, handle, guide, sort = idea } = plan;
    if (wish.slanted && canFree(board, cuts, true)) continue;
    // Whoever finds no trick, or is one cut short, can't win.
    if (cuts > 0 && canFree(board, idea === 'cut' || idea === 'alone' ? cuts - 1 : cuts)) continue;
    const strokes = solution.flatMap((move) => (typeof move === 'object' && 'drag' in move ? [move.drag] : []));
    const made: Made = {
      idea: cuts > 1 ? `${sort}, ${cuts} cuts` : sort,
      land: landNames[(level - 1 + Math.floor((level - 1) / 6)) % landNames.length],
      ...(idea !== 'alone' && { pair: (Math.floor((level - 1) / 3) + 3 * (level % 3)) % pairs.length }),
      isles,
      people,
      ...(cuts > 0 && { cuts }),
      ...(lines && { lines }),
      ...(drink && { drink }),
      ...(handle && { handle }),
      ...(isFirst(level, idea) && { guide: guide ?? strokes[0] }),
      solution,
    };
    const off = offBy(made, wish, plan.luck);
    if (best && off >= best.off) continue;
    const trial = trialOf(made, solution);
    if (!tryLevel(trial).win || tryLevel({ ...trial, solution: [], seconds: 1 }).win) continue;
    if (!(lines ? isSteadyRound(trial, dice) : isSteady(trial, 10, 4))) continue;
    best = { made, off };
    found++;
    if (!off) break;
  }
  return best?.made;
}

/** So far off the wished share a board may be that is there already. */
const leeway = 0.1;

/** Prefab numbers and levels. Boards that are still good stay; to have others, delete them from `levels.json`. */
export const makeLevels = (numbers: readonly number[]) =>
  numbers.map((level) => {
    const { prefabId } = RecaptureQYLevelConfigJson[level - 1];
    const present = (levels as unknown as Record<number, Made | undefined>)[prefabId];
    const wish = wishOf(level, new Dice(seeded(seed)));
    return [prefabId, present && offBy(present, wish) <= leeway ? present : makeLevel(level)] as const;
  });

export const make = () => Object.fromEntries(makeLevels(RecaptureQYLevelConfigJson.map((_, i) => i + 1)));
