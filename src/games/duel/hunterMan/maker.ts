import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { sizes } from '../../../kits/makers/graphDrafts';
import { isSteady, type Trial } from '../../../kits/makers/trial';
import type { Ground } from './art';
import { type Board, chaseOf, type Found, findBoard, type Wish } from './boards';
import { hasArrows } from './chase';
import { festivalPlan, isPlanned } from './festivals';
import { HunterManLevelConfigJson } from './HunterManLevelConfig.json';
import { insights } from './insights';
import { lessons } from './lessons';
import { type HunterLevel, hunterManLevel, hunterWords } from './level';
import { firstOf, rolesOf, type Trick, trickOf } from './roles';
import { type Chase, explore, plainShare, winsByChasing } from './solver';

/** Another seed makes other levels. */
const seed = 1;
const candidates = 30;

type Made = HunterLevel & { idea: string; solution: string[] };

const grounds: readonly Ground[] = ['meadow', 'beach', 'autumn', 'snow', 'dusk'];

/** How far the list has come, from 0 to 1. */
const progress = (level: number) => Math.min(1, (level - 1) / 110);

/** The levels that teach the moves and the arrows. */
export const teaching = 5;

/** The greatest chance with which random moves may win a level: 8 % after the teaching levels, 0.1 % at the end. */
export function mostLuck(level: number): number {
  if (level <= teaching || level === firstOf.call) return 0.5;
  if (festivalPlan(level)) return 0.25;
  // A called hunter can stand anywhere, so more ways win.
  return (trickOf(level) === 'call' ? 0.3 : 0.1) * 0.01 ** progress(level);
}

/** What comes for the first time, alone. */
const firsts: Readonly<Record<number, Partial<Wish>>> = {
  6: { outs: 2, oneWay: 0 },
  8: { hunters: 3, oneWay: 0 },
  10: { hunters: 3, outs: 2 },
};

function wishOf(level: number, trick: Trick | undefined, dice: Dice): Wish {
  const done = progress(level);
  // Smaller islands leave too few moves to go wrong with.
  const [least, most] =
    level <= teaching ? [4, level === 1 ? 5 : 7] : [Math.round(7 + 3 * done), Math.round(8.5 + 6 * done)];
  const fitting = sizes.flatMap((size, shape) => (size >= least && size <= most ? [shape] : []));
  return {
    // Neighbours take turns, so that no two islands in a row have the same shape.
    shape: fitting[(level * 3 + dice.between(0, 1, 1)) % fitting.length],
    ways: 0.6 + 0.1 * dice.between(0, 3, 1),
    hunters: level === 1 ? 1 : level < 12 || dice.chance(level < 30 ? 0.7 : 0.5) ? 2 : 3,
    outs: level < 9 ? 1 : dice.between(1, 2, 1),
    oneWay: level < 4 ? 0 : dice.pick([0.3, 0.5, 0.7]),
    call: trick === 'call',
    ...firsts[level],
    ...festivalPlan(level)?.wish,
  };
}

function isHopeless(chase: Chase): boolean {
  const verdict = explore(chase);
  return verdict !== undefined && !verdict.solution;
}

/**
 * The moves that a level asks for, and how much luck may replace thought. Every chase can be won without the runner's
 * help, and where there shall be no chase, not even a runner who overlooks his way out loses one.
 */
function isWanted({ verdict, board }: Found, level: number, trick: Trick | undefined): boolean {
  const { solution, ends } = verdict;
  const hasty = { ...chaseOf(board), isHasty: true };
  if (trick === 'water') return isHopeless(hasty) && winsByChasing(hasty) === false;
  if (!solution || !ends) return false;
  const played = explore({ ...hasty, call: trick === 'call' });
  if (!played?.ends || played.luck > mostLuck(level)) return false;
  if (level > teaching && winsByChasing(hasty) !== false) return false;
  const plan = festivalPlan(level);
  if (plan) return isPlanned(plan, chaseOf(board), solution) && (!trick || isHopeless(hasty));
  if (trick === 'call') {
    // Where the trick is new, the call that the hand shows wins at once.
    const fits = level === firstOf.call ? solution.length === 1 : solution.length >= 2 && solution.length <= 5;
    return fits && isHopeless(hasty);
  }
  const done = progress(level);
  const [least, most] =
    level === 1 ? [1, 1] : level < 4 ? [2, 2] : [Math.round(2.3 + 3 * done), level < 12 ? 3 : 4 + Math.round(5 * done)];
  return solution.length >= least && solution.length <= most;
}

/** No wall while the player still learns, and later no board that falls to whoever just closes in. */
function takesThought({ board }: Found, level: number, trick: Trick | undefined): boolean {
  if (level <= teaching || trick) return true;
  const share = plainShare(chaseOf(board), seeded(level));
  const plan = festivalPlan(level);
  if (plan) return share >= 0.8 - 0.6 * plan.done && share <= 1.2 - 0.6 * plan.done;
  if (level <= 40) return share >= 0.15;
  return share <= (level < 60 ? 0.8 : level % 5 ? 0.33 : 0.6);
}

/** Long ways to win count, and so does how seldom luck finds one. */
const hardness = ({ verdict: { solution = [], luck } }: Found) => solution.length - 2 * Math.log(luck + 0.002);

/** What a board asks the player to see. */
export function ideaOf(board: Board, level: number, moves: number): string {
  const trick = trickOf(level);
  const insight = festivalPlan(level)?.insight;
  if (trick === 'water') return 'no chase wins: drag the runner into the water';
  if (trick === 'call') return 'too few hunters: call one more';
  const { hunters, outs } = chaseOf(board);
  const team = ['one hunter corners the runner', 'two hunters close in', 'three hunters share the ways'];
  const twists = [
    hasArrows(board.mapInfo) && 'along arrows',
    outs.length > 1 && 'with two exits to guard',
    moves > 5 && 'in a long chase',
  ];
  return [insight ? insights[insight].idea : team[hunters.length - 1], ...twists].filter(Boolean).join(', ');
}

function levelOf({ board, verdict }: Found, level: number, trick: Trick | undefined): Made {
  const solution = trick === 'water' ? ['~'] : verdict.solution!;
  // A throw is the gesture that everybody knows by then: words tell it.
  const isNew = level < 3 || Object.values(firstOf).includes(level) || ['slip', 'call'].includes(lessons[level] ?? '');
  return {
    idea: ideaOf(board, level, solution.length),
    ground: grounds[(level - 1) % grounds.length],
    roles: rolesOf(level),
    ...board,
    ...(trick && { trick }),
    ...(isNew && { guide: solution[0] }),
    solution,
  };
}

function isProven(made: Made, number: number): boolean {
  const trial: Trial = {
    kind: GameTypeDef.HunterMan,
    folder: 'hunterMan',
    level: () => hunterManLevel(made, number),
    solution: made.solution,
    words: hunterWords,
    seconds: 5,
  };
  return isSteady(trial, 14, 3);
}

export function make(): Record<string, Made> {
  const levels: Record<string, Made> = {};
  const used = new Set<string>();
  for (const [i, { prefabId }] of HunterManLevelConfigJson.entries()) {
    const level = i + 1;
    const trick = trickOf(level);
    const dice = new Dice(seeded(seedOf(seed, level)));
    const found: Found[] = [];
    for (let tries = 0; found.length < candidates && tries < (found.length ? 4000 : 20000); tries++) {
      const one = findBoard(wishOf(level, trick, dice), dice);
      if (one && isWanted(one, level, trick) && !used.has(JSON.stringify(one.board))) found.push(one);
    }
    found.sort((a, b) => hardness(a) - hardness(b));
    // The later a level, the harder its pick among boards of its kind.
    const plan = festivalPlan(level);
    const at = Math.round((found.length - 1) * (plan ? 0.9 * plan.done : 0.2 + 0.7 * progress(level)));
    const ranked = [...found.slice(at), ...found.slice(0, at).reverse()];
    const [wanted, others] = [true, false].map((is) => ranked.filter((one) => takesThought(one, level, trick) === is));
    const best = [...wanted, ...others].find((one) => isProven(levelOf(one, level, trick), prefabId));
    if (!best) throw new Error(`Level ${level}: none of ${found.length} boards will do.`);
    used.add(JSON.stringify(best.board));
    levels[prefabId] = levelOf(best, level, trick);
  }
  return levels;
}
