/*
 * Draws mahjong tiles as SVG: faces, backs, tucked tiles and blocking stones. A face name is split
 * into suit and number, which select a table of places or a special drawing, and the result is
 * markup around (0, 0). A slab is then laid under it on a grid 100 wide, and one shared wrapper
 * adds the look and scales everything to the wanted width. The places use small units with y
 * pointing up, which are turned into SVG coordinates at a single point.
 */
import cherryBlossom from '~icons/fluent-emoji-flat/cherry-blossom?raw';
import peacock from '~icons/fluent-emoji-flat/peacock?raw';
import type { Picture } from '../../engine/picture';
import { letter } from '../drawing/letters';
import { area, at, disc, drawing, faded, num, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';

/** Faces: "dots 1" to "dots 9", likewise "bamboo" and "characters"; honours and flower; "digit 1" to "digit 9". */
export type TileFace = string;

/**
 * The flower isn't listed here although `face` draws it, so code that walks this list has to add
 * it separately.
 */
export const honours = ['east', 'south', 'west', 'north', 'red', 'green', 'white'] as const;
export type TileLook = 'upright' | 'tilted' | 'covered' | 'selected';

const g = '#1F9A50';
const b = '#2458B8';
const r = '#D93240';
const dark = '#2B2340';

/**
 * Units are relative to the face's centre, and y grows upwards. The colour travels with the place,
 * so one table entry describes a whole sign.
 */
type Place = readonly [x: number, y: number, colour: string];

/** Both signs of a place: (±x, ±y) in the two colours crosswise. */
const cross = (x: number, y: number): Place[] => [
  [-x, y, b],
  [x, -y, b],
  [x, y, g],
  [-x, -y, g],
];
/**
 * One sign for each x on each line, coloured by line: the six of dots is 2 x values × 3 lines.
 */
const rows = (xs: readonly number[], lines: readonly (readonly [y: number, colour: string])[]): Place[] =>
  lines.flatMap(([y, colour]) => xs.map((x): Place => [x, y, colour]));
/**
 * The counterpart of `rows`, where the colour follows x instead of y, as the nine of bamboo needs.
 */
const columns = (xs: readonly (readonly [x: number, colour: string])[], ys: readonly number[]): Place[] =>
  ys.flatMap((y) => xs.map(([x, colour]): Place => [x, y, colour]));

/** Rings by number, with their diameter; the slanted three of the seven are smaller. */
const dots: Record<number, readonly (readonly [size: number, places: readonly Place[]])[]> = {
  1: [[50, [[0, 0, r]]]],
  2: [
    [
      26,
      [
        [0, 0.55, g],
        [0, -0.55, b],
      ],
    ],
  ],
  3: [
    [
      22,
      [
        [-0.75, 0.75, b],
        [0, 0, r],
        [0.75, -0.75, g],
      ],
    ],
  ],
  4: [[22, cross(0.62, 0.6)]],
  5: [[20, [...cross(0.7, 0.7), [0, 0, r]]]],
  6: [
    [
      20,
      rows(
        [-0.55, 0.55],
        [
          [0.8, g],
          [-0.05, r],
          [-0.8, r],
        ],
      ),
    ],
  ],
  7: [
    [
      15,
      [
        [-0.8, 0.95, g],
        [0, 0.7, g],
        [0.8, 0.45, g],
      ],
    ],
    [
      18,
      rows(
        [-0.5, 0.5],
        [
          [-0.2, r],
          [-0.85, r],
        ],
      ),
    ],
  ],
  8: [
    [
      17,
      rows(
        [-0.5, 0.5],
        [
          [0.93, b],
          [0.31, b],
          [-0.31, b],
          [-0.93, b],
        ],
      ),
    ],
  ],
  9: [
    [
      17,
      rows(
        [-0.8, 0, 0.8],
        [
          [0.8, g],
          [0, r],
          [-0.8, b],
        ],
      ),
    ],
  ],
};

/** Sticks by number, with their length. The eight is drawn on its own. */
const sticks: Record<number, readonly [length: number, places: readonly Place[]]> = {
  2: [
    36,
    [
      [0, 0.5, g],
      [0, -0.5, b],
    ],
  ],
  3: [
    36,
    [
      [0, 0.5, b],
      [-0.55, -0.5, g],
      [0.55, -0.5, g],
    ],
  ],
  4: [36, cross(0.55, 0.5)],
  5: [36, [...cross(0.7, 0.5), [0, 0, r]]],
  6: [
    36,
    rows(
      [-0.7, 0, 0.7],
      [
        [0.5, g],
        [-0.5, b],
      ],
    ),
  ],
  7: [
    25,
    [
      [0, 0.76, r],
      ...rows(
        [-0.7, 0, 0.7],
        [
          [0.04, g],
          [-0.68, b],
        ],
      ),
    ],
  ],
  9: [
    25,
    columns(
      [
        [-0.7, g],
        [0, r],
        [0.7, b],
      ],
      [0.72, 0, -0.72],
    ),
  ],
};

/**
 * `size` is the outer diameter. The stroke is centred at 0.8 of the radius and is 0.4 of it wide,
 * so it ends exactly at the edge: size 50 gives a band from 15 to 25.
 */
function ring(size: number, colour: string): string {
  const out = size / 2;
  // Only the single large ring of the one passes 40; it gets a bigger core with a pale centre.
  const core =
    size > 40 ? disc(0, 0, 0.5 * out, colour) + disc(0, 0, 0.2 * out, '#FFFDF4') : disc(0, 0, 0.34 * out, colour);
  return disc(0, 0, 0.8 * out, 'none', `stroke="${colour}" stroke-width="${num(0.4 * out)}"`) + core;
}

/**
 * A shaft with three wider knots and a highlight between each two. For length 36 the highlights
 * run from -12 to -4 and from 4 to 12. Their height is half the length minus 10, so a stick must
 * be longer than 20.
 */
function stick(length: number, colour: string, width = 11): string {
  const h = length / 2;
  const half = width / 2;
  return [
    rect(-half + 1.5, -h, width - 3, length, 3, colour),
    rect(-half, -h, width, 5, 2.5, colour),
    rect(-half, -2.5, width, 5, 2.5, colour),
    rect(-half, h - 5, width, 5, 2.5, colour),
    rect(-1, -h + 6, 2, h - 10, 1, '#FFFFFF', faded(0.65)),
    rect(-1, 4, 2, h - 10, 1, '#FFFFFF', faded(0.65)),
  ].join('');
}

/**
 * Turns table units into SVG ones, and the minus sign flips y: [0, 0.5] lands at (0, -19.5). Only
 * the first two entries are read, so a whole `Place` can be passed.
 */
const put = ([x, y]: readonly [number, number, ...unknown[]], inner: string, angle = 0) =>
  at(30 * x, -39 * y, inner, 1, angle);

/**
 * Separate from the table because a `Place` has no angle, and the inner sticks here lean.
 */
function eightSticks(): string {
  // The inner pair is moved 0.02 further from the middle of the tile; `Math.sign` makes that work
  // for both halves.
  const half = (y: number, colour: string, lean: number) =>
    [-0.85, 0.85].map((x) => put([x, y], stick(36, colour, 9))).join('') +
    put([-0.3, y + 0.02 * Math.sign(y)], stick(34, colour, 9), -lean) +
    put([0.3, y + 0.02 * Math.sign(y)], stick(34, colour, 9), lean);
  // Negating both y and the lean makes the lower half mirror the upper one.
  return half(0.5, g, 32) + half(-0.5, b, -32);
}

const honourLetters: Record<string, readonly [string, string]> = {
  east: ['东', dark],
  south: ['南', dark],
  west: ['西', dark],
  north: ['北', dark],
  red: ['中', r],
  green: ['发', g],
};

const digitColours = [r, '#E87A12', '#8A5A2B', '#8E44AD', g, b, '#0E9AA8', '#C2387F', '#4A5568'];

/** The face's markup around (0, 0), for a front of 94 × 114. */
function face(name: TileFace): string {
  // Honours and the flower have no second word, so `n` is NaN for them; their branches don't use
  // it.
  const [suit, digits] = name.split(' ');
  const n = Number(digits);
  // A number may have groups of different sizes: the seven has three rings of 15 and four of 18.
  if (suit === 'dots') return dots[n].flatMap(([size, places]) => places.map((p) => put(p, ring(size, p[2])))).join('');
  if (suit === 'bamboo') {
    // The one and the eight must return before the lookup below, since `sticks` has no entry for
    // them.
    if (n === 1) return placed(peacock, 0, 0, 70);
    if (n === 8) return eightSticks();
    const [length, places] = sticks[n];
    return places.map((p) => put(p, stick(length, p[2]))).join('');
  }
  if (suit === 'characters')
    return letter('一二三四五六七八九'[n - 1], 0, -25, 44, b, 0.05) + letter('万', 0, 25, 48, r, 0.05);
  if (suit === 'digit') return letter(digits, 0, 0, 104, digitColours[n - 1], 0.05);
  if (suit === 'white') return rect(-24, -36, 48, 72, 7, 'none', `stroke="${b}" stroke-width="7"`);
  if (suit === 'flower') return placed(cherryBlossom, 0, 0, 72);
  // By now the name must be a key of `honourLetters`. "white" has none, which is why its frame is
  // drawn earlier.
  const [character, colour] = honourLetters[suit];
  // Any more weight would close the narrow gaps of 南 and 西.
  return letter(character, 0, 0, 82, colour, suit === 'south' || suit === 'west' ? 0 : 0.025);
}

/**
 * Layers from the bottom up, each ending higher than the last: shadow at 131, back at 127, edge at
 * 120, front at 114. The differences are what shows as the tile's thickness.
 */
function body(front: string, back: string, edge: string, inner: string): string {
  return [
    rect(3, 15, 94, 116, 13, '#3B2B5C', faded(0.2)),
    rect(3, 11, 94, 116, 13, back),
    rect(3, 6, 94, 114, 13, edge),
    rect(3, 0, 94, 114, 13, front),
    rect(9, 3, 82, 5, 2.5, '#FFFFFF', faded(0.9)),
    at(50, 58, inner),
  ].join('');
}

const tile = (name: string, width: number, look: TileLook, inner: () => string): Picture => {
  const k = width / 100;
  return drawing(`tile ${name} ${width} ${look}`, [0, 0, width, 134 * k], () => {
    // Painted first, so only what sticks out stays visible: an even border of 7 around the slab,
    // reaching beyond the nominal box.
    const rim = look === 'selected' ? rect(-4, -7, 108, 141, 19, '#FFBF1F') : '';
    // Ends at 127 like the back, so the veil darkens the slab but not its shadow.
    const cover = look === 'covered' ? rect(3, 0, 94, 127, 13, '#000000', faded(0.4)) : '';
    const drawn = rim + inner() + cover;
    // Tilted tiles lie on a table: lower, and leaning to the right.
    const lean =
      look === 'tilted'
        ? `matrix(${num(0.86 * k)} 0 ${num(-0.16 * 0.84 * k)} ${num(0.84 * k)} ${num(18 * k)} ${num(11 * k)})`
        : '';
    // The matrix already contains `k`, so a tilted tile must not go through the scaling `at` as
    // well.
    return lean ? `<g transform="${lean}">${drawn}</g>` : at(0, 0, drawn, k);
  });
};

/** A mahjong tile, 100 : 134. Boards with other proportions give the width and let the lower edge overlap. */
export function mahjongTile(name: TileFace, width = 100, look: TileLook = 'upright'): Picture {
  return tile(name, width, look, () => body('#FFFDF4', '#1F8A54', '#E4DAC2', face(name)));
}

/** A tile in the shadow of one that hides its lower third. Its face moves up, so that all of it can still be read. */
export function tuckedTile(name: TileFace, width = 100): Picture {
  // The prefix keeps these names apart from those of upright tiles with the same face. At scale
  // 0.76 around y 43, the lowest rings of "dots 9" end near 73, above the shaded band that starts
  // at 76.
  return tile(`tucked ${name}`, width, 'upright', () =>
    [
      rect(3, 0, 94, 127, 13, '#DCC596', 'stroke="#7A5A2E" stroke-width="3.5"'),
      rect(10, 4, 80, 4, 2, '#EEDFBA'),
      rect(4.5, 76, 91, 49, 11, '#7A5A2E', faded(0.22)),
      at(50, 43, face(name), 0.76),
    ].join(''),
  );
}

/** A tile seen from behind: green with a pale diamond. */
export function tileBack(width = 100): Picture {
  // Edge and back swap the colours they have in `mahjongTile`, as the slab is turned over. The
  // smaller diamond repeats the front's green, which leaves a pale outline.
  return tile('back', width, 'upright', () =>
    body(
      '#35B574',
      '#E4DAC2',
      '#1F8A54',
      area('M0-34L24 0L0 34L-24 0z', '#8FE0B4', faded(0.7)) + area('M0-18L13 0L0 18L-13 0z', '#35B574'),
    ),
  );
}

/** A dark stone that blocks a place among tiles. */
export function tileStone(width = 100): Picture {
  // The second, lighter shape shares three corners with the first and covers its upper left, which
  // gives the stone a lit facet.
  return tile('stone', width, 'upright', () =>
    body(
      '#6B6483',
      '#2E2746',
      '#453D60',
      area('M-20-24L16-30L28 4L8 30L-26 18z', '#7F789A') + area('M-20-24L16-30L2-4L-26 18z', '#938CAE'),
    ),
  );
}
