import type { Spot } from '../../../engine/geometry';
import { linksOf, stepCounts } from '../../../kits/graphs/links';
import type { Dice } from '../../../kits/makers/Dice';
import type { Verdict } from '../../../kits/makers/exploreDuel';
import { type Draft, draft } from '../../../kits/makers/graphDrafts';
import { numbersIn, readMap } from './chase';
import { type Chase, explore } from './solver';

/** What the rules need of a board. */
export interface Board {
  places: Spot[];
  mapInfo: string[];
  outs: string;
  runerPos: number;
}

export interface Wish {
  shape: number;
  /** How many of the possible ways are kept. */
  ways: number;
  hunters: number;
  outs: number;
  /** How many ways lead hunters in one direction only. */
  oneWay: number;
  call?: boolean;
}

export const chaseOf = ({ mapInfo, outs, runerPos }: Board, call = false): Chase => ({
  map: readMap(mapInfo),
  outs: numbersIn(outs),
  hunters: numbersIn(mapInfo[0]),
  runner: runerPos,
  call,
});

/** Places at the shore from which a boat can leave to the left without crossing the land. */
function shoresOf({ spots }: Draft): number[] {
  return spots.flatMap(([x, y], i) => {
    const left = spots.filter(([ox]) => ox < x - 20).map(([, oy]) => oy - y);
    const isShut = left.some((dy) => Math.abs(dy) < 130) || (left.some((dy) => dy > 0) && left.some((dy) => dy < 0));
    return isShut ? [] : [i];
  });
}

/** A board with everybody in place. The runner prefers low numbers, so these lie near the exits. */
function boardOf(wish: Wish, dice: Dice): Board | undefined {
  const made = draft(wish.shape, wish.ways, dice);
  if (!made) return undefined;
  const outs = dice.mix(shoresOf(made)).slice(0, wish.outs);
  if (outs.length < wish.outs) return undefined;
  const steps = stepCounts(linksOf(made.spots.length, made.links), outs);
  const order = dice.mix(made.spots.map((_, i) => i)).sort((a, b) => steps[a] - steps[b]);
  const inner = order.filter((i) => !outs.includes(i));
  const far = inner.filter((i) => steps[i] > 1);
  if (!far.length || inner.length <= wish.hunters) return undefined;
  const runner = dice.pick(far);
  const hunters = dice.mix(inner.filter((i) => i !== runner)).slice(0, wish.hunters);
  const numberOf = (i: number) => order.indexOf(i) + 1;
  const ahead: number[][] = order.map(() => []);
  for (const [a, b] of made.links) {
    const [near, away] = steps[a] <= steps[b] ? [a, b] : [b, a];
    ahead[numberOf(near) - 1].push(numberOf(away));
    if (steps[a] === steps[b] || !dice.chance(wish.oneWay)) ahead[numberOf(away) - 1].push(numberOf(near));
  }
  return {
    places: order.map((i) => made.spots[i]),
    mapInfo: [hunters.map(numberOf).join(','), ...ahead.map((row) => row.sort((a, b) => a - b).join(','))],
    outs: outs
      .map(numberOf)
      .sort((a, b) => a - b)
      .join(','),
    runerPos: numberOf(runner),
  };
}

export interface Found {
  board: Board;
  verdict: Verdict;
}

export function findBoard(wish: Wish, dice: Dice): Found | undefined {
  const board = boardOf(wish, dice);
  const verdict = board && explore(chaseOf(board, wish.call));
  return verdict && { board, verdict };
}
