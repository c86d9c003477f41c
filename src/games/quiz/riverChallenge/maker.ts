import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import {
  draft,
  type Found,
  halfDone,
  hardness,
  levelOf,
  pairing,
  restraint,
  solved,
  watching,
  weighing,
} from '../common/river/drafts';
import { type Puzzle, RCGameType, type RiverLevel, type Traveller } from '../common/river/RCDef';
import { movesOf } from '../common/river/solver';
import { RiverChallengeLevelConfigJson } from './RiverChallengeLevelConfig.json';

const { 称重, 抓捕, 平衡 } = RCGameType;
const sets = 19;
/** The five levels of a set; the first set has the smallest puzzle of each rule. */
const firstSet = [
  weighing(2, 60, [20, 30, 60]),
  watching(平衡, 2, 2, 2),
  watching(抓捕, 2, 3, 2),
  restraint(2, 1, [0, 1, 1, 1]),
  pairing(2, [1, 1]),
];

/** None of these can be won by the boat alone. */
const changing: Record<number, Puzzle> = {
  77: watching(平衡, 2, 4, 4),
  82: watching(平衡, 2, 5, 5),
  87: watching(抓捕, 2, 2, 4),
  95: watching(抓捕, 2, 2, 6),
};
const carried: Record<number, Puzzle> = {
  78: watching(抓捕, 1, 2, 2),
  83: watching(抓捕, 2, 2, 5),
  88: weighing(2, 80, [30, 45, 70, 99]),
};

function trickOf(level: number, cast: number): RiverLevel | undefined {
  const puzzle = changing[level] ?? carried[level];
  if (!puzzle) return undefined;
  if (solved(puzzle)) throw new Error(`Level ${level} needs no trick.`);
  const guide = level === 77 || level === 78 || undefined;
  if (carried[level]) return { ...levelOf(solved({ ...puzzle, drag: 'across' })!, cast, 'carry them over'), guide };
  const last = puzzle.passengers.length - 1;
  const withLast = (one: object) => [...puzzle.passengers.slice(0, last), one];
  const made = levelOf(solved({ ...puzzle, passengers: withLast({ isSupervisor: true }) })!, cast, 'change one first');
  return { ...made, passengers: withLast({ changes: true }), guide, solution: [`!${last}`, ...made.solution] };
}

/** The levels of this set begin with some across already, and one of those has to come back. */
const begunSet = 3;
function begun(i: number): RiverLevel | undefined {
  const [set, rule] = [Math.floor(i / firstSet.length), i % firstSet.length];
  if (set !== begunSet) return undefined;
  const dice = new Dice(seeded(seedOf(38, i)));
  const found = Array.from({ length: 800 }, () => halfDone(firstSet[rule].mode, 5, dice) ?? []).flat();
  return levelOf(found.sort((a, b) => hardness(b) - hardness(a))[0], set, 'fetch one back');
}

/** Numbers alone give few puzzles of the two counting rules: in most, some already wait on the other bank. */
function withWaiting(puzzle: Puzzle, dice: Dice): Puzzle {
  if (puzzle.mode !== 平衡 && puzzle.mode !== 抓捕) return puzzle;
  const others = dice.between(0, 2, 1);
  const waits = (id: number, { isSupervisor }: Traveller) =>
    isSupervisor ? !id && others > 0 && puzzle.mode === 抓捕 : id >= puzzle.passengers.length - others;
  return {
    ...puzzle,
    passengers: puzzle.passengers.map((one, id) => (waits(id, one) ? { ...one, across: true } : one)),
  };
}

const orderOf = ({ trips }: Found) => movesOf(trips).join(' ');

/** Different puzzles of one rule, ever harder than the first. */
function ladder(first: Puzzle, dice: Dice): Found[] {
  const drafts = Array.from({ length: first.mode === 称重 ? 300 : 1200 }, () =>
    withWaiting(draft(first.mode, dice), dice),
  );
  const start = solved(first)!;
  const found = [...new Map(drafts.map((one) => [JSON.stringify(one), one])).values()]
    .filter((one) => JSON.stringify(one) !== JSON.stringify(first))
    .flatMap((one) => solved(one) ?? [])
    .filter(
      ({ trips, risk }) =>
        trips.length >= 5 && trips.length <= 15 && risk > (first.mode === 平衡 || first.mode === 抓捕 ? 0.12 : 0.35),
    )
    .filter((one) => hardness(one) > hardness(start))
    .sort((a, b) => hardness(a) - hardness(b));
  if (found.length < sets) throw new Error(`Only ${found.length} puzzles of rule ${first.mode}.`);
  const known = new Set([orderOf(start)]);
  return [
    start,
    ...Array.from({ length: sets - 1 }, (_, i) => {
      const wanted = Math.round((i * (found.length - 1)) / (sets - 2));
      // The nearest that no earlier crossing answers, move for move.
      const near = [...found.entries()].sort(([a], [b]) => Math.abs(a - wanted) - Math.abs(b - wanted));
      const [, one] = near.find(([, other]) => !known.has(orderOf(other))) ?? near[0];
      known.add(orderOf(one));
      return one;
    }),
  ];
}

/** With these begin the list, the part of it that a festival borrows, and the changing there. */
const firstMeetings = [34047, 34127, 34128];

export function make(): Record<string, RiverLevel> {
  const dice = new Dice(seeded(38));
  const ladders = firstSet.map((first) => ladder(first, dice));
  const entries = RiverChallengeLevelConfigJson.map(({ prefabId }, i) => {
    const set = Math.floor(i / firstSet.length);
    const level = trickOf(i + 1, set) ?? begun(i) ?? levelOf(ladders[i % firstSet.length][set], set);
    return [prefabId, firstMeetings.includes(prefabId) ? { ...level, guide: true } : level];
  });
  return Object.fromEntries(entries);
}
