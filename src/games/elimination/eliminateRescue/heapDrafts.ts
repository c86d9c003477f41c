/*
 * Deals the boards for heap levels, along with moves found by playing them. lineHeap mixes the
 * blocks of whole lines, plays 200 drafts by gathering one line after another, and keeps the draft
 * whose answer comes nearest the wanted length. tapHeap fills a shape with patches of colour,
 * measures its difficulty by random games, and keeps the heap whose share of wins comes nearest
 * the wanted ease. Both work on number grids and write them as text rows at the end.
 */
import type { Dice } from '../../../kits/makers/Dice';
import { groupAt, groupsOf, isUniform, type Kinds, type Slot, settled, transposed, without } from './model';
import { gatherLine, swapped, swapWord } from './player';
import type { HeapLevel } from './things';

/**
 * A kind is written as one character, so kinds must stay below ten for kindsOf to read the same
 * grid back.
 */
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
  // In every scene but the tower the lines to gather stand upright, so the grid is transposed to
  // be shown or played, and transposed back to drop the lines that are uniform.
  const columns = scene !== 'tower';
  const turned = (kinds: Kinds) => (columns ? transposed(kinds) : kinds);
  const drafts = Array.from({ length: 200 }, () => {
    // Each colour comes in multiples of the line length, so that it can fill whole lines: 4 lines
    // of 3 in 3 colours give six of kind 0 and three each of kinds 1 and 2.
    const all = dice.mix(Array.from({ length: count * length }, (_, i) => Math.floor(i / length) % colours));
    const lines = Array.from({ length: count }, (_, l) => all.slice(l * length, (l + 1) * length));
    const solution: string[] = [];
    for (let left = lines; left.length && solution.length < 60; ) {
      const swap = gatherLine(turned(left), columns);
      if (!swap) break;
      solution.push(swapWord(swap));
      left = turned(swapped(turned(left), swap)).filter((line) => !isUniform(line));
    }
    // A draft that starts with a finished line gets 99, which ranks it behind the others, as
    // answers stop at 60 moves.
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

/** What a heap has in it beside its patches of colour. */
export type Twist = 'remnant' | 'lastThree' | 'chain' | 'settle';

const filled = (kinds: Kinds): Slot[] =>
  kinds.flatMap((line, l) => line.flatMap((kind, c): Slot[] => (kind < 0 ? [] : [[l, c]])));

/** Gives a colour of its own to three blocks that lie apart, or to three that touch and one or two that don't. */
function plant(kinds: Kinds, colour: number, touch: boolean, dice: Dice): Kinds {
  const slots = dice.mix(filled(kinds));
  const chosen = slots.slice(0, touch ? 1 : 3);
  while (touch && chosen.length < 3) {
    const next = slots.find(
      ([l, c]) =>
        chosen.some(([a, b]) => Math.abs(a - l) + Math.abs(b - c) === 1) &&
        !chosen.some(([a, b]) => a === l && b === c),
    );
    if (!next) break;
    chosen.push(next);
  }
  if (touch) chosen.push(...slots.slice(-dice.between(1, 2, 1)));
  const planted = kinds.map((line) => [...line]);
  for (const [l, c] of chosen) planted[l][c] = colour;
  return planted;
}

/** The sizes of the patches of one colour, largest first. */
function patchesOf(kinds: Kinds, colour: number): number[] {
  const sizes: number[] = [];
  let left = kinds;
  for (;;) {
    const slot = filled(left).find(([l, c]) => left[l][c] === colour);
    if (!slot) return sizes.sort((a, b) => b - a);
    const patch = groupAt(left, slot);
    sizes.push(patch.length);
    left = without(left, patch);
  }
}

/**
 * Judges the finished grid, because plant does not check that its strays lie apart. If two of
 * three planted blocks touch, the sizes read "2,1" and the heap fails as lastThree.
 */
function isTwisted(kinds: Kinds, twist: Twist | undefined, colour: number): boolean {
  if (twist === 'lastThree') return `${patchesOf(kinds, colour)}` === '1,1,1';
  if (twist === 'remnant') {
    const [largest, ...rest] = patchesOf(kinds, colour);
    return largest === 3 && rest.length > 0;
  }
  return twist !== 'chain' || groupsOf(kinds).length === 1;
}

interface Heap {
  scene: HeapLevel['scene'];
  /** Rows from the top: "#" is a block. */
  shape: string;
  colours: number;
  /** The share of blind games that shall clear it. */
  ease: number;
  twist?: Twist;
}

/** Patches of colour in a shape, which about the share `ease` of blind games clears, but not the greedy one. */
export function tapHeap(dice: Dice, { scene, shape, colours, ease, twist }: Heap): HeapLevel {
  const mask = shape.split('/').map((row) => [...row]);
  const runs = 60;
  const isPlanted = twist === 'lastThree' || twist === 'remnant';
  // A planted twist keeps the last colour number for itself: of 4 colours, kinds 0 to 2 fill the
  // shape and kind 3 is planted.
  const common = isPlanted ? colours - 1 : colours;
  const patchy = twist === 'chain' ? 0.2 : 0.42;
  let best: { off: number; kinds: Kinds; taps: Slot[] } | undefined;
  // Runs through 150 candidates that pass the checks below, and on until one can be won; a
  // rejected one takes back its step of the counter.
  for (let tries = 0; tries < 150 || !best; tries++) {
    let kinds: Kinds = mask.map(() => []);
    for (const [l, row] of mask.entries())
      for (const [c, sign] of row.entries()) {
        const near = [kinds[l][c - 1], kinds[l - 1]?.[c]].filter((kind) => kind >= 0);
        kinds[l][c] =
          sign === '.' ? -1 : near.length && dice.chance(patchy) ? dice.pick(near) : dice.between(0, common - 1, 1);
      }
    if (isPlanted) kinds = plant(kinds, common, twist === 'remnant', dice);
    const counts = Array.from({ length: common }, (_, kind) => kinds.flat().filter((k) => k === kind).length);
    // Each common colour needs three blocks and at least two fifths of the most frequent one's
    // count: beside 10 of one kind, 3 of another are too few.
    if (Math.min(...counts) < Math.max(3, Math.max(...counts) / 2.5) || !isTwisted(kinds, twist, common)) {
      tries--;
      continue;
    }
    const play = (from: Kinds, games = runs) =>
      Array.from({ length: games }, () => blindGame(from, (groups) => dice.pick(groups))).filter(
        (taps) => taps !== undefined,
      );
    // A tap on a block without partners clears nothing, but the holes close.
    const lone = twist === 'settle' && filled(kinds).find((slot) => groupAt(kinds, slot).length < 3);
    const wins = play(lone ? settled(kinds) : kinds).map((taps) => (lone ? [lone, ...taps] : taps));
    // With settle, a heap counts only if it has a lone block and none of 400 random games wins
    // without tapping it first.
    if (wins.length < 2 || (twist === 'settle' && (!lone || play(kinds, 400).length))) continue;
    const greedyWins = blindGame(kinds, (groups) => groups.reduce((a, b) => (b.length > a.length ? b : a)));
    // 18 wins in 60 against an ease of 0.2 are 0.1 off. The extra 1 ranks a heap that greedy play
    // clears behind those it does not.
    const off = Math.abs(wins.length / runs - ease) + (greedyWins && ease < 0.5 ? 1 : 0);
    if (!best || off < best.off) best = { off, kinds, taps: wins.reduce((a, b) => (b.length < a.length ? b : a)) };
  }
  const { kinds, taps } = best;
  return {
    scene,
    clears: 'groups',
    rows: rowsOf(kinds),
    seconds: 5 * Math.ceil(3 + 0.7 * taps.length),
    ...(twist === 'settle' && { settles: true }),
    solution: taps.map(String),
  };
}
