/*
 * Plays boards of one or two round pizzas with given strokes and checks whether they are won, lost
 * or still open.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { type IncisionLevel, incisionLevel } from './level';

const pizza = (x: number) => ({ food: 'pizza', radius: 100, at: [x, 0] }) as const;
const one: IncisionLevel = { foods: [pizza(0)], cuts: 2, pieces: 4 };
/**
 * The pizzas reach from -250 to -50 and from 50 to 250. One level line halves both and makes 4
 * pieces, while a line down at 150 makes only 2 and 1.
 */
const two: IncisionLevel = { foods: [pizza(-150), pizza(150)], cuts: 1, pieces: 4 };
/**
 * With `to` at 0 the line ends in the middle of a single pizza.
 */
const across = (y: number, to = 300): Spot[] => [
  [-300, y],
  [to, y],
];
const down = (x: number): Spot[] => [
  [x, 200],
  [x, -200],
];

// Two lines side by side make 3 pieces, two crossing ones 4. The sliding tap has both ends just
// outside the radius of 100, so it does cross the rim, but it is only 32 long.
test.each<[string, IncisionLevel, Spot[][], boolean | undefined]>([
  ['crossing cuts win', one, [across(0), down(0)], true],
  ['the last cut loses without enough pieces', one, [across(40), across(-40)], false],
  [
    'a miss, a tap and a line that ends inside cost no cut',
    one,
    [across(200), [[0, 0]], across(0, 0), across(0), down(0)],
    true,
  ],
  ['nor does a tap that slides over the edge', one, [[[-17, 99.5], [15, 99.5]], across(0), down(0)], true], // biome-ignore format: one way
  ['the pieces of all foods are added before the last cut is judged', two, [across(0)], true],
  ['a food that was missed counts as one piece', two, [down(150)], false],
  ['cuts that are left decide nothing', one, [across(0)], undefined],
])('%s', (_, data, strokes, win) => {
  const level = () => incisionLevel(data, 1);
  const solution = strokes.map((drag) => ({ drag }));
  expect(tryLevel({ kind: GameTypeDef.BrainIncision, folder: 'brainIncision', level, solution, seconds: 1 }).win).toBe(
    win,
  );
});
