import type { Ground } from '../../../art/scenery/seasons';
import { seeded, seedOf } from '../../../engine';
import type { Random } from '../../../engine/random';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, type Trial, tryLevel } from '../../../kits/makers/trial';
import { lengthOf, type Spot } from '../../../kits/makers/ways';
import type { Move, Solution } from '../../../kits/replay/solution';
import { type Animal, animals } from './art';
import { draftBoard, type Feature } from './drafts';
import { LineHomeLevelConfigJson } from './LineHomeLevelConfig.json';
import { type LineHomeLevel, lineHomeLevel, type Stranger, type Walker } from './level';
import { bellyOf, type Draft, doorOf, hardness, plainWays, solve, solveBridge, type Way } from './planner';

/** Another seed makes other levels. */
const seed = 1;
const candidates = 12;

type Made = LineHomeLevel & { idea?: string; solution: Solution };

/** From which level on a feature is met; then they take turns. */
const begins: readonly (readonly [Feature, number])[] = [
  ['plain', 1],
  ['stars', 9],
  ['leaves', 16],
  ['crate', 26],
  ['turtle', 36],
  ['wolf', 48],
  ['bridge', 62],
];
const turns: readonly Feature[] = [
  'plain',
  'stars',
  'turtle',
  'leaves',
  'plain',
  'wolf',
  'stars',
  'crate',
  'plain',
  'bridge',
];

function featureOf(level: number): Feature {
  const first = begins.find(([, from]) => from === level || from + 1 === level);
  if (first) return first[0];
  const known = begins.filter(([, from]) => from <= level).map(([feature]) => feature);
  const row = turns.filter((feature) => known.includes(feature));
  return row[level % row.length];
}

const seasons: readonly Ground[] = ['meadow', 'beach', 'autumn', 'meadow', 'snow', 'dusk'];

/** How many animals go home, more and more of them. */
function countOf(level: number, feature: Feature, random: Random): number {
  if (level < 8) return 2;
  const most = feature === 'plain' ? 4 : 3;
  const wish = 2 + (random() < level / 45 ? 1 : 0) + (random() < (level - 60) / 120 ? 1 : 0);
  return Math.min(most, wish);
}

/** Animals that were not here a level ago, no two in one colour. */
function castOf(level: number, count: number, random: Random): Animal[] {
  const names = Object.keys(animals) as Animal[];
  const first = (level * 5) % names.length;
  const row = [...names.slice(first), ...names.slice(0, first)].slice(0, 12);
  const cast: Animal[] = [];
  for (const name of new Dice(random).mix(row))
    if (cast.length < count && !cast.some((one) => animals[one].colour === animals[name].colour)) cast.push(name);
  return cast;
}

const round = ([x, y]: Spot): Spot => [Math.round(x), Math.round(y)];
const strokes = (ways: readonly Way[]): Move[] => ways.map((way) => ({ drag: way.map(round) }));

/** What has to be done before the ways can be drawn, and where pushed things then lie. */
function openGates(draft: Draft, dice: Dice): { opened: Draft; moves: Move[] } {
  const moves: Move[] = [];
  const things = draft.things.flatMap((thing) => {
    const [kind, x, y] = thing;
    if (kind === 'leaves') {
      moves.push({
        drag: [
          [x - 44, y],
          [x + 44, y],
        ],
        times: 10,
        for: 2,
      });
      return [];
    }
    if (kind !== 'crate') return [thing];
    const to: Spot = [x + dice.pick([-130, 130]), y + dice.pick([-100, 100])];
    moves.push({ drag: [[x, y], to], for: 0.5 });
    return [['crate', ...to] as const];
  });
  return { opened: { ...draft, things: [...things] }, moves };
}

/** What the hand shows where something has to be rubbed or pushed for the first time. */
function gestureOf([first]: readonly Move[]): readonly Spot[] | undefined {
  if (typeof first !== 'object' || !('drag' in first)) return undefined;
  const { drag, times = 1 } = first;
  return times > 1 ? [...drag, ...drag, ...drag] : drag;
}

/** A hunter is about until the last animal is home. */
function withPatrols(strangers: readonly Stranger[], longest: number): Stranger[] {
  return strangers.map((stranger) => {
    if (!stranger.sight) return stranger;
    const [a, b] = stranger.way;
    const turns = Math.ceil(longest / lengthOf([a, b])) + 1;
    return { ...stranger, way: Array.from({ length: turns + 1 }, (_, i) => (i % 2 ? b : a)) };
  });
}

const trial = (level: LineHomeLevel, solution: Solution, number: number): Trial => ({
  kind: GameTypeDef.LineHome,
  folder: 'lineHome',
  level: () => lineHomeLevel(level, number),
  solution,
  seconds: 20,
});
const wins = (level: LineHomeLevel, solution: Solution, number: number) =>
  tryLevel(trial(level, solution, number)).win === true;
const straight = (walkers: readonly Walker[]) => strokes(walkers.map((walker) => [bellyOf(walker), doorOf(walker)]));

interface Found {
  board: LineHomeLevel;
  solution: Solution;
  /** What a player tries first. */
  plain: readonly Way[];
  hardness: number;
}

/** A board with its solution; none where there is none, or no puzzle. */
function findBoard(level: number, random: Random): Found | undefined {
  const dice = new Dice(random);
  const feature = featureOf(level);
  const isFirst = begins.some(([, from]) => from === level);
  const count = isFirst || feature === 'bridge' ? 2 : countOf(level, feature, seeded(seedOf(seed, level)));
  const things = isFirst ? 0 : Math.min(6, 2 + Math.floor(level / 30) + dice.between(0, 2, 1));
  const draft = draftBoard({ animals: castOf(level, count, random), feature, things }, dice);
  if (!draft) return undefined;
  const { opened, moves } = openGates(draft, dice);
  const isBridge = feature === 'bridge';
  const detour: Spot = [dice.between(-320, 320, 20), dice.between(-440, -200, 20)];
  const ways = isBridge ? solveBridge(draft, dice.between(0, 1, 1), detour) : solve(opened, random);
  const plain = plainWays({ ...opened, strangers: [] });
  // A gate must matter: with it shut somebody does not get home.
  if (!plain || !ways || (moves.length && solve(draft, random))) return undefined;
  const longest = Math.max(...ways.map(lengthOf));
  const speed = Math.max(250, 10 * Math.ceil(longest / 48));
  const { walkers, stars, strangers, bridges } = draft;
  const board: LineHomeLevel = {
    ground: seasons[level % seasons.length],
    walkers: walkers.map((walker) => ({ ...walker, ...friendOf(walker, level) })),
    ...(draft.things.length && { things: draft.things }),
    ...(stars.length && { stars }),
    ...(strangers.length && { strangers: withPatrols(strangers, longest) }),
    ...(bridges.length && { bridges }),
    ...(speed > 250 && { speed }),
    ...(isFirst && { guide: gestureOf(moves) }),
  };
  return { board, solution: [...moves, ...strokes(ways)], plain, hardness: hardness(plain, ways) };
}

/** Now and then somebody waits in place of a house. */
function friendOf({ who }: Walker, level: number): Pick<Walker, 'friend'> {
  if (who === 'frog' && level % 2) return { friend: 'princess' };
  return level > 10 && level % 7 === 5 ? { friend: 'mother' } : {};
}

/** Wins through the real rules, also when a fingertip is not exact, and the obvious answers lose. */
function isProven({ board, solution, plain }: Found, level: number, number: number): boolean {
  return (
    wins(board, solution, number) &&
    !wins(board, straight(board.walkers), number) &&
    (level <= 10 || !wins(board, strokes(plain), number)) &&
    isSteady(trial(board, solution, number))
  );
}

/** The first levels are made by hand: each shows one thing. */
const lessons: readonly Omit<Made, 'ground'>[] = [
  {
    walkers: [{ who: 'cat', at: [0, -330], home: [0, 190] }],
    guide: [
      [0, -300],
      [0, 180],
    ],
    solution: strokes([
      [
        [0, -300],
        [0, 180],
      ],
    ]),
  },
  {
    walkers: [
      { who: 'pig', at: [-170, -330], home: [-170, 190] },
      { who: 'dog', at: [170, -200], home: [170, 260] },
    ],
    solution: strokes([
      [
        [-170, -300],
        [-170, 180],
      ],
      [
        [170, -170],
        [170, 250],
      ],
    ]),
  },
  {
    walkers: [{ who: 'rabbit', at: [0, -370], home: [0, 240] }],
    things: [['pond', 0, -60, 290, 210]],
    solution: strokes([
      [
        [0, -340],
        [215, -140],
        [215, 20],
        [0, 230],
      ],
    ]),
  },
  {
    walkers: [
      { who: 'cat', at: [170, -190], home: [-200, 240] },
      { who: 'pig', at: [-230, -340], home: [200, 240] },
    ],
    things: [['pond', 70, 20, 220, 160]],
    solution: strokes([
      [
        [170, -170],
        [-100, -90],
        [-200, 230],
      ],
      [
        [-230, -320],
        [60, -390],
        [290, -270],
        [310, 0],
        [200, 230],
      ],
    ]),
  },
];

const lessonIdeas = [
  'draw a way home',
  'everyone has a house of their own',
  'go round the pond',
  'one gives way to the other',
];
const featureIdeas: Record<Feature, string> = {
  plain: 'ways that keep clear of each other',
  stars: 'fetch the stars on the way',
  leaves: 'rub the leaves out of the gate',
  crate: 'push the crate out of the gate',
  turtle: 'keep clear of a stranger who walks his own way',
  wolf: "stay out of the wolf's sight",
  bridge: 'take turns on the bridge',
};

/** What a level asks the player to see. */
export function ideaOf(level: number, { walkers: { length } }: LineHomeLevel): string {
  return lessonIdeas[level - 1] ?? featureIdeas[featureOf(level)] + (length > 2 ? `, with ${length} animals` : '');
}

const many = <T>(one: T | undefined): T[] => (one === undefined ? [] : [one]);

export function make(): Record<string, Made> {
  const levels: Record<string, Made> = {};
  for (const [i, { prefabId }] of LineHomeLevelConfigJson.entries()) {
    const level = i + 1;
    if (lessons[i]) {
      levels[prefabId] = { idea: lessonIdeas[i], ground: 'meadow', ...lessons[i] };
      continue;
    }
    const random = seeded(seedOf(seed, 'board', level));
    const isFirst = begins.some(([, from]) => from === level);
    const wish = isFirst ? 0 : 0.25 + (0.75 * level) / 160;
    for (let rounds = 0; !levels[prefabId] && rounds < 40; rounds++) {
      const found: Found[] = [];
      for (let tries = 0; found.length < candidates && tries < 200; tries++)
        found.push(...many(findBoard(level, random)));
      found.sort((a, b) => a.hardness - b.hardness);
      const at = Math.round((found.length - 1) * wish);
      const ranked = found.map((one, i) => ({ one, far: Math.abs(i - at) })).sort((a, b) => a.far - b.far);
      const best = ranked.find(({ one }) => isProven(one, level, prefabId))?.one;
      if (best) levels[prefabId] = { idea: ideaOf(level, best.board), ...best.board, solution: best.solution };
    }
    if (!levels[prefabId]) throw new Error(`Level ${level} (${featureOf(level)}): no board was found.`);
  }
  return levels;
}
