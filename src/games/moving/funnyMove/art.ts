/*
 * Draws the garden and what stands in it as vector pictures. The terrace is sized by lines and
 * columns and has its origin at the top left of the floor, while walls, carts and cloths are drawn
 * around the middle of a single cell. A garden picks the shades of floor and wall and the plant; a
 * diner picks the food and the colour that its cloth and its wish share.
 */
import banana from '~icons/fluent-emoji-flat/banana?raw';
import bone from '~icons/fluent-emoji-flat/bone?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import cheese from '~icons/fluent-emoji-flat/cheese-wedge?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import honey from '~icons/fluent-emoji-flat/honey-pot?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import redHeart from '~icons/fluent-emoji-flat/red-heart?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { at, clipped, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { monkey } from '../../../art/figures/cast/monkey';
import { mouse } from '../../../art/figures/cast/mouse';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { asBoard } from '../../../art/scenery/behind';
import type { Picture } from '../../../engine';
import { cellSize } from './board';

/** Each wears the colour of the cloth on which its food lies. */
export const diners = [
  { figure: rabbit, food: carrot, colour: 'berry' },
  { figure: cat, food: fish, colour: 'sky' },
  { figure: monkey, food: banana, colour: 'grape' },
  { figure: dog, food: bone, colour: 'leaf' },
  { figure: mouse, food: cheese, colour: 'orange' },
  { figure: bear, food: honey, colour: 'navy' },
] as const;
/**
 * Taken from the list itself, so food and colour stay limited to the entries above.
 */
type Diner = (typeof diners)[number];

/** Two shades of floor, the walls' tones, and what grows behind the garden. */
export const gardens = {
  meadow: { floor: ['#FFF7E6', '#F8EACB'], wall: ['#98E08C', '#4FB75A', '#2F8A48'], plant: tree },
  beach: { floor: ['#FFFBF0', '#E3F4F4'], wall: ['#76EBDB', '#12BFB0', '#078377'], plant: palm },
  autumn: { floor: ['#FFF7E6', '#FBE6CB'], wall: ['#F9A58A', '#D9624A', '#9E3B33'], plant: fir },
  snow: { floor: ['#FFFFFF', '#EAF3FD'], wall: ['#E6F8FF', '#7DBDEE', '#4783C4'], plant: fir },
  dusk: { floor: ['#F6F0FF', '#E6DCFA'], wall: ['#B3A8DC', '#7468A8', '#4A4080'], plant: tree },
} as const;
export type Garden = keyof typeof gardens;

const half = cellSize / 2;
/**
 * From -47.25 to 47.25 both ways, so that (0, 0) is the middle of the cell.
 */
const cellBox = [-half, -half, cellSize, cellSize] as const;

/** A chequered terrace with a row of trees behind it. */
export function terrace(lines: number, columns: number, garden: Garden): Picture {
  const { floor, wall, plant } = gardens[garden];
  const [w, h] = [columns * cellSize, lines * cellSize];
  // The lowest 68 units of the picture are empty.
  const solid = { x: 0, y: 0, width: w + 40, height: h + 132 };
  const picture = drawing(`funnyMove/terrace ${garden} ${lines}×${columns}`, [-20, -100, w + 40, h + 200], () => {
    // Used twice: as the floor in the first shade and as the outline that clips the tiles to its
    // rounded corners.
    const field = rect(0, 0, w, h, 12, floor[0]);
    const tiles = Array.from({ length: lines * columns }, (_, i) => {
      const [l, c] = [Math.floor(i / columns), i % columns];
      return (l + c) % 2 ? rect(c * cellSize, l * cellSize, cellSize, cellSize, 0, floor[1]) : '';
    });
    // The remainder is 0 for the first and the last, so the outer two trees are large and the
    // inner two small.
    const trees = [30, 88, w - 88, w - 30].map((x, i) =>
      i % 3 ? placed(plant, x, -42, 66) : placed(plant, x, -52, 92),
    );
    // Painted from back to front: the trees have to come first, so that the terrace covers their
    // feet. The second wall tone is 9 units shorter than the third, which stays visible as a lower
    // edge.
    return [
      ...trees,
      rect(-14, 0, w + 28, h + 32, 24, ink, faded(0.16)),
      rect(-14, -14, w + 28, h + 37, 24, wall[2]),
      rect(-14, -14, w + 28, h + 28, 24, wall[1]),
      line(`M6-8H${w - 6}`, wall[0], 4),
      field,
      clipped('field', field, tiles.join('') + rect(0, 0, w, 7, 0, ink, faded(0.12))),
    ].join('');
  });
  return asBoard(picture, [solid]);
}

/** A hedge on the meadow, masonry elsewhere. */
export function wallPicture(garden: Garden): Picture {
  const [hi, base, lip] = gardens[garden].wall;
  return drawing(`funnyMove/wall ${garden}`, cellBox, () => {
    // Nine short strokes in three columns. Each column starts 3 units lower than the one before,
    // the middle stroke of each is shifted by 5, and the two shades alternate.
    const leaves = [-22, 2, 24].flatMap((x, i) =>
      [-26, -4, 16].map((y, j) => line(`M${x - 7 + 5 * (j % 2)} ${y + 3 * i}q6-8 12 0`, (i + j) % 2 ? hi : lip, 4)),
    );
    // Two level joints make three courses. The upright ones are at 0 in the top and bottom course
    // and at ±22 in the middle one, so they don't line up.
    const joints = line('M-43-19H43M-43 8H43M0-44v25M-22-19V8M22-19V8M0 8v25', lip, 3, faded(0.55));
    // The darker block is 91 high and the one over it 80, which leaves a front edge of 11 units at
    // the bottom.
    return [
      rect(-45, -36, 90, 86, 14, ink, faded(0.14)),
      rect(-45, -46, 90, 91, 14, lip),
      rect(-45, -46, 90, 80, 14, base),
      garden === 'meadow' ? leaves.join('') : joints,
      line('M-33-40H33', hi, 6),
    ].join('');
  });
}

/** On wheels, so that it is seen to roll along. */
export const cart = (): Picture =>
  drawing('funnyMove/cart', cellBox, () =>
    [
      oval(0, 38, 38, 7, ink, faded(0.18)),
      rect(-35, -36, 70, 64, 9, material.woodLip),
      rect(-31, -32, 62, 55, 6, material.wood),
      rect(-23, -24, 46, 39, 3, material.woodGrain),
      line('M-22-23L22 14M22-23L-22 14', material.woodHi, 7),
      ...[-21, 21].map((x) => disc(x, 29, 12, ink) + disc(x, 29, 5, material.metal)),
    ].join(''),
  );

/** A picnic cloth with a plate on it. */
export const picnic = ({ food, colour }: Diner): Picture =>
  drawing(`funnyMove/picnic ${colour}`, cellBox, () => {
    // Stripes of 12 from -34, -6 and 22 have their middles at -28, 0 and 28. This symmetry lets
    // the same stripes, turned by 90 degrees, complete the check pattern.
    const checks = [-34, -6, 22].map((p) => rect(p, -43, 12, 86, 0, white, faded(0.3))).join('');
    // The rim is a disc of the same size, 3 units lower. The bone gets a plate of another colour
    // than the other foods, and wish makes the same choice, so the two should be changed together.
    return [
      rect(-43, -43, 86, 86, 14, tone[colour].base),
      checks,
      at(0, 0, checks, 1, 90),
      disc(0, 3, 33, tone[colour].lip),
      disc(0, 0, 33, food === bone ? tone.sun.hi : white),
      placed(food, 0, 0, 52),
    ].join('');
  });

/** What an animal is thinking of. */
export const wish = ({ food, colour }: Diner): Picture =>
  drawing(`funnyMove/wish ${colour}`, [-24, -24, 48, 48], () =>
    [
      disc(0, 0, 24, tone[colour].base),
      disc(0, 0, 20, food === bone ? tone.sun.hi : white),
      placed(food, 0, 0, 31),
    ].join(''),
  );

export const heart = (): Picture => emoji('funnyMove/heart', redHeart, 44);
