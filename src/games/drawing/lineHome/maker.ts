import type { Ground } from '../../../art/scenery/seasons';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import { lengthOf, type Spot } from '../../../engine/geometry';
import type { Random } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, type Trial, tryLevel } from '../../../kits/makers/trial';
import type { Move, Solution } from '../../../kits/replay/solution';
import { type Animal, animals } from './art';
import { ideaOf, lessonIdeas, mixesFrom, stationOf } from './course';
import { draftBoard, type Feature } from './drafts';
import { LineHomeLevelConfigJson } from './LineHomeLevelConfig.json';
import { type LineHomeLevel, lineHomeLevel, type Stranger, type Walker } from './level';
import { bellyOf, type Draft, doorOf, hardness, plainWays, solve, solveBridge, type Way } from './planner';
import type { Thing } from './things';
import { isTimely } from './timing';

/** Another seed makes other levels. */
const seed = 1;
/** Boards to choose from. Mixes take longer to find. */
const candidatesFor = (level: number) => (level < mixesFrom ? 12 : 7);

type Made = LineHomeLevel & { idea?: string; solution: Solution };

const seasons: readonly Ground[] = ['meadow', 'beach', 'autumn', 'meadow', 'snow', 'dusk'];

/** How many animals go home, more and more of them. */
function countOf(level: number, [feature]: readonly Feature[], random: Random): number {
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

/** This board is the first with its gesture for whoever plays the main line. */
const firstElsewhere = 12;

/** What the hand shows where something has to be rubbed or pushed for the first time. */
function gestureOf([first]: readonly Move[]): readonly Spot[] | undefined {
  if (typeof first !== 'object' || !('drag' in first)) return undefined;
  const { drag, times = 1 } = first;
  return times > 1 ? [...drag, ...drag, ...drag] : drag;
}

/** A hunter is about until the last animal is home. */
function withPatrols(strangers: readonly Stranger[], longest: number): Stranger[] {
  return strangers.map((stranger) => {
    if (!stranger.sight || stranger.den) return stranger;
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

/** Ways over the bridge one after the other. Whoever has to wait fetches a star meanwhile, or goes for a walk. */
function takeTurns(draft: Draft, walk: Spot, dice: Dice): Way[] | undefined {
  const { walkers, stars, strangers } = draft;
  const first = dice.between(0, walkers.length - 1, 1);
  if (walkers.length === 2 && !stars.length && !strangers.length)
    return solveBridge(
      draft,
      walkers.map((_, i) => (i === first ? [walk] : [])),
    );
  for (let tries = 0; tries < 8; tries++) {
    const late = dice.mix([...walkers.keys()]).slice(0, walkers.length - 1 + strangers.length);
    const stops = walkers.map((_, i) => {
      const turn = late.indexOf(i);
      const own = stars.filter((_, star) => turn >= 0 && star % late.length === turn);
      const isIdle = turn >= 0 && (!own.length || dice.chance(0.3));
      return isIdle ? [...own, [dice.between(-320, 320, 20), dice.between(-440, -200, 20)] as const] : own;
    });
    const ways = solveBridge(draft, stops);
    if (ways && isTimely(draft, ways)) return ways;
  }
  return undefined;
}

/** The turn that a way takes round the lake, in radians. */
const turnOf = (way: Way, [, x, y]: Thing): number =>
  way.slice(1).reduce((sum, [bx, by], i) => {
    const turn = Math.atan2(by - y, bx - x) - Math.atan2(way[i][1] - y, way[i][0] - x);
    return sum + turn - 2 * Math.PI * Math.round(turn / (2 * Math.PI));
  }, 0);

/** Pulls every star on a raft to where somebody passes; none where there is no such place. */
function pullRafts({ rafts, walkers }: Draft, ways: readonly Way[]): Move[] | undefined {
  const far = ([ax, ay]: Spot, [bx, by]: Spot) => Math.hypot(ax - bx, ay - by);
  const places = ways.flatMap((way) =>
    way.slice(1).flatMap((b, i): Spot[] => {
      const a = way[i];
      const parts = Math.ceil(far(a, b) / 30);
      return Array.from({ length: parts }, (_, k) => [
        a[0] + ((b[0] - a[0]) * k) / parts,
        a[1] + ((b[1] - a[1]) * k) / parts,
      ]);
    }),
  );
  const free = places.filter((place) => walkers.every(({ at, home }) => far(at, place) > 130 && far(home, place) > 90));
  const targets = rafts.map((raft) => free.sort((a, b) => far(a, raft) - far(b, raft))[0]);
  if (targets.some((target) => !target)) return undefined;
  return rafts.map((raft, i) => ({ drag: [raft, round(targets[i])], for: 0.5 }));
}

/** Whether the board asks for what it was made for. */
function isToThePoint(draft: Draft, features: readonly Feature[], ways: readonly Way[], random: Random): boolean {
  const [lake] = draft.things;
  if (features.includes('lake')) {
    const turns = ways.map((way) => turnOf(way, lake));
    return turns.every((turn) => turn * turns[0] > 0 && Math.abs(turn) > 1.2);
  }
  if (!features.includes('den')) return true;
  // Who keeps out of the hunter's sight for good does not get home.
  const strangers = draft.strangers.map((stranger) => ({ ...stranger, den: undefined }));
  return isTimely(draft, ways) && !solve({ ...draft, strangers }, random);
}

/** Hard boards with hedges at the edges, as ways round the outside would else solve most of them; and where all stand. */
const fenced: Readonly<Record<number, string>> = {
  21: 'corners',
  22: 'rows',
  24: 'rows',
  25: 'scattered',
  32: 'swapped',
};

/** A board with its solution; none where there is none, or no puzzle. */
function findBoard(level: number, random: Random): Found | undefined {
  const dice = new Dice(random);
  const { features, isFirst, animals } = stationOf(level);
  const count = animals ?? (isFirst ? 2 : countOf(level, features, seeded(seedOf(seed, level))));
  const things = isFirst ? 0 : Math.min(6, 2 + Math.floor(level / 30) + dice.between(0, 2, 1));
  const draft = draftBoard({ animals: castOf(level, count, random), features, things, fenced: fenced[level] }, dice);
  if (!draft) return undefined;
  const { opened, moves } = openGates(draft, dice);
  const walk: Spot = [dice.between(-320, 320, 20), dice.between(-440, -200, 20)];
  const ways = draft.bridges.length ? takeTurns(draft, walk, dice) : solve(opened, random);
  const plain = plainWays({ ...opened, strangers: [] });
  // A gate must matter: with it shut somebody does not get home.
  if (!plain || !ways || (moves.length && solve(draft, random))) return undefined;
  if (!isToThePoint(opened, features, ways, random)) return undefined;
  const pulls = pullRafts(draft, ways);
  if (!pulls) return undefined;
  moves.unshift(...pulls);
  const longest = Math.max(...ways.map(lengthOf));
  const speed = Math.max(250, 10 * Math.ceil(longest / 48));
  const { walkers, stars, rafts, strangers, bridges } = draft;
  const board: LineHomeLevel = {
    ground: seasons[level % seasons.length],
    walkers: walkers.map((walker) => ({ ...walker, ...friendOf(walker, level) })),
    ...(draft.things.length && { things: draft.things }),
    ...(stars.length && { stars }),
    ...(rafts.length && { rafts }),
    ...(strangers.length && { strangers: withPatrols(strangers, longest) }),
    ...(bridges.length && { bridges }),
    ...(speed > 250 && { speed }),
    ...((isFirst || level === firstElsewhere) && { guide: gestureOf(moves) }),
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
    // Whoever plays the main line draws a way here for the first time.
    guide: [
      [170, -170],
      [-100, -90],
      [-200, 230],
    ],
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
    const wish = stationOf(level).isFirst ? 0 : fenced[level] ? 1 : 0.25 + (0.75 * level) / 160;
    for (let rounds = 0; !levels[prefabId] && rounds < 40; rounds++) {
      const found: Found[] = [];
      for (let tries = 0; found.length < candidatesFor(level) && tries < 200; tries++)
        found.push(...many(findBoard(level, random)));
      found.sort((a, b) => a.hardness - b.hardness);
      const at = Math.round((found.length - 1) * wish);
      const ranked = found.map((one, i) => ({ one, far: Math.abs(i - at) })).sort((a, b) => a.far - b.far);
      const best = ranked.find(({ one }) => isProven(one, level, prefabId))?.one;
      if (best)
        levels[prefabId] = { idea: ideaOf(level, best.board.walkers.length), ...best.board, solution: best.solution };
    }
    if (!levels[prefabId]) throw new Error(`Level ${level} (${stationOf(level).features}): no board was found.`);
  }
  return levels;
}
