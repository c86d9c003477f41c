import type { Dice } from '../../../kits/makers/Dice';
import { groupsOf, isUniform, type Kinds, type Slot, settled, transposed, without } from './model';
import { gatherLine, swapped, swapWord } from './player';
import type { HeapLevel } from './things';

export const rowsOf = (kinds: Kinds) => kinds.map((line) => line.map((kind) => (kind < 0 ? '.' : kind)).join(''));

/** So many lines of a length, mixed, whose answer is nearest to `swaps` long. */
export function lineHeap(
  dice: Dice,
  scene: HeapLevel['scene'],
  count: number,
  length: number,
  colours: number,
  swaps: number,
): HeapLevel {
  const columns = scene !== 'tower';
  const turned = (kinds: Kinds) => (columns ? transposed(kinds) : kinds);
  const drafts = Array.from({ length: 200 }, () => {
    const all = dice.mix(Array.from({ length: count * length }, (_, i) => Math.floor(i / length) % colours));
    const lines = Array.from({ length: count }, (_, l) => all.slice(l * length, (l + 1) * length));
    const solution: string[] = [];
    for (let left = lines; left.length && solution.length < 60; ) {
      const swap = gatherLine(turned(left), columns);
      if (!swap) break;
      solution.push(swapWord(swap));
      left = turned(swapped(turned(left), swap)).filter((line) => !isUniform(line));
    }
    return {
      rows: rowsOf(turned(lines)),
      solution,
      off: lines.some(isUniform) ? 99 : Math.abs(solution.length - swaps),
    };
  });
  const { rows, solution } = drafts.reduce((a, b) => (b.off < a.off ? b : a));
  return {
    scene,
    clears: columns ? 'columns' : 'lines',
    rows,
    seconds: 5 * Math.ceil(3 + 0.45 * solution.length),
    solution,
  };
}

const isEmpty = (kinds: Kinds) => kinds.every((line) => line.every((kind) => kind < 0));

/** The taps of one blind game, if it is won. */
function blindGame(start: Kinds, choose: (groups: Slot[][]) => Slot[]): Slot[] | undefined {
  const taps: Slot[] = [];
  let kinds = start;
  for (let groups = groupsOf(kinds); groups.length; groups = groupsOf(kinds)) {
    const group = choose(groups);
    taps.push(group[0]);
    kinds = settled(without(kinds, group));
  }
  return isEmpty(kinds) ? taps : undefined;
}

/** Patches of colour in a shape, which about the share `ease` of blind games clears, but not the greedy one. */
export function tapHeap(
  dice: Dice,
  scene: HeapLevel['scene'],
  shape: string,
  colours: number,
  ease: number,
): HeapLevel {
  const mask = shape.split('/').map((row) => [...row]);
  const runs = 60;
  let best: { off: number; kinds: Kinds; taps: Slot[] } | undefined;
  for (let tries = 0; tries < 150 || !best; tries++) {
    const kinds: Kinds = mask.map(() => []);
    for (const [l, row] of mask.entries())
      for (const [c, sign] of row.entries()) {
        const near = [kinds[l][c - 1], kinds[l - 1]?.[c]].filter((kind) => kind >= 0);
        kinds[l][c] =
          sign === '.' ? -1 : near.length && dice.chance(0.42) ? dice.pick(near) : dice.between(0, colours - 1, 1);
      }
    const counts = Array.from({ length: colours }, (_, kind) => kinds.flat().filter((k) => k === kind).length);
    if (Math.min(...counts) < Math.max(3, Math.max(...counts) / 2.5)) {
      tries--;
      continue;
    }
    const wins = Array.from({ length: runs }, () => blindGame(kinds, (groups) => dice.pick(groups))).filter(
      (taps) => taps !== undefined,
    );
    if (wins.length < 2) continue;
    const greedyWins = blindGame(kinds, (groups) => groups.reduce((a, b) => (b.length > a.length ? b : a)));
    const off = Math.abs(wins.length / runs - ease) + (greedyWins && ease < 0.5 ? 1 : 0);
    if (!best || off < best.off) best = { off, kinds, taps: wins.reduce((a, b) => (b.length < a.length ? b : a)) };
  }
  const { kinds, taps } = best;
  return {
    scene,
    clears: 'groups',
    rows: rowsOf(kinds),
    seconds: 5 * Math.ceil(3 + 0.7 * taps.length),
    solution: taps.map(String),
  };
}
