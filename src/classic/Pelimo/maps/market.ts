/*
 * Lays out a map from a few shared pieces of furniture, each defined once and placed several times
 * at different sizes. A piece is a function of width and height, so the same shelf fits a block of
 * two or three columns and fills itself with as many goods as fit. The outer wall is left open on
 * the left at rows 8 to 11, where the finder of id 4 starts.
 */
import car from '~icons/fluent-emoji-flat/automobile?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import cake from '~icons/fluent-emoji-flat/birthday-cake?raw';
import bread from '~icons/fluent-emoji-flat/bread?raw';
import candy from '~icons/fluent-emoji-flat/candy?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import milk from '~icons/fluent-emoji-flat/glass-of-milk?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import iceCream from '~icons/fluent-emoji-flat/ice-cream?raw';
import parcel from '~icons/fluent-emoji-flat/package?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import bags from '~icons/fluent-emoji-flat/shopping-bags?raw';
import cart from '~icons/fluent-emoji-flat/shopping-cart?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import taxi from '~icons/fluent-emoji-flat/taxi?raw';
import teddyBear from '~icons/fluent-emoji-flat/teddy-bear?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import gift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import yoYo from '~icons/fluent-emoji-flat/yo-yo?raw';
import { tone } from '../../../art/drawing/palette';
import { rect } from '../../../art/drawing/shapes';
import { cover, doormat, floor, partition, scenery, shelves, standing, steel, top, wooden, yard } from './furniture';
import type { MapLook } from './mapPrefab';

const wall = partition('#F7A072');
/**
 * At 3 × 2 cells, 120 × 80 units, each board is (80 - 14) / 2 = 33 high, so goods are 29 wide and
 * three fit. The second board starts two goods further on: apple, banana, grapes above; grapes,
 * watermelon, apple below.
 */
const fruit = shelves('fruit', tone.leaf, [redApple, banana, grapes, watermelon]);
/**
 * On a block two columns wide only two goods fit on a board, yet all three kinds show: carrot and
 * tomato above, corn and carrot below.
 */
const greens = shelves('vegetables', tone.lime, [carrot, tomato, corn]);
const bakery = shelves('bakery', wooden, [bread, doughnut, cake]);
const sweets = shelves('sweets', tone.pink, [candy, iceCream, doughnut]);
const toys = shelves('toys', tone.grape, [teddyBear, yoYo, gift]);
/**
 * With two kinds the shift of two between boards comes round to the start, so both boards show the
 * same row.
 */
const dairy = shelves('dairy', tone.sky, [milk, cheese]);
const sea = top('fish', steel, [fish, shrimp], 44);
/**
 * A single board, because these blocks are one row deep: goods come out 22 wide, where two boards
 * would shrink them to 9. Three columns hold four goods, the apple twice; two columns hold just
 * apple and candy.
 */
const low = shelves('offers', tone.sun, [redApple, candy, bread], 1);
const till = top('till', tone.berry);
/**
 * One for each entry of all_pos of id 4, in that order: the first cart stands at [6, 23], the last
 * basket at [18, 12].
 */
const hides = [cart, bags, parcel, basket, cart, parcel, bags, cart, basket];

/** A supermarket with its shelves and tills. */
export const market: MapLook = {
  walls: [
    [wall, 1, 26, 22, 2],
    [wall, 1, 12, 2, 14],
    [wall, 21, 7, 2, 19],
    [wall, 1, 6, 22, 1],
    [wall, 1, 7, 2, 1],
    [fruit, 8, 23, 3, 2],
    [dairy, 14, 24, 3, 2],
    [sea, 18, 23, 3, 2],
    [greens, 3, 24, 2, 2],
    [low, 3, 20, 3, 1],
    [low, 10, 20, 3, 1],
    [bakery, 17, 19, 3, 2],
    [sweets, 3, 17, 2, 2],
    [toys, 9, 16, 2, 2],
    [greens, 12, 17, 2, 2],
    [toys, 17, 16, 3, 2],
    [fruit, 3, 14, 2, 2],
    [low, 9, 13, 2, 1],
    [sweets, 11, 12, 2, 2],
    [low, 13, 14, 2, 1],
    [low, 18, 14, 2, 1],
    [bakery, 8, 10, 3, 2],
    [low, 5, 11, 2, 1],
    [fruit, 13, 9, 3, 2],
    [dairy, 18, 9, 3, 2],
    [till, 5, 7, 2, 1],
    [till, 9, 7, 2, 1],
    [till, 13, 7, 2, 1],
    [till, 17, 7, 2, 1],
    [standing('plant', plant), 20, 21, 1, 1],
  ],
  covers: hides.map((raw, i) => cover(`market ${i}`, raw)),
  // The plain rectangle has the colour of the pale tiles and starts 40 further left, so the floor
  // runs on into the doorway without a seam. Tiles are 80 wide and 760 is 9.5 of them, so the last
  // column is cut in half, out of sight under the right wall. The cars keep clear of the building,
  // which spans y 254 to 1134: the upper ones have their wheels at 230, and the lower ones begin
  // at 1150 or below.
  ground: (view) =>
    [
      yard(view),
      scenery([
        [car, 160, 230, 130],
        [taxi, 400, 230, 130],
        [car, 650, 230, 130],
        [taxi, 700, 1300, 140],
        [car, 200, 1290, 140],
      ]),
      rect(40, 294, 800, 840, 0, '#FFF6E4'),
      floor.tiles(80, 334, 760, 760, '#FFF6E4', '#FCE9C8'),
      doormat(70, 910, tone.leaf),
    ].join(''),
};
