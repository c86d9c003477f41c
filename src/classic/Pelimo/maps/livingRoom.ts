import basket from '~icons/fluent-emoji-flat/basket?raw';
import bathtub from '~icons/fluent-emoji-flat/bathtub?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import cooking from '~icons/fluent-emoji-flat/cooking?raw';
import framedPicture from '~icons/fluent-emoji-flat/framed-picture?raw';
import greenBook from '~icons/fluent-emoji-flat/green-book?raw';
import clock from '~icons/fluent-emoji-flat/mantelpiece-clock?raw';
import keyboard from '~icons/fluent-emoji-flat/musical-keyboard?raw';
import orangeBook from '~icons/fluent-emoji-flat/orange-book?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import pie from '~icons/fluent-emoji-flat/pie?raw';
import pot from '~icons/fluent-emoji-flat/pot-of-food?raw';
import pottedPlant from '~icons/fluent-emoji-flat/potted-plant?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import wastebasket from '~icons/fluent-emoji-flat/wastebasket?raw';
import curtain from '~icons/fluent-emoji-flat/window?raw';
import { tint, tone } from '../../../art/palette';
import { rect } from '../../../art/shapes';
import { placed } from '../../../art/svg';
import { bed, cover, floor, partition, shelves, sofa, standing, steel, top, wooden } from './furniture';
import type { MapLook } from './mapPrefab';

const wall = partition('#FFD27A');

/** A flat: living room in the middle, study and bedroom above, kitchen below. The finder comes through the door. */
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
    [shelves('books', wooden, [books, greenBook, orangeBook], 2), 3, 25, 3, 2],
    [standing('plant', pottedPlant), 6, 23, 2, 2],
    [top('piano', tone.cocoa, [keyboard], 64), 9, 27, 2, 2],
    [bed(tone.grape), 18, 25, 3, 4],
    [top('clock', wooden, [clock], 50), 12, 27, 2, 2],
    [top('dinner', wooden, [pot], 60), 6, 10, 2, 2],
    [top('stove', steel, [cooking, pot], 48), 3, 6, 4, 1],
    [top('television', wooden, [television], 64), 3, 21, 2, 1],
    [standing('tub', bathtub), 14, 8, 2, 2],
    [shelves('towels', tone.teal, [toolbox, cactus], 1), 18, 12, 3, 2],
    [standing('cactus', cactus), 15, 6, 1, 1],
    [top('bench', wooden), 10, 12, 2, 1],
  ],
  covers: [basket, pottedPlant, teddyBear, parcel, parcel, wastebasket, basket, toolbox, pottedPlant].map((raw, i) =>
    cover(`home ${i}`, raw),
  ),
  ground: ({ left, right, top, bottom }) =>
    [
      rect(left, top, right - left, bottom - top, 0, tint.leaf),
      floor.boards(40, 174, 800, 1000),
      floor.tiles(80, 774, 480, 360, '#E8F4FA', '#D3E7F2'),
      floor.rug(300, 480, 280, 260, tone.teal),
      placed(framedPicture, 300, 120, 80),
      placed(curtain, 560, 120, 80),
    ].join(''),
};
