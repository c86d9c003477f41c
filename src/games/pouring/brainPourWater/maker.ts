import { Draws } from '../../../core/services/Draws';
import { type Random, seeded, seedOf } from '../../../engine/random';
import { carelessWins, shapeOf } from '../../../kits/makers/stackSort';
import { cupSlots, toSlots } from '../../../kits/pouring/cups';
import { afterMove, movable, type Stacks, writeMove } from '../../../kits/stackSort/model';
import { solve } from '../../../kits/stackSort/solve';
import { BrainPourWaterLevelConfigJson } from './BrainPourWaterLevelConfig.json';
import { type BrainPourWaterLevel, isLost, targetRules } from './board';
import { liquidIds, scenes } from './stories';

const candidates = 40;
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

/** Cups, other colours and empty slots by a level's place in the list, from 0 to 1. */
function measures(place: number, random: Random) {
  const cups = Math.min(6, Math.floor(3 + 3.4 * place + 0.9 * random()));
  const others = Math.min(cups - (cups > 3 ? 1 : 0), 2 + Math.floor(3.6 * place + 0.8 * random()));
  return { cups, others, room: Math.round(cups * (1.9 - 0.75 * place)) };
}

/** Green and teal: next to each other they are easily confused, which would be no fun where one of them loses. */
const alike = [22, 5];

/** Mixes the wanted colour with others; the last cup is the empty target. */
function deal(wants: number, place: number, random: Random): Stacks {
  const draws = new Draws(random);
  const { cups, others, room } = measures(place, random);
  const banned = alike.includes(wants) ? alike : [wants];
  const colours = draws.newShuffle(liquidIds.filter((id) => !banned.includes(id))).slice(0, others);
  const items = Array<number>(cupSlots).fill(wants);
  const total = cups * cupSlots - room;
  for (let i = 0; items.length < total; i++) items.push(colours[i % colours.length]);
  draws.shuffle(items);
  const stacks: number[][] = Array.from({ length: cups }, () => []);
  for (const item of items) draws.getRandomFromArr(stacks.filter(({ length }) => length < cupSlots))!.push(item);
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

/** `shapes` has the boards so far: none comes again in other colours. */
function makeLevel(index: number, shapes: Set<string>): BrainPourWaterLevel {
  const { wants } = scenes[index];
  if (!index) return { ...first, cups: first.cups.map(toSlots) };
  // Steep at first: boards of a few pours are won without thought.
  const place = index < 3 ? 0 : (index / (scenes.length - 1)) ** 0.55;
  // Every set of five begins with a breather.
  const length = (index < 3 ? 2 : 3.5) + 11.5 * (0.92 * place + 0.08 * ((index % 5) / 4));
  /** Of 50 players who pour at random, but never a wrong colour into the target. */
  const wins = 50 - 44 * place;
  let best: { level: BrainPourWaterLevel; off: number; shape: string } | undefined;
  for (let found = 0, seed = 0; found < candidates; seed++) {
    const random = seeded(seedOf('brainPourWater', index, seed));
    const stacks = deal(wants, place, random);
    const shape = shapeOf(stacks);
    if (shapes.has(shape) || (index > 1 && isObvious(wants, stacks))) continue;
    const rules = targetRules(wants, stacks.length - 1);
    const pours = solve(rules, stacks, { haste: 1, estimate: poursLeft(wants) });
    if (!pours) continue;
    found++;
    const careless = carelessWins(rules, stacks, random, 50, (next) => !isLost(wants, next));
    const off = 5 * Math.abs(pours.length - length) + Math.abs(careless - wins);
    if (best && off >= best.off) continue;
    const cups = stacks.slice(0, -1).map(toSlots);
    best = { level: { idea: ideaOf(wants, stacks), cups, solution: pours.map(writeMove) }, off, shape };
  }
  shapes.add(best!.shape);
  return best!.level;
}

export function make(): Record<number, BrainPourWaterLevel> {
  const shapes = new Set<string>();
  return Object.fromEntries(BrainPourWaterLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i, shapes)]));
}
