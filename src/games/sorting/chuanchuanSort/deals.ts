import type { Dice } from '../../../kits/makers/Dice';
import type { Stack } from '../../../kits/stackSort/model';
import { mixedRuns, spread } from '../common/makers/choose';
import { isSolid, type Mix, mixedStacks } from '../common/makers/mixed';

/** The stacks of a board in the order in which they stand, or nothing where the draw came out wrong. */
export type Deal = (kinds: readonly number[], capacity: number, dice: Dice) => number[][] | undefined;

const filled = (kind: number, count: number) => Array<number>(count).fill(kind);
const free = (count: number): number[][] => Array.from({ length: count }, () => []);
const alike = (kinds: readonly number[], count: number) => kinds.map((kind): [number, number] => [kind, count]);

/** All kinds mixed. */
export const mixed =
  (mix: Mix): Deal =>
  (kinds, capacity, dice) => {
    const stacks = mixedStacks(mix, kinds, capacity, dice);
    return stacks && [...dice.mix(stacks), ...free(mix.empty)];
  };

/** Stacks of the given orders, with layers of one item or two. */
function layered(orders: readonly Stack[], capacity: number, dice: Dice): number[][] | undefined {
  const counts = new Map<number, number>();
  const add = (kind: number) => counts.set(kind, (counts.get(kind) ?? 0) + 1);
  for (const kind of orders.flat()) add(kind);
  if (orders.some(({ length }) => length > capacity) || Math.max(...counts.values()) > capacity) return undefined;
  const stacks = orders.map((order) => order.map((kind) => [kind]));
  for (const [i, j] of dice.mix(orders.flatMap((order, i) => order.map((_, j) => [i, j])))) {
    const [kind] = stacks[i][j];
    if (stacks[i].flat().length === capacity || counts.get(kind) === capacity || dice.chance(0.3)) continue;
    stacks[i][j].push(kind);
    add(kind);
  }
  return stacks.map((stack) => stack.flat());
}

const turned = (kinds: Stack, by: number) => [...kinds.slice(by), ...kinds.slice(0, by)];

/** Every stack has the same kinds in an order that can be seen. */
export const inOrder =
  (order: 'same' | 'mirrored' | 'shifted', empty: number): Deal =>
  (kinds, capacity, dice) => {
    const orders = kinds.map((_, i) => {
      if (order === 'shifted') return turned(kinds, i);
      return order === 'mirrored' && i % 2 ? kinds.toReversed() : kinds;
    });
    const stacks = layered(orders, capacity, dice);
    return stacks && [...stacks, ...free(empty)];
  };

/** Two kinds take turns in each stack. */
export const zebra =
  (empty: number): Deal =>
  (kinds, capacity, dice) => {
    const orders = kinds.map((kind, i) =>
      Array.from({ length: Math.min(capacity, 4 + (dice.chance(0.5) ? 1 : 0)) }, (_, j) =>
        j % 2 ? kinds[(i + 1) % kinds.length] : kind,
      ),
    );
    const stacks = layered(orders, capacity, dice);
    return stacks && [...stacks, ...free(empty)];
  };

/** Each stack has one kind at both ends and others between. */
export const sandwich =
  (empty: number): Deal =>
  (kinds, capacity, dice) => {
    const between = mixedRuns(alike(kinds, capacity - 2), 1 + Math.floor(capacity / 6), dice);
    const stacks = kinds.map((kind) => [kind, ...between.splice(0, capacity - 2), kind]);
    return stacks.some(isSolid) ? undefined : [...stacks, ...free(empty)];
  };

/** Sorted, but for one or two in each stack that have changed places. */
export const strangers =
  (empty: number): Deal =>
  (kinds, capacity, dice) => {
    const stacks = kinds.map((kind) => filled(kind, capacity));
    for (let each = capacity < 5 ? 1 : 2; each > 0; each--) {
      const ring = dice.mix(kinds.map((_, i) => i));
      const places = kinds.map((kind, i) =>
        dice.pick(stacks[i].flatMap((one, at) => (one === kind && at < capacity - 1 ? [at] : []))),
      );
      for (const [i, from] of ring.entries()) {
        const to = ring[(i + 1) % ring.length];
        stacks[to][places[to]] = kinds[from];
      }
    }
    return [...stacks, ...free(empty)];
  };

/** A few long runs, most of them too long for the place that is left on another one. */
export const longRuns =
  (each: number, empty: number): Deal =>
  (kinds, capacity, dice) => {
    const runs = dice.mix(kinds.flatMap((kind) => Array.from({ length: each }, () => [kind])));
    const stacks = kinds.map((_, i) => runs.slice(each * i, each * i + each));
    const counts = new Map(kinds.map((kind) => [kind, each]));
    for (let misses = 0; misses < 20; ) {
      const stack = dice.pick(stacks);
      const run = dice.pick(stack);
      const count = counts.get(run[0])!;
      if (count >= capacity || stack.flat().length >= capacity) misses++;
      else {
        run.push(run[0]);
        counts.set(run[0], count + 1);
      }
    }
    if (stacks.some((stack) => stack.some(({ length }, i) => length < 2 || stack[i][0] === stack[i + 1]?.[0]))) return;
    return [...stacks.map((stack) => stack.flat()), ...free(empty)];
  };

/** Each stack is one higher than the last, or two. */
export const stairs =
  (spare: number): Deal =>
  (kinds, capacity, dice) => {
    const count = kinds.length + spare;
    const heights = Array.from({ length: count }, (_, i) => 1 + Math.round(((capacity - 1) * i) / (count - 1)));
    const total = heights.reduce((sum, height) => sum + height, 0);
    const counts = kinds.map((kind, i): [number, number] => [kind, Math.floor((total + i) / kinds.length)]);
    if (counts.some(([, one]) => one > capacity)) return undefined;
    const items = mixedRuns(counts, 1 + Math.floor(capacity / 6), dice);
    return heights.map((height) => items.splice(0, height));
  };

/** Some kinds have a single item, which in the end needs a holder of its own like all others. */
export const loners =
  (alone: number, spare: number): Deal =>
  (kinds, capacity, dice) => {
    const counts = kinds.map((kind, i): [number, number] => [kind, i < alone ? 1 : capacity]);
    const items = mixedRuns(counts, 1 + Math.floor(capacity / 6), dice);
    const count = kinds.length - alone + 1;
    return [...dice.mix(spread(items, count, capacity, dice)), ...free(kinds.length + spare - count)];
  };

/** One kind fills a holder; of each other there are two. */
export const crowd =
  (spare: number, empty: number): Deal =>
  (kinds, capacity, dice) => {
    const counts = kinds.map((kind, i): [number, number] => [kind, i ? 2 : capacity]);
    const items = mixedRuns(counts, 1, dice);
    return [...dice.mix(spread(items, kinds.length + spare - empty, capacity, dice)), ...free(empty)];
  };

/** Two halves of the board with kinds of their own, and free holders between them. */
export const families =
  (deal: Deal, empty: number): Deal =>
  (kinds, capacity, dice) => {
    const half = Math.ceil(kinds.length / 2);
    const [first, second] = [kinds.slice(0, half), kinds.slice(half)].map((own) => deal(own, capacity, dice));
    return first && second && [...first, ...free(empty), ...second];
  };

/** A deal of the other kinds, with the first one on every stack or below it. */
export const covered =
  (place: 'top' | 'bottom', deal: Deal): Deal =>
  ([extra, ...kinds], capacity, dice) => {
    const stacks = deal(kinds, capacity - 1, dice);
    if (!stacks || stacks.filter(({ length }) => length).length > capacity) return undefined;
    return stacks.map((stack) => {
      if (!stack.length) return stack;
      return place === 'top' ? [...stack, extra] : [extra, ...stack];
    });
  };

/** A deal of the other kinds into which a single item has got, and a holder more for it. */
export const withLoner =
  (deal: Deal): Deal =>
  ([alone, ...kinds], capacity, dice) => {
    const stacks = deal(kinds, capacity - 1, dice);
    if (!stacks) return undefined;
    const stack = dice.pick(stacks.filter(({ length }) => length));
    stack.splice(dice.between(0, stack.length - 1, 1), 0, alone);
    return [...stacks, []];
  };
