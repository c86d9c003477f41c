/*
 * Makes the level data of the six stages from shapes drawn as text. heap turns a shape into
 * places, and their number and the stage's pace give the time.
 */
import { heap } from '../common/mahjong/heaps';
import type { LinkLevel } from './things';

/** A small stage and a large one in turn; the pace is in seconds a pair. */
const stages: [shape: string, layers: number, support: number, kinds: number, pace: number, idea: string][] = [
  ['.##. #### #### #### .##.', 1, 4, 6, 10, 'at most two turns'],
  ['.##.##. ####### ####### ####### ####### .#####. ..###.. ...#...', 1, 4, 9, 8, 'work from the outside in'],
  ['..#.. .###. ##### ##### .###. ..#..', 2, 4, 7, 7, 'a layer on top'],
  ['##...## ###.### ####### .#####. ..###.. .#####. ####### ###.### ##...##', 2, 4, 22, 6.5, 'one turn between layers'],
  ['#...# ##.## ##### ##### ##### .###.', 3, 4, 10, 6, 'three layers'],
  [
    '..###.. .#####. ####### ####### ###.### ####### ####### .#####. ..###..',
    3,
    4,
    28,
    5.5,
    'many kinds: look for tens',
  ],
];

export const make = (): Record<number, LinkLevel> =>
  Object.fromEntries(
    stages.map(([shape, layers, support, typeNum, pace, idea], i) => {
      const places = heap(shape, layers, support, 2);
      // Two tiles make a pair, and the time is rounded up to full tens. The first shape has 16
      // tiles at a pace of 10: 160 / 20 = 8, so 80 seconds.
      const seconds = 10 * Math.ceil((pace * places.length) / 20);
      return [i + 1, { places, typeNum, seconds, idea, solution: [{ bot: 20 }] }];
    }),
  );
