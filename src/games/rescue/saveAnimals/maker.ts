import { seeded, seedOf } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { Dice } from '../../../kits/makers/Dice';
import { bestHerd, type Herd, leaveBlindly, listed } from '../common/runners/drawHerd';
import type { Runner } from '../common/runners/herd';
import { kindCount } from '../common/runners/runnerNode';
import type { AnimalField } from './level';

/** Whether a cell belongs to the herd; u goes across and v down, both from −1 to 1. */
type Shape = (u: number, v: number) => boolean;

const shapes = {
  'a block': () => true,
  'a diamond': (u, v) => Math.abs(u) + Math.abs(v) < 1.25,
  'a ring: ways cross the gap': (u, v) => Math.max(Math.abs(u), Math.abs(v)) > 0.34,
  'two herds: blockers stand far off': (_, v) => Math.abs(v) > 0.2,
  'a cross': (u, v) => Math.abs(u) < 0.55 || Math.abs(v) < 0.45,
  'a heart': (u, v) => (v < -0.7 ? Math.abs(Math.abs(u) - 0.5) < 0.3 : Math.abs(u) + Math.max(0, v) < 1.25),
  'an hourglass': (u, v) => Math.abs(u) < 0.4 + Math.abs(v),
  'three herds': (_, v) => Math.abs(Math.abs(v) - 0.36) > 0.1,
} satisfies Record<string, Shape>;

/** How the animals lie: how many of them upright, at u, v and in a cell. */
const weaves = {
  '': () => 0.5,
  ', in files': () => 0.9,
  ', woven': (_u, _v, { x, y }) => (Math.floor(x / 2) + Math.floor(y / 2)) % 2,
  ', in circles': (u, v) => Number(Math.abs(u) > Math.abs(v)),
  ', in two halves': (u) => Number(u < 0),
} satisfies Record<string, (u: number, v: number, cell: Cell) => number>;

/** Of each level. At first a new figure and a new way to lie take turns. */
const plans: readonly (readonly [shape: keyof typeof shapes, weave: keyof typeof weaves])[] = [
  ['a block', ''],
  ['a diamond', ''],
  ['a block', ', in files'],
  ['a ring: ways cross the gap', ''],
  ['a diamond', ', woven'],
  ['two herds: blockers stand far off', ''],
  ['a block', ', in circles'],
  ['a heart', ''],
  ['an hourglass', ', in two halves'],
  ['three herds', ''],
  ['a cross', ', woven'],
  ['a ring: ways cross the gap', ', in files'],
  ['two herds: blockers stand far off', ', in circles'],
  ['a diamond', ', in two halves'],
  ['a heart', ', woven'],
  ['a cross', ', in circles'],
  ['three herds', ', in files'],
  ['an hourglass', ', woven'],
  ['a ring: ways cross the gap', ', in two halves'],
  ['a heart', ', in circles'],
];
const stageCount = 2 * plans.length;

/** A level's first field warms up, its second is the test. */
function sizeOf(level: number, isSecond: boolean): [lines: number, columns: number] {
  if (isSecond) return level < 2 ? [7, 5] : level < 5 ? [10, 7] : level < 11 ? [11, 7] : level < 17 ? [12, 8] : [13, 8];
  return level < 2 ? [5, 4] : level < 5 ? [8, 6] : level < 13 ? [9, 6] : [10, 7];
}

function fieldOf(number: number): AnimalField & { idea: string; solution: string[] } {
  const dice = new Dice(seeded(seedOf(106, 'field', number)));
  const [level, isSecond] = [Math.ceil(number / 2), number % 2 === 0];
  const late = (number - 1) / (stageCount - 1);
  const [lines, columns] = sizeOf(level, isSecond);
  // A shape comes small first and large in the same level; the last levels end on full fields.
  const [figure, weave] = plans[level - 1];
  const shape = isSecond && level > 18 ? 'a block' : figure;
  const at = ({ x, y }: Cell) => [(2 * y + 1) / columns - 1, (2 * x + 1) / lines - 1] as const;
  const map = Array.from({ length: lines }, (_, x) =>
    Array.from({ length: columns }, (_, y) => (shapes[shape](...at({ x, y })) ? '#' : '.')).join(''),
  );
  const upright = (cell: Cell) => weaves[weave](...at(cell), cell);
  const plan = { map, upright, chained: 0.6 + 0.4 * late };
  // Nothing tells a player that a field is jammed, so a wrong tap may cost time and no more.
  const finger = new Dice(seeded(number));
  const staysOpen = (herd: Herd) => Array.from({ length: 100 }).every(() => leaveBlindly(plan, herd.runners, finger));
  const { runners } = bestHerd(plan, dice, 12 + 4 * number, staysOpen);
  // The last kind is the wolf, whom nobody saves.
  const cast = dice.mix([...Array(number === 1 ? 3 : kindCount - 1).keys()]).slice(0, isSecond ? 5 : 3);
  const { animals, solution } = listed(runners.map(([x, y, heading]): Runner => [x, y, heading, dice.pick(cast)]));
  const seconds = 10 * Math.round((30 + animals.length * (3 - 1.1 * late)) / 10);
  const guide = number === 1 ? Number(solution[0]) : undefined;
  return { idea: shape + weave, lines, columns, animals, seconds, guide, solution };
}

export const make = () => Object.fromEntries(Array.from({ length: stageCount }, (_, i) => [i + 1, fieldOf(i + 1)]));
