/*
 * Turns a table of drawn shapes into the levels of this game. Each entry draws its heap row by
 * row, with # for a filled spot, and adds layers, support, the number of kinds and an idea. The
 * first entry, for example, is a 4 by 4 shape without corners, in 2 layers, with 4 kinds.
 */
import { heap } from '../common/mahjong/heaps';
import type { EliminationLevel } from './things';

/** A small stage and a large one in turn. */
const stages: [shape: string, layers: number, support: number, kinds: number, idea: string][] = [
  ['.##. #### #### .##.', 2, 4, 4, 'three alike vanish'],
  ['.##.##. ####### ####### ####### .#####. ..###.. ...#...', 3, 4, 9, 'free the layer below'],
  ['..#.. .###. ##### .###. ..#..', 3, 3, 7, 'free the layer below'],
  ['##...## ###.### ####### ..###.. ####### ###.### ##...##', 4, 3, 10, 'four wings'],
  ['##### ##.## #...# ##.## #####', 3, 3, 8, 'a ring'],
  ['...#... ..###.. .#####. ####### .#####. .##.##. .##.##.', 6, 3, 11, 'a peak hides the most'],
  ['##.## ##.## ##.## ##### #####', 3, 3, 10, 'two arms'],
  ['.#####. ####### ###.### ##...## ###.### ####### .#####.', 4, 3, 12, 'a ring'],
  ['##### .###. ..#.. .###. #####', 5, 3, 10, 'a peak hides the most'],
  ['#..#..# ##.#.## ####### ####### ####### .#####. .#####.', 5, 3, 13, 'deep, with few open tiles'],
  ['#...# ##### ##### ##### .###.', 5, 4, 11, 'deep, with few open tiles'],
  ['..###.. .#####. ####### ####### ####### .#####. ..###..', 6, 3, 13, 'deep, with few open tiles'],
];

/**
 * Stages are numbered from 1 by their position, so moving an entry changes its number. The
 * catalogue names stages 1 to 12, which needs twelve entries here.
 */
export const make = (): Record<number, EliminationLevel> =>
  Object.fromEntries(
    stages.map(([shape, layers, support, majhongTypeNum, idea], i) => [
      i + 1,
      { places: heap(shape, layers, support, 3), majhongTypeNum, idea, solution: [{ bot: 20 }] },
    ]),
  );
