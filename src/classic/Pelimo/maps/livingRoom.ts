/*
 * Describes one map as data: blocks on a grid of 40-unit cells, pictures that cover whoever hides,
 * and a function that paints the ground. Rows in walls count upward from the bottom, while ground
 * measures y downward from the top of a map 1334 high, so the lower edge of row r is at y = 1334 -
 * 40 × (r - 1). Nothing links the two, so moving a wall means moving the floor, rug or mat that
 * belongs to it by hand.
 */
import basket from '~icons/fluent-emoji-flat/basket?raw';
import bathtub from '~icons/fluent-emoji-flat/bathtub?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import cooking from '~icons/fluent-emoji-flat/cooking?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import evergreen from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import greenBook from '~icons/fluent-emoji-flat/green-book?raw';
import lotion from '~icons/fluent-emoji-flat/lotion-bottle?raw';
import clock from '~icons/fluent-emoji-flat/mantelpiece-clock?raw';
import keyboard from '~icons/fluent-emoji-flat/musical-keyboard?raw';
import orangeBook from '~icons/fluent-emoji-flat/orange-book?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import pie from '~icons/fluent-emoji-flat/pie?raw';
import pot from '~icons/fluent-emoji-flat/pot-of-food?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import wastebasket from '~icons/fluent-emoji-flat/wastebasket?raw';
import yarn from '~icons/fluent-emoji-flat/yarn?raw';
import { tone } from '../../../art/drawing/palette';
import {
  bed,
  cover,
  doormat,
  floor,
  lawn,
  partition,
  scenery,
  shelves,
  sofa,
  standing,
  steel,
  top,
  wooden,
} from './furniture';
import type { MapLook } from './mapPrefab';

/**
 * One painter serves walls of all sizes, since the size comes with the call. A wall one row deep
 * is 40 high and shows a front of min(24, 0.55 × 40) = 22; at two rows the front is capped at 24.
 */
const wall = partition('#FFD27A');
/**
 * One for each entry of all_pos of id 1, in that order: the first basket belongs to [4, 23], the
 * toolbox to [11, 8]. An icon may repeat, because the index goes into the name of each cover.
 */
const hides = [basket, pottedPlant, teddyBear, parcel, parcel, wastebasket, basket, toolbox, pottedPlant];

/** A flat: living room in the middle, study and bedroom above, kitchen and bath below. */
export const livingRoom: MapLook = {
  walls: [
    [wall, 1, 29, 22, 2],
    [wall, 1, 6, 2, 23],
    [wall, 21, 11, 2, 18],
    [wall, 1, 5, 22, 1],
    [wall, 3, 14, 4, 1],
    [wall, 15, 14, 6, 1],
    [wall, 11, 25, 1, 4],
    [wall, 16, 23, 5, 1],
    [top('tea', wooden, [teapot, pie]), 10, 18, 3, 2],
    [sofa(tone.sky), 9, 22, 4, 2],
    [sofa(tone.berry), 17, 19, 2, 2],
    [shelves('books', wooden, [books, greenBook, orangeBook]), 3, 25, 3, 2],
    [standing('plant', pottedPlant), 6, 23, 2, 2],
    [top('piano', tone.cocoa, [keyboard], 64), 9, 27, 2, 2],
    [bed(tone.grape), 18, 25, 3, 4],
    [top('clock', wooden, [clock], 50), 12, 27, 2, 2],
    [top('dinner', wooden, [pot], 60), 6, 10, 2, 2],
    [top('stove', steel, [cooking, pot, cooking], 40), 3, 6, 5, 1],
    [top('television', wooden, [television], 62), 3, 20, 2, 2],
    [standing('tub', bathtub, 1.1), 14, 8, 2, 2],
    [shelves('towels', tone.teal, [lotion, yarn, cactus], 1), 18, 12, 3, 2],
    [standing('cactus', cactus), 15, 6, 1, 1],
    [top('bench', wooden), 10, 12, 2, 1],
  ],
  covers: hides.map((raw, i) => cover(`home ${i}`, raw)),
  // Later strings paint over earlier ones, so the boards come before the tiles that replace them
  // in the lower rooms, and rugs and mat come last. The boards run from x 40 to 840, ending
  // halfway under the side walls, which hide the edge. The tiles start at y 774, the upper edge of
  // the inner walls in row 14: 1334 - 40 × 14. The mat, at y 954 to 1074, fits the opening at rows
  // 6 to 10, y 934 to 1134.
  ground: (view) =>
    [
      lawn(view),
      scenery([
        [tree, 130, 118, 150],
        [evergreen, 260, 122, 110],
        [tree, 640, 118, 130],
        [evergreen, 760, 122, 130],
        [sunflower, 420, 118, 70],
        [sunflower, 480, 120, 60],
        [tree, 720, 1390, 150],
        [evergreen, 610, 1380, 110],
        [sunflower, 210, 1290, 70],
        [sunflower, 160, 1300, 60],
      ]),
      floor.boards(40, 174, 800, 1000),
      floor.tiles(80, 774, 480, 360, '#E8F4FA', '#D3E7F2'),
      floor.tiles(560, 774, 280, 360, '#E4F7EF', '#CDEEDF'),
      floor.rug(300, 480, 280, 260, tone.teal),
      floor.rug(480, 250, 210, 150, tone.pink),
      doormat(764, 954, tone.berry),
    ].join(''),
};
