/*
 * Makes the level data of the four stages from shapes drawn in text. layerOf turns a shape into
 * places with a slight random shift and angle, and make deals the kinds out to segments and checks
 * the totals. The dice are seeded by stage, so a new run gives the same levels as long as the
 * shapes and the order of the draws stay the same.
 */
import { seeded } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { kindsInTurn } from '../../../kits/slots/deal';
import type { FlowerLevel } from './model';

/**
 * Wider than a flower's 116: even when two neighbours shift 3 towards each other, 118 remain
 * between them.
 */
const pitch = 124;

/** Layers from the lowest up, each centred: one with a row or column fewer lies on the gaps of the one below. */
const stages: [layers: string[], segments: number[], kinds: number[], boxes: number, idea: string][] = [
  [['.##. #### #### .##.', '.#. ### .#.', '#'], [3, 3], [0, 1, 2], 5, 'three of a kind fill a pot'],
  [
    ['##.## ##### ##### ##### .###. ..#..', '#..# #### #### #### .##.', '#.# ### ### .#.', '## ## ##'],
    [6, 6, 6],
    [0, 1, 2, 3, 4, 5],
    5,
    'a heart: park flowers to reach those below',
  ],
  [
    ['.###. ##### ##.## ##### .###.', '#### #..# #..# ####', '..#.. ..... #...# ..... ..#..'],
    [6, 6],
    [2, 4, 5, 6, 7, 0],
    4,
    'a wreath, with a box fewer',
  ],
  [
    [
      '##.## ##### .###. ##### ##### ##.##',
      '#..# #### .##. #### #..#',
      '#...# ##.## ..#.. ##.## ##.## .....',
      '#..# .##. .##. .##. #..#',
      '#.# ... ### #.#',
    ],
    [6, 6, 6, 6],
    [0, 1, 2, 3, 4, 5, 6, 7],
    5,
    'a butterfly: deep, with all kinds',
  ],
];

function layerOf(shape: string, dice: Dice): FlowerLevel['layers'][number] {
  const rows = shape.split(' ');
  return rows.flatMap((row, r) =>
    [...row].flatMap((sign, c): FlowerLevel['layers'][number] => {
      // In a row of four the first flower stands at -1.5 * 124 = -186, in a row of three at -124,
      // half a pitch further in. Both shifts are drawn for gaps as well, so changing the length of
      // a row alters the later draws too.
      const x = (c - (row.length - 1) / 2) * pitch + dice.between(-3, 3, 1);
      const y = ((rows.length - 1) / 2 - r) * pitch + dice.between(-3, 3, 1);
      return sign === '#' ? [[x, y, dice.between(-40, 40)]] : [];
    }),
  );
}

export const make = (): Record<number, FlowerLevel> =>
  Object.fromEntries(
    stages.map(([shapes, segments, kinds, boxes, idea], stage) => {
      const dice = new Dice(seeded(164 + stage));
      const layers = shapes.map((shape) => layerOf(shape, dice));
      // The kinds go round, so that each segment brings some that the last one lacked.
      const groupTypes = kindsInTurn(kinds, layers.flat().length / 3);
      // splice takes the groups off the front, so each segment goes on where the last one stopped.
      const levelInfos = segments.map((groups) => ({
        segmentInfos: groupTypes.splice(0, groups).map((type) => ({ type, count: 1 })),
      }));
      const groups = segments.reduce((sum, count) => sum + count);
      // The first stage has 12 + 5 + 1 = 18 flowers for 3 + 3 groups of three. Any other total
      // would leave pots unfilled or flowers without a pot.
      if (layers.flat().length !== 3 * groups)
        throw new Error(`配置数量与摆放数量不相等: ${stage + 1} ${layers.flat().length}`);
      return [stage + 1, { layers, levelInfos, boxes, idea, solution: [{ bot: 20 }] }];
    }),
  );
