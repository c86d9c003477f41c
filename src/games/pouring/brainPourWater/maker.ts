import { seeded, seedOf } from '../../../engine/random';
import type { Dice } from '../../../kits/makers/Dice';
import { type PlainPlay, plainWins } from '../../../kits/makers/plainPlay';
import { refine } from '../../../kits/makers/refine';
import { shapeOf } from '../../../kits/makers/stackSort';
import { cupSlots, toSlots } from '../../../kits/pouring/cups';
import { afterMove, movable, type StackRules, type Stacks, writeMove } from '../../../kits/stackSort/model';
import { moves, solve } from '../../../kits/stackSort/solve';
import { BrainPourWaterLevelConfigJson } from './BrainPourWaterLevelConfig.json';
import { type BrainPourWaterLevel, isLost, targetRules } from './board';
import { liquidIds, scenes } from './stories';

/** The first level can be seen through at a glance: two pours win it, one wrong pour loses it. */
const first = {
  idea: 'pour the wanted colour',
  cups: [
    [9, 9],
    [3, 3],
    [9, 9],
  ],
  solution: ['0>3', '2>3'],
};

/** Green and teal: next to each other they are easily confused, which would be no fun where one of them loses. */
const alike = [22, 5];

/** Where the wanted colour lies before the others are poured over it and beside it. */
interface Layout {
  idea: string;
  /** Nothing but the target has room. */
  isFull?: boolean;
  cups: (wants: number, other: number) => number[][];
}
const layouts = {
  sunk: {
    idea: 'the wanted colour lies at the bottom of four cups',
    cups: (wants) => [[wants], [wants], [wants], [wants]],
  },
  turns: {
    idea: 'two colours take turns',
    cups: (wants, other) => [
      [wants, other, wants, other],
      [other, wants, other, wants],
    ],
  },
  full: { idea: 'only the wanted colour makes room', isFull: true, cups: () => [] },
  twins: {
    idea: 'two cups hold it all, each under a lid',
    cups: (wants, other) => [
      [wants, wants, other],
      [other, wants, wants],
    ],
  },
} satisfies Record<string, Layout>;

/** The levels that begin with a layout; it comes once by itself, and larger later. */
const laidOut: Partial<Record<number, Layout>> = {
  5: layouts.turns,
  7: layouts.sunk,
  9: layouts.full,
  11: layouts.twins,
  18: layouts.full,
  27: layouts.turns,
  36: layouts.sunk,
  47: layouts.full,
  58: layouts.twins,
  69: layouts.sunk,
  80: layouts.turns,
};

/** Mixes the wanted colour with others; the last cup is the empty target. `place` runs from 0 to 1 along the list. */
function deal(wants: number, place: number, dice: Dice, layout?: Layout): Stacks {
  const count = Math.min(6, Math.floor(3.3 + 3.2 * place + 0.9 * dice.random()));
  const others = Math.min(count - (count > 3 ? 1 : 0), 2 + Math.floor(3.6 * place + 0.8 * dice.random()));
  const room = dice.between(Math.ceil(0.7 * count), Math.ceil((1.9 - 0.6 * place) * count), 1);
  const banned = alike.includes(wants) ? alike : [wants];
  const colours = dice.mix(liquidIds.filter((id) => !banned.includes(id))).slice(0, others);
  const laid = layout?.cups(wants, colours[0]) ?? [];
  const cups = Math.max(count, laid.length + 1);
  const total = cups * cupSlots - (layout?.isFull ? 0 : room);
  const first = laid.length ? laid.flat() : Array<number>(cupSlots).fill(wants);
  const rest = Array.from({ length: total - first.length }, (_, i) => colours[i % others]);
  const stacks: number[][] = Array.from({ length: cups }, (_, i) => laid[i] ?? []);
  for (const item of dice.mix(laid.length ? rest : [...first, ...rest]))
    dice.pick(stacks.filter(({ length }) => length < cupSlots)).push(item);
  return [...stacks, []];
}

/** Pours still needed at the least: what lies on the wanted colour has to go, and so has that colour. */
const poursLeft = (wants: number) => (stacks: Stacks) => {
  if (isLost(wants, stacks)) return 99;
  let pours = 0;
  for (const stack of stacks.slice(0, -1)) {
    const deepest = stack.indexOf(wants);
    if (deepest < 0) continue;
    for (let i = deepest; i < stack.length; i++) if (i === deepest || stack[i] !== stack[i - 1]) pours++;
  }
  return pours;
};

/** Whether it is enough to pour the wanted colour into the target wherever it shows. */
function isObvious(wants: number, start: Stacks): boolean {
  const target = start.length - 1;
  const rules = targetRules(wants, target);
  let stacks = start;
  for (;;) {
    const from = stacks.findIndex((stack, i) => i !== target && stack.at(-1) === wants);
    if (from < 0) return rules.isWon(stacks);
    const count = movable(rules, stacks, [from, target]);
    if (!count) return rules.isWon(stacks);
    stacks = afterMove(stacks, [from, target], count);
  }
}

/** What stands between the wanted colour and the target. */
function ideaOf(wants: number, stacks: Stacks): string {
  if (isObvious(wants, stacks)) return 'leave the other colours alone';
  const cups = stacks.slice(0, -1);
  const holding = cups.filter((cup) => cup.includes(wants));
  const covers = holding.map((cup) => cup.slice(cup.indexOf(wants)).filter((id) => id !== wants));
  const deepest = Math.max(...covers.map((cover) => new Set(cover).size));
  const depth = ['one colour', 'two colours', 'three colours'][deepest - 1];
  const places = holding.length > 2 ? `in ${holding.length === 3 ? 'three' : 'four'} cups` : 'in few cups';
  const room = holding.some((cup) => cup.at(-1) === wants) ? '' : ', with none of it on top';
  return `dig through ${depth}, ${places}${room}`;
}

/** Somebody who fills the target wherever he can, pours anything else at random, but never a wrong colour into it. */
const plainPlay = (wants: number, rules: StackRules, target: number): PlainPlay<Stacks> => ({
  next: (stacks) => [...moves(rules, stacks)].map(([, after]) => after).filter((after) => !isLost(wants, after)),
  likes: (after, before) => after[target].length > before[target].length,
  isWon: rules.isWon,
  key: (stacks) => stacks.join('|'),
});

/** Every set of five begins with a breather. */
const waves = [1.25, 1, 0.95, 0.9, 0.85];

/** `shapes` has the boards so far: none comes again in other colours. */
function makeLevel(index: number, shapes: Set<string>): BrainPourWaterLevel {
  const { wants } = scenes[index];
  if (!index) return { ...first, cups: first.cups.map(toSlots) };
  const place = index / (scenes.length - 1);
  const layout = laidOut[index + 1];
  const length = index < 3 ? 1 + index : 3.5 + 10 * place ** 0.6 - 2 * (waves[index % 5] - 1);
  /** The share of plain players who may win. */
  const luck = index < 3 ? 1 : Math.min(1, waves[index % 5] * (0.13 + 0.87 * (1 - place) ** 2.4));
  const players = 50;
  const random = seeded(seedOf('brainPourWater', index));
  const best = refine(
    (dice) => deal(wants, index < 3 ? 0 : place, dice, layout),
    (stacks, least) => {
      if (shapes.has(shapeOf(stacks)) || (index > 1 && isObvious(wants, stacks))) return undefined;
      const target = stacks.length - 1;
      const rules = targetRules(wants, target);
      const game = plainPlay(wants, rules, target);
      const wins = plainWins(game, stacks, random, players, players * (luck + least));
      const off = Math.abs(wins / players - luck);
      if (!wins || off > least) return undefined;
      const estimate = poursLeft(wants);
      const answers = (from: Stacks) => solve(rules, from, { estimate, haste: 4, most: 3000 });
      const firsts = [...game.next(stacks)];
      // Neither of the first two pours can spoil it, but for a wrong one into the target.
      if (![...firsts, ...firsts.flatMap((after) => [...game.next(after)])].every(answers)) return undefined;
      const pours = solve(rules, stacks, { haste: 1, estimate })!;
      return off + 0.05 * Math.abs(pours.length - length);
    },
    random,
    { enough: 0.07, patience: [5000, 150], starts: 8 },
  );
  if (!best) throw new Error(`Nothing for level ${index + 1}.`);
  const stacks = best.board;
  shapes.add(shapeOf(stacks));
  const pours = solve(targetRules(wants, stacks.length - 1), stacks, { haste: 1, estimate: poursLeft(wants) })!;
  return {
    idea: layout?.idea ?? ideaOf(wants, stacks),
    cups: stacks.slice(0, -1).map(toSlots),
    solution: pours.map(writeMove),
  };
}

export function make(): Record<number, BrainPourWaterLevel> {
  const shapes = new Set<string>();
  return Object.fromEntries(BrainPourWaterLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i, shapes)]));
}
