import { seeded, seedOf } from '../../../engine';
import { type Link, linksOf, stepCounts } from '../../../kits/graphs/links';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { offRange } from '../../../kits/makers/plainPlay';
import type { Spot } from '../../../kits/replay/solution';
import { BBPlayerType, type BrainLevel, type ChaseBoard, exitPoint, frail, type Line, startPoints } from './BBDef';
import { BurnBrainLevelConfigJson } from './BurnBrainLevelConfig.json';
import levels from './levels.json';
import { plainShare, solveCups, survey } from './survey';

const seed = 67;
const { 自己: own, AI: foe, 全部: both } = BBPlayerType;
/** Cups, picks and rounds of levels 11 to 15. */
const cupPuzzles = [
  [5, 3, 3],
  [4, 3, 4],
  [7, 3, 3],
  [6, 4, 3],
  [7, 5, 3],
];
const rubLevel = 30;
/** Later ones with rotten bridges: the first two have nothing else, those after the third have two. */
const frailLevels = [36, 37, 44, 52, 59, 67, 74, 82, 89, 97, 104, 112, 119, 127, 134, 142];
/**
 * A festival borrows these levels for players who haven't met the game: each is as easy as the one beside it, which brought
 * the same thing. They also end this list, so they climb.
 */
const firstMeetings: Record<number, number | undefined> = { 141: 2, 142: 3, 143: 4, 144: 24, 145: 66 };
/** Where the follower has a rule of its own for a lost track. */
const followerLevels = [16, 25, 26, 32, 76, 91, 96];

type Made = BrainLevel & { idea: string };

interface Wish {
  columns: number;
  rows: number;
  points: number;
  steps: number;
  /** How many steps longer than the plain way home the answer is at least. */
  detour: number;
  pursuer: ChaseBoard['pursuer'];
  bridges: number;
  thorns: number;
  frail: number;
}

const plain = { pursuer: 'hunter', bridges: 0, thorns: 0, frail: 0 } as const;
/** The first levels bring one thing at a time; later ones mix what the others don't. */
const lessons: Record<number, Partial<Wish> | undefined> = {
  1: { steps: 4, pursuer: 'follower' },
  2: { steps: 5 },
  3: { steps: 5, bridges: 1 },
  4: { steps: 5, thorns: 1 },
  5: { steps: 5, frail: 1 },
  6: { steps: 6, pursuer: 'follower', bridges: 1 },
  7: { steps: 6, bridges: 1, thorns: 1 },
  8: { steps: 6, pursuer: 'follower', frail: 1 },
  9: { steps: 7, thorns: 1 },
  10: { steps: 7, frail: 2 },
  18: { frail: 1, thorns: 1 },
  24: { frail: 2 },
};

function wishOf(level: number): Wish {
  const share = level / 145;
  const isFirst = level <= 10;
  const isFollower = followerLevels.includes(level) || (level > 20 && level % 5 === 3);
  const bridges = level <= 20 ? +(level % 2 === 0) : [1, 0, 1, 2][level % 4] + +(level > 100);
  const thorns = level <= 20 ? 1 - bridges : [0, 1, 1, +(level > 60)][level % 4] + +(level > 80 && level % 3 === 0);
  const lesson = lessons[level];
  const steps = lesson?.steps ?? Math.round(6 + 9 * share + (level % 3) - 1);
  const turn = frailLevels.indexOf(level);
  return {
    columns: level <= 35 ? 3 : 4,
    rows: isFirst || (level <= 60 && level % 2) ? 4 : 5,
    points: isFirst ? 7 + Math.ceil(level / 4) : Math.round(10 + 7 * share),
    steps,
    detour: Math.max(2, Math.round(steps / 2) - 1),
    pursuer: isFollower ? 'follower' : 'hunter',
    bridges: turn < 0 ? bridges : 0,
    thorns: turn < 0 ? thorns : +(turn > 4 && turn % 2 === 0),
    frail: turn < 0 ? 0 : turn < 3 ? 1 : 2,
    ...(lesson && { ...plain, ...lesson }),
  };
}

/** A board in the making: the cells of its points by number, and who may go between two neighbouring cells. */
interface Draft {
  cells: number[];
  ways: (Line[2] | undefined)[];
}

class Grid {
  readonly spots: Spot[];
  readonly pairs: Link[] = [];

  constructor(readonly wish: Wish) {
    const { columns, rows } = wish;
    const [wide, high] = [columns === 3 ? 255 : 186, rows === 4 ? 290 : 226];
    this.spots = Array.from({ length: columns * rows }, (_, i) => [
      ((i % columns) - (columns - 1) / 2) * wide,
      ((rows - 1) / 2 - Math.floor(i / columns)) * high - 48,
    ]);
    for (const [a, [ax, ay]] of this.spots.entries())
      for (const [b, [bx, by]] of this.spots.entries())
        if (a < b && Math.abs(ax - bx) <= wide && Math.abs(ay - by) <= high) this.pairs.push([a, b]);
  }

  boardOf({ cells, ways }: Draft): ChaseBoard {
    const lines = this.pairs.flatMap(([a, b], i): Line[] => {
      const [from, to, who] = [cells.indexOf(a), cells.indexOf(b), ways[i]];
      return from < 0 || to < 0 || who === undefined ? [] : [[from, to, who]];
    });
    // A follower that has lost the track takes its first line: that shall lead towards the house, but never into it.
    const far = stepCounts(linksOf(cells.length, lines.map(endsOf)), [exitPoint]);
    const rank = ([a, b]: Line) => (a && b ? Math.min(98, far[a] + far[b]) : 99);
    lines.sort((one, other) => rank(one) - rank(other));
    return { points: cells.map((cell) => this.spots[cell]), lines, pursuer: this.wish.pursuer };
  }
}

const endsOf = ([a, b]: Line): Link => [a, b];
const linksFor = ({ points, lines }: ChaseBoard, ...barred: Line[2][]) =>
  linksOf(points.length, lines.filter((line) => !barred.includes(line[2])).map(endsOf));

/** What spoils the drawing: loose ends, crossings, gaps at the edges, ways that the pursuer could only jump. */
function flawsOf(board: ChaseBoard, wish: Wish): number {
  const { points, lines } = board;
  const count = (who: Line[2]) => lines.filter((line) => line[2] === who).length;
  const ends = linksOf(points.length, lines.map(endsOf));
  const middles = lines.map(([a, b]) => `${points[a][0] + points[b][0]} ${points[a][1] + points[b][1]}`);
  const unreached = (links: number[][], from: number, isFree?: (id: number) => boolean) =>
    stepCounts(links, [from], isFree).filter((steps, id) => id && !Number.isFinite(steps)).length;
  // The sign of a coloured line would hide all of a short one.
  const isShort = ([a, b]: Line) => Math.hypot(points[a][0] - points[b][0], points[a][1] - points[b][1]) < 200;
  const [homeX, homeY] = points[exitPoint];
  return [
    ends.filter((row, id) => row.length < (id ? 2 : 1)).length,
    middles.length - new Set(middles).size,
    unreached(linksFor(board, own, frail), startPoints[1], (id) => id !== exitPoint),
    unreached(linksFor(board, foe), startPoints[0], (id) => id !== exitPoint),
    Math.abs(count(own) - wish.bridges) + Math.abs(count(foe) - wish.thorns) + Math.abs(count(frail) - wish.frail),
    wish.columns - new Set(points.map(([x]) => x)).size + wish.rows - new Set(points.map(([, y]) => y)).size,
    +ends[exitPoint].some((id) => points[id][1] > homeY) +
      +points.some(([x, y]) => x === homeX && y > homeY && y < homeY + 300),
    lines.filter((line) => line[2] !== both && (line.slice(0, 2).includes(exitPoint) || isShort(line))).length,
  ].reduce((sum, flaws) => sum + flaws);
}

const withLine = (board: ChaseBoard, index: number, who: BBPlayerType): ChaseBoard => ({
  ...board,
  lines: board.lines.map((line, i) => (i === index ? [line[0], line[1], who] : line)),
});

/** How far a board is from what is wished for; 0 is all of it. */
function costOf(board: ChaseBoard, wish: Wish, prefabId: number, rubs: boolean): number {
  const flaws = flawsOf(board, wish);
  if (flaws) return 40 + 3 * flaws;
  const { way, luck, strands } = survey(board, prefabId);
  if (!way) return 30;
  const plain = stepCounts(linksFor(board, foe), [startPoints[0]])[exitPoint];
  const cost =
    Math.abs(way.length - wish.steps) +
    Math.max(0, wish.detour - (way.length - plain)) +
    3 * +strands +
    3 * +(luck > (wish.steps > 4 ? 0.08 : 0.2));
  if (cost > 2) return cost + 2;
  // Every coloured kind of line has to matter: as a common one it would change the answer.
  const matters = (who: Line[2]) => {
    const lines = board.lines.map(([a, b, its]): Line => [a, b, its === who ? both : its]);
    return survey({ ...board, lines }, prefabId).way?.length !== way.length;
  };
  // The answer breaks a bridge behind the player.
  const crosses = ([a, b, who]: Line) =>
    who === frail && way.some((to, i) => [a, b].includes(to) && [a, b].includes(way[i - 1] ?? startPoints[0]));
  if (wish.frail && !board.lines.some(crosses)) return cost + 2;
  const idle = [wish.bridges && !matters(own), wish.thorns && !matters(foe), wish.frail && !matters(frail)].filter(
    Boolean,
  ).length;
  const winsUnrubbed = rubs && survey(withLine(board, bridgeOf(board), foe), prefabId).way;
  return cost + idle + 2 * +Boolean(winsUnrubbed);
}

const bridgeOf = ({ lines }: ChaseBoard) => lines.findIndex((line) => line[2] === own);

/** Changes a random board bit by bit, keeping what brings it nearer to the wish. */
function grow(wish: Wish, prefabId: number, rubs: boolean, dice: Dice): { board: ChaseBoard; cost: number } {
  const grid = new Grid(wish);
  const all = grid.spots.map((_, i) => i);
  const index = (length: number) => dice.between(0, length - 1, 1);
  let draft: Draft = {
    cells: dice.mix(all).slice(0, wish.points),
    ways: grid.pairs.map(() => (dice.chance(0.5) ? both : undefined)),
  };
  let best = { board: grid.boardOf(draft), cost: Number.POSITIVE_INFINITY };
  let cost = best.cost;
  for (let turn = 0; turn < 2500 && best.cost; turn++) {
    const [cells, ways] = [[...draft.cells], [...draft.ways]];
    const used = grid.pairs.flatMap((pair, i) => (pair.every((cell) => cells.includes(cell)) ? [i] : []));
    const [a, b] = [dice.pick(used), dice.pick(used)];
    const change = dice.random();
    if (change < 0.35) ways[a] = ways[a] === undefined ? both : undefined;
    else if (change < 0.45) ways[a] = dice.pick<Line[2]>(wish.frail ? [foe, frail, both] : [own, foe, both]);
    else if (change < 0.7) [ways[a], ways[b]] = [ways[b], ways[a]];
    else {
      const [id, cell] = [index(dice.chance(0.6) ? 3 : cells.length), index(all.length)];
      if (cells.includes(cell)) cells[cells.indexOf(cell)] = cells[id];
      cells[id] = cell;
    }
    const board = grid.boardOf({ cells, ways });
    const now = costOf(board, wish, prefabId, rubs);
    if (now > cost && !dice.chance(Math.exp((cost - now) / 0.7))) continue;
    [draft, cost] = [{ cells, ways }, now];
    if (cost < best.cost) best = { board, cost };
  }
  return best;
}

/** How many of those who only keep away from the pursuer may get home: fewer and fewer, and every fifth board is a breather. */
function plainSharesAt(level: number): readonly [least: number, most: number] {
  const share = level / BurnBrainLevelConfigJson.length;
  if (level <= 10) return [0.3, 1];
  const most = Math.max(0.32, 0.85 - 1.1 * share);
  return level % 5 ? [0.12 - 0.08 * share, most] : [0.25, most + 0.2];
}

/** How far a board is from that. */
function offBy(board: ChaseBoard, level: number, prefabId: number): number {
  const open = board.rub === undefined ? board : withLine(board, board.rub, own);
  return offRange(plainShare(open, prefabId, seeded(seed)), plainSharesAt(level));
}

/** The one of many boards that is next to the wished share of plain players who win. */
function chaseOf(place: number, prefabId: number): Made {
  const level = firstMeetings[place] ?? place;
  const rubs = level === rubLevel;
  const wish = { ...wishOf(level), ...(rubs && { bridges: 1, thorns: 0 }) };
  const dice = new Dice(seeded(seedOf(seed, place)));
  let best: { board: ChaseBoard; off: number } | undefined;
  for (let attempt = 0, failed = 0; attempt < 90 && failed < 60 && best?.off !== 0; attempt++) {
    // What can't be had in some attempts is asked for a step shorter.
    const eased = Math.floor(failed / 3);
    const { board, cost } = grow(
      { ...wish, steps: wish.steps + (level <= 10 ? eased % 3 : -eased), detour: Math.max(1, wish.detour - eased) },
      prefabId,
      rubs,
      dice,
    );
    if (cost) {
      failed++;
      continue;
    }
    const off = offBy(board, level, prefabId);
    if (!best || off < best.off) best = { board, off };
  }
  if (!best) throw new Error(`Level ${level}: no board found.`);
  return solved(best.board, wish, prefabId, rubs);
}

function solved(board: ChaseBoard, wish: Wish, prefabId: number, rubs: boolean): Made {
  const way = survey(board, prefabId).way!.map(String);
  if (rubs)
    return {
      ...withLine(board, bridgeOf(board), foe),
      rub: bridgeOf(board),
      idea: 'rub the paint off',
      solution: ['rub', ...way],
    };
  const ideas = [
    wish.pursuer === 'hunter' ? 'lure the hunter' : 'shake off the follower',
    wish.bridges && (wish.bridges > 1 ? 'bridges' : 'a bridge'),
    wish.thorns && 'thorns',
    wish.frail && (wish.frail > 1 ? 'rotten bridges' : 'a rotten bridge'),
    new Set(way).size < way.length && 'come back',
  ];
  return { ...board, idea: ideas.filter(Boolean).join(', '), solution: way };
}

/** How far from the wished share of plain players a board may be and stay. */
const tolerance = 0.12;

/** A level's board without the one that it has now. */
function makeLevel(level: number, prefabId: number): Made {
  const puzzle = cupPuzzles[level - 11];
  if (!puzzle) return chaseOf(level, prefabId);
  const [cups, picks, rounds] = puzzle;
  return { cups, picks, rounds, idea: 'turn cups back', solution: solveCups(cups, picks, rounds)! };
}

export const make = (): Record<string, Made> =>
  Object.fromEntries(
    BurnBrainLevelConfigJson.map(({ prefabId }, i) => {
      const level = firstMeetings[i + 1] ?? i + 1;
      const isGood = (board: Made) => !('cups' in board) && offBy(board, level, prefabId) <= tolerance;
      return [prefabId, keepOrMake(levels, prefabId, isGood, () => makeLevel(i + 1, prefabId))];
    }),
  );
