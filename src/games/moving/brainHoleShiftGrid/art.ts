/*
 * Sets out how the levels look and draws what lies in their cells. A level names a row of one of
 * three tables by index; level.ts hands the colours and SVG text of that row to the drawing
 * functions below, together with the size of a cell. Most measures are shares of that size, so
 * small cells keep the proportions of large ones, while a few margins and rims stay fixed.
 */
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import catFace from '~icons/fluent-emoji-flat/cat-face?raw';
import cupcake from '~icons/fluent-emoji-flat/cupcake?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import koala from '~icons/fluent-emoji-flat/koala?raw';
import octopus from '~icons/fluent-emoji-flat/octopus?raw';
import owl from '~icons/fluent-emoji-flat/owl?raw';
import pandaFace from '~icons/fluent-emoji-flat/panda?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import robot from '~icons/fluent-emoji-flat/robot?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import tropicalFish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import { ink, type ToneName, tint, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  glint,
  light,
  line,
  lit,
  rays,
  rect,
} from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import {
  type CastFigure,
  cat,
  cow,
  dog,
  fox,
  frog,
  hamster,
  monkey,
  mouse,
  panda,
  pig,
  rabbit,
  sheep,
  tiger,
} from '../../../art/figures/cast';
import type { WorldName } from '../../../art/scenery/worlds';
import type { BoardLook } from '../../../art/things/boards';
import type { Stroke } from '../../../art/things/lines';
import type { Picture } from '../../../engine';
import type { Cell } from './board';

/** A board never has the colour of the world behind it. */
interface Ground {
  /**
   * The maker compares this with the world of the level before, so that two levels in a row don't
   * share one.
   */
  world: WorldName;
  board: BoardLook;
  /** The colour of the path. Red stays with the red cells. */
  path: ToneName;
}
/** A board of blocks; covered, it becomes a picture, or the animal walks over it. */
interface BlockLook extends Ground {
  /**
   * SVG text, not a path to a file: the `?raw` imports above deliver the source.
   */
  prize: string;
  prizeGround: string;
  /**
   * Walks only in `walk` mode, yet is kept from being the onlooker in `blocks` mode too.
   */
  animal: CastFigure;
}
/** A garden whose red cells carry something to eat. */
interface GardenLook extends Ground {
  food: string;
  /**
   * Left out in `snakeLooks`, where the snake itself moves; level.ts then makes no walker.
   */
  animal?: CastFigure;
}

/**
 * Levels store an index into this table, so a row inserted or moved changes the look of levels
 * already made. level.ts takes the index modulo the length: with 13 rows, look 14 is the row at
 * index 1.
 */
export const blockLooks: readonly BlockLook[] = [
  { world: 'table', board: 'table', path: 'sun', prize: catFace, prizeGround: tint.grape, animal: mouse },
  { world: 'shop', board: 'sky', path: 'teal', prize: cupcake, prizeGround: tint.mint, animal: pig },
  { world: 'sea', board: 'wood', path: 'sun', prize: tropicalFish, prizeGround: tint.sky, animal: frog },
  { world: 'room', board: 'meadow', path: 'sky', prize: owl, prizeGround: tint.sun, animal: dog },
  { world: 'canyon', board: 'sky', path: 'grape', prize: pandaFace, prizeGround: tint.leaf, animal: panda },
  { world: 'park', board: 'wood', path: 'lime', prize: butterfly, prizeGround: tint.peach, animal: rabbit },
  { world: 'table', board: 'table', path: 'teal', prize: rocket, prizeGround: tint.sky, animal: cat },
  { world: 'street', board: 'wood', path: 'navy', prize: robot, prizeGround: tint.sun, animal: fox },
  { world: 'shop', board: 'wood', path: 'leaf', prize: doughnut, prizeGround: tint.grape, animal: hamster },
  { world: 'sea', board: 'paper', path: 'sky', prize: octopus, prizeGround: tint.mint, animal: sheep },
  { world: 'room', board: 'table', path: 'leaf', prize: sunflower, prizeGround: tint.sky, animal: monkey },
  { world: 'table', board: 'table', path: 'lime', prize: koala, prizeGround: tint.peach, animal: tiger },
  { world: 'canyon', board: 'table', path: 'teal', prize: pineapple, prizeGround: tint.berry, animal: cow },
];

export const gardenLooks: readonly GardenLook[] = [
  { world: 'meadow', board: 'paper', path: 'orange', food: redApple, animal: rabbit },
  { world: 'canyon', board: 'sky', path: 'leaf', food: strawberry, animal: mouse },
  { world: 'park', board: 'paper', path: 'sky', food: tomato, animal: pig },
  { world: 'sea', board: 'wood', path: 'grape', food: tomato, animal: monkey },
  { world: 'meadow', board: 'wood', path: 'teal', food: strawberry, animal: sheep },
  { world: 'shop', board: 'meadow', path: 'navy', food: redApple, animal: hamster },
];

/**
 * The path colour is also that of the snake's pieces and head.
 */
export const snakeLooks: readonly GardenLook[] = [
  { world: 'meadow', board: 'wood', path: 'grape', food: redApple },
  { world: 'canyon', board: 'meadow', path: 'navy', food: strawberry },
  { world: 'table', board: 'table', path: 'lime', food: tomato },
  { world: 'sea', board: 'paper', path: 'orange', food: tomato },
  { world: 'park', board: 'wood', path: 'navy', food: redApple },
  { world: 'room', board: 'sky', path: 'teal', food: strawberry },
];

/** Who looks on; never the one that walks. */
export const fanOf = (number: number, walker?: CastFigure): CastFigure =>
  [sheep, dog, rabbit, pig, cat, monkey].filter((one) => one !== walker)[number % 5];

/** Between a block and the edge of its cell. */
const gap = 4;

/**
 * The upper square is a twelfth less high than the one beneath, so a rim of the lip colour shows
 * along the bottom. At size 140 the square is 132 wide and its face 132 - 11 = 121 high.
 */
function block(name: ToneName, size: number): string {
  const t = tone[name];
  const s = size - 2 * gap;
  const r = 0.2 * size;
  return [
    light(t),
    rect(gap, gap, s, s, r, t.lip),
    rect(gap, gap, s, s - Math.round(s / 12), r, lit(t)),
    glint(r, 0.05 * size, gap + 2, gap + 2),
  ].join('');
}

/** A block that fills a cell. */
export const pathBlock = (name: ToneName, size: number) =>
  drawing(`path block ${name} ${size}`, [0, 0, size, size], () => block(name, size));

/** What joins the blocks of the path, seen between them. */
export const jointStrokes = (name: ToneName, size: number): Stroke[] => [
  { width: 0.5 * size, colour: tone[name].lip, below: 5 },
  { width: 0.5 * size, colour: tone[name].base },
];
/** A way trodden into a garden. */
export const wayStrokes = (name: ToneName, size: number): Stroke[] => [
  { width: 0.66 * size, colour: ink, alpha: 0.14, below: 7 },
  { width: 0.66 * size, colour: white },
  { width: 0.52 * size, colour: tone[name].base },
];

/** In the middle of a cell that is still to be covered. */
export const openDot = (board: BoardLook, size: number) =>
  drawing(`open dot ${board} ${size}`, [0, 0, size, size], () =>
    disc(size / 2, size / 2 + 2, 0.09 * size, board === 'table' ? '#6A4CB8' : ink, faded(board === 'table' ? 1 : 0.13)),
  );

/** Round the last cell of the path. */
export const headFrame = (size: number) => {
  // The line is 6 wide and centred on its rectangle, so starting at 3 puts its outer edge at 0. At
  // size 100 the white ring reaches from 0 to 108 and is open from 6 to 102: centred on a cell, it
  // stands out by 4 and covers 2 of the cell on each side.
  const ring = (y: number, colour: string, more = '') =>
    rect(3, 3 + y, size + 2, size + 2, 0.22 * size, 'none', `stroke="${colour}" stroke-width="6" ${more}`);
  return drawing(`head frame ${size}`, [0, 0, size + 8, size + 8], () => ring(4, ink, faded(0.2)) + ring(0, white));
};

/** Under a number that stands beside its cell. */
export const numberBadge = (name: ToneName, size: number) => {
  const r = 0.26 * size;
  return drawing(`number badge ${name} ${size}`, [0, 0, 2 * r, 2 * r], () =>
    [disc(r, r + 4, r, ink, faded(0.2)), disc(r, r, r, white), disc(r, r, r - 4, tone[name].base)].join(''),
  );
};

function cracks(size: number): string {
  // The path data is written for a cell of 100 units, so a cell of 140 scales it by 1.4.
  const s = size / 100;
  const d = 'M14 34L30 40L36 54M62 10L58 24L70 32L68 40M90 62L76 66L70 80L74 90M24 88L32 78';
  // The pale line is thinner and 2 lower than the dark one, like light on the lower edge of a
  // crack.
  return at(0, 0, line(d, tone.berry.deep, 4, faded(0.75)) + at(0, 2, line(d, tone.berry.hi, 2, faded(0.8))), s);
}

/** A red block; its number says when the path may enter it. */
export const redBlock = (size: number, isCracked: boolean) =>
  drawing(
    `red block ${size} ${isCracked}`,
    [0, 0, size, size],
    () => block('berry', size) + (isCracked ? cracks(size) : ''),
  );

/** Something red to eat on a red cell. */
export function redFood(food: string, size: number, isCracked: boolean): Picture {
  // The reverse of `block`: the face starts 5 lower and ends level with the darker square, whose
  // rim shows along the top, so the cell looks sunk in.
  const s = size - 2 * gap;
  return drawing(`red food ${food.length} ${size} ${isCracked}`, [0, 0, size, size], () =>
    [
      rect(gap, gap, s, s, 0.18 * size, tone.berry.lip),
      rect(gap, gap + 5, s, s - 5, 0.18 * size, tone.berry.hi),
      placed(food, size / 2, size / 2, 0.9 * size),
      isCracked ? cracks(size) : '',
    ].join(''),
  );
}

/** The parts of the picture that a covered board becomes, one for each of its cells. */
export function prizeParts({ prize, prizeGround }: BlockLook, cells: readonly Cell[], size: number): Picture[] {
  // Columns and rows count from 0, hence the 1: cells up to column 3 and row 2 at size 140 give
  // 560 by 420. The list must not be empty, as the maximum of nothing is -Infinity.
  const [width, height] = [0, 1].map((side) => size * (Math.max(...cells.map((cell) => cell[side])) + 1));
  const middle = [width / 2, height / 2] as const;
  // The shorter side decides, so the prize fits wide and tall boards: 0.96 of 420 is 403.2.
  const across = Math.min(width, height) * 0.96;
  // Each part draws the whole picture in the same coordinates and moves only its window, so the
  // parts fit together. The work therefore grows with the number of cells. `blockCells` pairs
  // parts and cells by index, so the order must stay that of `cells`.
  return cells.map(([x, y]) =>
    drawing(
      `prize ${prize.length} ${width}×${height} ${size} ${x} ${y}`,
      [x * size, y * size, size, size],
      () => {
        const inner = [
          rect(0, 0, width, height, 0, prizeGround),
          at(...middle, area(rays(12, 1.2 * Math.max(width, height), 7), white), 1, 0, faded(0.45)),
          placed(prize, ...middle, across),
        ].join('');
        // One unit is left free on each side, so a seam of 2 shows between neighbours.
        const s = size - 2;
        return clipped('cell', rect(x * size + 1, y * size + 1, s, s, 0.12 * size, white), inner);
      },
      0,
    ),
  );
}
