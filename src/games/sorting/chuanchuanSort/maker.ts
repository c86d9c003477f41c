import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { hastyWins } from '../../../kits/makers/hastyStacks';
import { shapeOf } from '../../../kits/makers/stackSort';
import { runLength, type StackMove, type Stacks, writeMove } from '../../../kits/stackSort/model';
import { type Puzzle, puzzleOf, search } from '../../../kits/stackSort/solve';
import { chooseRefined, type Draft, upTo } from '../common/makers/choose';
import { isSolid } from '../common/makers/mixed';
import { makeStacks, stackLesson } from '../common/makers/stacks';
import { readStacks, rulesFor, type StackLevel, writeStacks } from '../common/stacks/board';
import { ChuanchuanSortLevelConfigJson } from './ChuanchuanSortLevelConfig.json';
import {
  covered,
  crowd,
  type Deal,
  families,
  inOrder,
  loners,
  longRuns,
  mixed,
  sandwich,
  stairs,
  strangers,
  withLoner,
  zebra,
} from './deals';
import { type IdeaName, ideas } from './ideas';
import { stackThemeOf } from './looks';
import { themeOf } from './themes';

interface Course {
  idea: IdeaName;
  deal: Deal;
  /** In lower holders it can't be seen. */
  least?: number;
  /** What the idea says of the moves. */
  fits?: (puzzle: Puzzle<StackMove>, start: Stacks) => boolean;
  /** First moves that a fair board has at least, if not two. */
  starts?: number;
}

const crammed = mixed({ spare: 0, empty: 0 });

/** In the order in which they come. */
const courses: readonly Course[] = [
  { idea: 'two', deal: mixed({ spare: 2, empty: 2 }) },
  { idea: 'same', deal: inOrder('same', 2), least: 4 },
  { idea: 'one', deal: mixed({ spare: 1, empty: 1 }) },
  { idea: 'stairs', deal: stairs(1), least: 4 },
  { idea: 'long', deal: longRuns(2, 1), least: 5 },
  { idea: 'zebra', deal: zebra(2), least: 4 },
  { idea: 'runs', deal: mixed({ spare: 1, empty: 1, run: 3 }), least: 5 },
  { idea: 'lid', deal: mixed({ spare: 2, empty: 1, layers: ['top'] }), least: 4 },
  { idea: 'uneven', deal: mixed({ spare: 1, empty: 1, run: 2, isUneven: true }), least: 5 },
  { idea: 'half', deal: mixed({ spare: 2, empty: 1 }) },
  { idea: 'loners', deal: loners(2, 1) },
  { idea: 'shifted', deal: inOrder('shifted', 1), least: 4 },
  { idea: 'mirrored', deal: inOrder('mirrored', 2), least: 4 },
  { idea: 'families', deal: families(crammed, 2) },
  { idea: 'crowd', deal: crowd(1, 0), least: 6 },
  { idea: 'mirroredFamilies', deal: families(inOrder('mirrored', 0), 2) },
  { idea: 'shiftedFamilies', deal: families(inOrder('shifted', 0), 1) },
  { idea: 'strangers', deal: strangers(2), least: 4 },
  { idea: 'room', deal: mixed({ spare: 1, empty: 0, run: 2 }) },
  { idea: 'only', deal: mixed({ spare: 1, empty: 0, run: 2 }), fits: hasOneStart, starts: 1 },
  { idea: 'tight', deal: mixed({ spare: 0, empty: 0, run: 2, isUneven: true }) },
  { idea: 'clear', deal: mixed({ spare: 2, empty: 0 }) },
  { idea: 'sandwich', deal: sandwich(2), least: 4 },
  { idea: 'back', deal: mixed({ spare: 1, empty: 0, run: 2 }), fits: needsToGiveUp },
  { idea: 'buried', deal: mixed({ spare: 2, empty: 1, layers: ['bottom'] }), least: 4 },
  { idea: 'belt', deal: mixed({ spare: 2, empty: 1, layers: ['middle'] }), least: 5 },
  { idea: 'lonely', deal: loners(3, 0), least: 4 },
  { idea: 'both', deal: mixed({ spare: 2, empty: 1, layers: ['top', 'bottom'] }), least: 5 },
  { idea: 'deep', deal: mixed({ spare: 2, empty: 0, layers: ['bottom'] }), least: 4 },
  { idea: 'lonelyZebra', deal: withLoner(zebra(0)), least: 5 },
  { idea: 'strangeFamilies', deal: families(strangers(0), 1), least: 4 },
  { idea: 'lonelySandwich', deal: withLoner(sandwich(1)), least: 5 },
  { idea: 'deepFamilies', deal: covered('bottom', families(crammed, 2)), least: 4 },
  { idea: 'closedSandwich', deal: covered('top', sandwich(2)), least: 5 },
  { idea: 'zebraFamilies', deal: families(zebra(0), 1), least: 4 },
  { idea: 'belts', deal: mixed({ spare: 2, empty: 1, layers: ['middle', 'middle'] }), least: 6 },
];

function hasOneStart(puzzle: Puzzle<StackMove>, start: Stacks): boolean {
  return [...puzzle.next(start)].length === 1;
}

/** Nothing wins unless two or more that lie alone with their kind go back onto others. */
function needsToGiveUp(puzzle: Puzzle<StackMove>, start: Stacks): boolean {
  const most = 3000;
  let seen = 0;
  const proud: Puzzle<StackMove> = {
    ...puzzle,
    *next(stacks) {
      seen++;
      for (const step of puzzle.next(stacks)) {
        const [[from, to]] = step;
        if (!isSolid(stacks[from]) || runLength(stacks[to]) === stacks[to].length) yield step;
      }
    },
  };
  return !search(proud, start, { most, haste: 2 }) && seen < most / 4;
}

/** The first levels: one thing to do, then two, then a round of three. */
const lessons = () => [
  stackLesson(ideas.gesture[0], 3, '112', '221', ''),
  stackLesson(ideas.pair[0], 3, '244', '422', ''),
  stackLesson(ideas.chain[0], 3, '331', '553', '115', ''),
];
/** Where each course begins: one every second level at first, every fifteen in the end. */
const begins = courses.map((_, i) => {
  const [early, first, last] = [4, lessons().length + 1, 316];
  const later = Math.max(0, i - early) / (courses.length - 1 - early);
  return first + 2 * Math.min(i, early) + Math.round((last - first - 2 * early) * later ** 1.45);
});

/** Many meet this one before all others, in the midst of other games. */
const showcase = 108;

const shareOf = (level: number) => (level - 1) / (themeOf.length - 1);

/** Moves that a level should take: more and more, with a breather in each five. */
const lengthFor = (level: number) => (7 + 19 * shareOf(level) ** 0.8) * [1.08, 0.8, 0.88, 0.96, 1.02][level % 5];
/** More are work, not thought. */
const mostMoves = 30;

/** The share of hasty players that may win: fewer and fewer, with the same breather. */
const luckFor = (level: number) => (0.14 + 0.83 * (1 - shareOf(level)) ** 3) * [0.85, 1.2, 1.1, 1, 0.9][level % 5];

interface Size {
  kinds: number;
  capacity: number;
}
interface Plan extends Size {
  course: Course;
}

const puzzleFor = (capacity: number) => puzzleOf(rulesFor(capacity));

function dealt({ deal }: Course, { kinds, capacity }: Size, choice: readonly number[], dice: Dice): Stacks | undefined {
  const stacks = deal(dice.mix(choice).slice(0, kinds), capacity, dice);
  return stacks?.some(isSolid) ? undefined : stacks;
}

const sizeOf = ({ course, kinds, capacity }: Plan) => `${course.idea} ${kinds}×${capacity}`;

interface Measures {
  holders: number;
  moves: number;
  /** The share of hasty players who win such a board as it is dealt. */
  luck: number;
}

/** What such boards are like; nothing where hardly a deal can be solved. */
const measured = new Map<string, Measures | undefined>();
function measure(course: Course, size: Size) {
  const key = sizeOf({ course, ...size });
  if (!measured.has(key)) {
    const dice = new Dice(seeded(seedOf(key)));
    const puzzle = puzzleFor(size.capacity);
    const found: Measures[] = [];
    for (let tries = 0; tries < 16 && found.length < 3; tries++) {
      const start = dealt(course, size, upTo(size.kinds), dice);
      const moves = start && search(puzzle, start, { most: 1200, haste: 3 });
      if (!moves) continue;
      const luck = hastyWins(puzzle, start, dice.random, 20) / 20;
      found.push({ holders: start.length, moves: 0.94 * moves.length, luck });
    }
    const mean = (of: 'moves' | 'luck') => found.reduce((sum, one) => sum + one[of], 0) / found.length;
    measured.set(
      key,
      found.length < 3 ? undefined : { holders: found[0].holders, moves: mean('moves'), luck: mean('luck') },
    );
  }
  return measured.get(key);
}

/** Boards that are tall enough to fill the screen, and whose items stay large. */
function fits(holders: number, capacity: number, pitch: number): boolean {
  const height = capacity * pitch;
  if (holders > 5) return holders <= 12 && height >= 200 && height <= 450;
  return height >= (holders === 5 ? 380 : 260) && height <= 660;
}

/** What speaks against a plan, as if its boards took so many moves too few or too many. */
const against = {
  /** Each level since the idea came last speaks for it, up to so many. */
  waiting: -0.45,
  longestWait: 40,
  sizeOfTheLast: 2,
  outOfTurn: 20,
  /** With as many kinds, an idea asks for much the same. */
  kindsOfBefore: 1.5,
  mostOfBefore: 4,
  /** What is much easier than it shall be takes long to change, or can't be changed. */
  tooEasy: 30,
  easyEnough: 0.4,
};

/** All that this level could be, the best first. A new idea comes twice, easy and by itself, unless `ofAll`. */
function plansFor(level: number, luck: number, before: readonly Plan[], ofAll = false): Plan[] {
  const { items, pitch } = stackThemeOf(themeOf[level - 1], level);
  const chapter = begins.findLastIndex((first) => first <= level);
  const place = level - begins[chapter];
  const isNew = place < 2 && !ofAll;
  const moves = lengthFor(level) * (isNew ? [0.7, 0.85][place] : 1);
  const last = before.at(-1);
  const options = (isNew ? [courses[chapter]] : courses.slice(0, chapter + 1)).flatMap((course) => {
    // Later it takes turns with those before it.
    const isTurn = (course === courses[chapter]) === (place % 4 === 0);
    const waited = before.length - before.findLastIndex((one) => one.course === course);
    const own = before.filter((one) => one.course === course);
    const offOfCourse = against.waiting * Math.min(waited, against.longestWait) + (isTurn ? 0 : against.outOfTurn);
    return upTo(Math.min(9, items.length)).flatMap((kinds) =>
      [3, 4, 5, 6, 7, 8].flatMap((capacity) => {
        if (kinds < 3 || capacity < (course.least ?? 3)) return [];
        const size = measure(course, { kinds, capacity });
        if (!size || !fits(size.holders, capacity, pitch)) return [];
        const isAgain = kinds === last?.kinds && capacity === last.capacity;
        const asBefore = own.filter((one) => one.kinds === kinds).length;
        const off =
          Math.abs(size.moves - moves) +
          offOfCourse +
          (isAgain ? against.sizeOfTheLast : 0) +
          against.kindsOfBefore * Math.min(asBefore, against.mostOfBefore) +
          against.tooEasy * Math.max(0, size.luck - luck - against.easyEnough);
        return { plan: { course, kinds, capacity }, off };
      }),
    );
  });
  return options.sort((a, b) => a.off - b.off).map(({ plan }) => plan);
}

/** How far from the wanted share a level may be. */
const near = 0.08;

/** A new idea begins easier than its neighbours. */
const luckOf = (level: number) => {
  const place = level - begins.findLast((first) => first <= level)!;
  return Math.min(0.95, ([1.25, 1.1][place] ?? 1) * luckFor(level));
};

/** A board for a plan, and how far it is from the wanted share of lucky players; nothing where hardly a deal is fair. */
function boardFor(seed: string, { course, ...size }: Plan, luck: number, items: number) {
  // The first kinds of a theme are told apart most easily.
  const choice = upTo(Math.min(items, Math.max(7, size.kinds)));
  const puzzle = puzzleFor(size.capacity);
  const made = chooseRefined<StackMove, Draft<StackMove>>({
    seed,
    hardness: 1 - luck,
    starts: course.starts,
    deal(dice) {
      const start = dealt(course, size, choice, dice);
      return start && { puzzle, start };
    },
    fits: ({ start }) => course.fits?.(puzzle, start) ?? true,
  });
  if (!made || made.moves.length > mostMoves) return undefined;
  const { start, moves, off } = made;
  const board: StackLevel = {
    idea: ideas[course.idea][0],
    stacks: writeStacks(start),
    capacity: size.capacity,
    solution: moves.map(writeMove),
  };
  return { board, off };
}

export function make(): Record<number, StackLevel> {
  const levels = lessons();
  const shapes = new Set(levels.map(({ stacks }) => shapeOf(readStacks(stacks))));
  const plans: Plan[] = [];
  // Some ideas stay easy in some sizes, whatever one does: they are left to the levels that want them so.
  const luckiest = new Map<string, number>();
  const add = (board: StackLevel) => {
    shapes.add(shapeOf(readStacks(board.stacks)));
    levels.push(board);
  };
  for (let level = levels.length + 1; level <= themeOf.length; level++) {
    const seed = `chuanchuanSort ${level}`;
    if (level === showcase) {
      add(makeStacks(`${seed} 0`, { idea: 'two', kinds: 3, capacity: 5, hardness: 0.1 }, 7));
      continue;
    }
    const { items } = stackThemeOf(themeOf[level - 1], level);
    const luck = luckOf(level);
    const bestOf = (all: readonly Plan[]) => {
      const promising = all.filter((plan) => (luckiest.get(sizeOf(plan)) ?? 0) < luck + near);
      let best: { plan: Plan; board: StackLevel; off: number } | undefined;
      for (const [i, plan] of (promising.length ? promising : all).entries()) {
        if (best && (best.off < near || i > 5)) break;
        const made = boardFor(`${seed} ${i}`, plan, luck, items.length);
        if (!made || made.off > near) luckiest.set(sizeOf(plan), made ? luck + made.off : 2);
        if (made && made.off < (best?.off ?? 1) && !shapes.has(shapeOf(readStacks(made.board.stacks))))
          best = { plan, ...made };
      }
      return best;
    };
    const best = bestOf(plansFor(level, luck, plans)) ?? bestOf(plansFor(level, luck, plans, true));
    if (!best) throw new Error(`Nothing for level ${level}.`);
    add(best.board);
    plans.push(best.plan);
  }
  return Object.fromEntries(ChuanchuanSortLevelConfigJson.map(({ prefabId }, i) => [prefabId, levels[i]]));
}
