/*
 * Draws the pictures of the block game: the room, the frame, the pieces with their films, the
 * tapes and the ring. A piece is the whole scene shifted and clipped to a jigsaw outline, so
 * neighbours join into one picture without any image being cut up. The frame, the pieces and the
 * films take the same Cut and must be given equal values to fit together. Coordinates here run
 * downwards, unlike those of the nodes in the level.
 */
import balloon from '~icons/fluent-emoji-flat/balloon?raw';
import butterfly from '~icons/fluent-emoji-flat/butterfly?raw';
import castle from '~icons/fluent-emoji-flat/castle?raw';
import coral from '~icons/fluent-emoji-flat/coral?raw';
import crab from '~icons/fluent-emoji-flat/crab?raw';
import saucer from '~icons/fluent-emoji-flat/flying-saucer?raw';
import giraffe from '~icons/fluent-emoji-flat/giraffe?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import rainbow from '~icons/fluent-emoji-flat/rainbow?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import rocket from '~icons/fluent-emoji-flat/rocket?raw';
import whale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import sun from '~icons/fluent-emoji-flat/sun?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import teddy from '~icons/fluent-emoji-flat/teddy-bear?raw';
import fish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import { ink, material, tint, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, drawing, faded, fall, line, num, oval, rays, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { cat } from '../../../art/figures/cast/cat';
import { dog } from '../../../art/figures/cast/dog';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import type { FigureData } from '../../../engine';
import { bunting, place, planks, props, sky, stripes } from '../../../kits/screen/layers';

/**
 * Puts the game's name before a drawing's, to keep it apart from drawings of the same name
 * elsewhere.
 */
const own = (name: string) => `moveBlock ${name}`;

interface Motif {
  wall: string;
  sky: readonly [string, string];
  land: string;
  /** Places from the middle and sizes, all in widths of the picture. */
  things: readonly (readonly [raw: string, x: number, y: number, size: number])[];
  /** Who waits behind the pieces. */
  hidden: FigureData;
}

/**
 * A level's `motif` is an index into this list. Things are painted in the order given, so later
 * ones cover earlier ones. On a picture 624 wide, the sunflower at -0.08, 0.08 with size 0.8 lies
 * about 50 left of the middle and 50 below it, and is about 499 wide.
 */
export const motifs: readonly Motif[] = [
  {
    wall: tint.peach,
    sky: ['#5CC2FA', '#DDF4FF'],
    land: '#7BD592',
    hidden: cat,
    things: [
      [sunflower, -0.08, 0.08, 0.8],
      [butterfly, 0.32, -0.3, 0.26],
    ],
  },
  {
    wall: tint.sun,
    sky: ['#9BE8F5', '#2A9FDB'],
    land: '#FFE2A8',
    hidden: dog,
    things: [
      [whale, 0, -0.18, 0.78],
      [coral, -0.3, 0.44, 0.36],
      [fish, 0.28, 0.3, 0.24],
      [crab, 0.1, 0.55, 0.2],
    ],
  },
  {
    wall: tint.mint,
    sky: ['#FF9A76', '#FFF0C2'],
    land: '#B4D96A',
    hidden: rabbit,
    things: [
      [sun, 0.3, -0.42, 0.32],
      [palm, 0.33, 0.16, 0.44],
      [giraffe, -0.12, 0.1, 0.88],
    ],
  },
  {
    wall: tint.berry,
    sky: ['#2B1E6D', '#8458E8'],
    land: '#B9AEE8',
    hidden: panda,
    things: [
      [planet, -0.24, -0.5, 0.44],
      [rocket, 0.02, 0, 0.86],
      [saucer, 0.26, 0.54, 0.36],
    ],
  },
  {
    wall: tint.grape,
    sky: ['#74D2FF', '#FFE3F1'],
    land: '#6CC56A',
    hidden: pig,
    things: [
      [rainbow, -0.2, -0.4, 0.6],
      [castle, 0, 0.14, 0.86],
      [balloon, 0.34, -0.5, 0.28],
    ],
  },
];

/**
 * The wall's colour is given to `sky` twice, so both ends match and no gradient shows.
 */
export const room = (motif: number) =>
  place(
    own(`room ${motif}`),
    sky(motifs[motif].wall, motifs[motif].wall),
    stripes(white, 0.3),
    planks,
    bunting,
    props([teddy, -140, 570, 130], [plant, 150, 560, 140]),
  );

export interface Cut {
  columns: number;
  rows: number;
  /** Of a piece. */
  size: number;
}

/** The frame, and what is seen where pieces have gone. */
export function framePicture({ columns, rows, size }: Cut) {
  const [w, h] = [columns * size, rows * size];
  // A rounded box that reaches `more` beyond the picture on each side. For a width of 624, 28 more
  // gives 680, with corners of radius 36.
  const box = (more: number, fill: string, dy = 0) =>
    rect(-w / 2 - more, dy - h / 2 - more, w + 2 * more, h + 2 * more, more + 8, fill);
  // Painted from back to front: the wooden rim, the dark inner edge, the well with its rays, and a
  // disc whose two ovals lie 8 apart to give it a thick edge. The rays are longer than the well
  // needs, and the clip trims them.
  return drawing(own(`frame ${columns} ${rows}`), [-w / 2 - 30, -h / 2 - 30, w + 60, h + 60], () =>
    [
      box(28, material.woodLip, 10),
      box(28, material.woodHi),
      box(20, material.wood),
      box(6, tone.navy.deep),
      clipped('well', box(2, white), box(2, tone.navy.lip) + area(rays(12, 700, 7), white, faded(0.07))),
      oval(0, 150, 150, 30, tone.sun.lip),
      oval(0, 142, 150, 28, tone.sun.base),
    ].join(''),
  );
}

/** Round its middle, clockwise from the upper left. Knobs and sockets take turns; the picture's border is straight. */
function jigsaw({ columns, rows, size }: Cut, column: number, row: number): string {
  // Neighbours differ in the parity of column plus row, so their `out` has opposite signs.
  const out = (column + row) % 2 ? 1 : -1;
  // In the order top, right, bottom, left: 1 is a knob, -1 a socket, 0 the straight border. Piece
  // 0, 0 has `out` -1 and so a knob on its right; piece 1, 0 has `out` 1 and so a socket on its
  // left. Changing one sign alone would make the shared edges disagree.
  const bulges = [row ? out : 0, column < columns - 1 ? -out : 0, row < rows - 1 ? out : 0, column ? -out : 0];
  const sides = bulges.map((bulge, side) => {
    const [cos, sin] = [Math.cos((side * Math.PI) / 2), Math.sin((side * Math.PI) / 2)];
    // Gives a point of the top side, turned clockwise by `side` quarter turns. Both arguments are
    // in piece sizes, and `high` points outwards for a knob. With size 200 and side 1, p(0.5, 0)
    // starts as (100, -100) and lands on (100, 100), the lower right corner.
    const p = (along: number, high: number) => {
      const [x, y] = [along * size, (-0.5 - high * bulge) * size];
      return `${num(x * cos - y * sin)} ${num(x * sin + y * cos)}`;
    };
    // Two curves that mirror each other, with a neck narrower than the head. A bulge of 0 cancels
    // every height, which leaves a straight line.
    const knob = `L${p(-0.1, 0)}C${p(-0.01, 0.02)} ${p(-0.22, 0.18)} ${p(0, 0.18)}C${p(0.22, 0.18)} ${p(0.01, 0.02)} ${p(0.1, 0)}`;
    // Only the first side moves the pen to its corner. The others go on from where the last one
    // ended, so the outline stays a single closed path.
    return `${side ? '' : `M${p(-0.5, 0)}`}${knob}L${p(0.5, 0)}`;
  });
  return `${sides.join('')}Z`;
}

export function piecePicture(cut: Cut, motif: number, column: number, row: number) {
  const { columns, rows, size } = cut;
  const { sky: colours, land, things } = motifs[motif];
  const [w, h] = [columns * size, rows * size];
  // The piece's middle, measured from the picture's middle. With 3 columns and 3 rows of 208, the
  // upper left piece is at -208, -208.
  const [x, y] = [(column + 0.5) * size - w / 2, (row + 0.5) * size - h / 2];
  const draw = () => {
    const outline = jigsaw(cut, column, row);
    // Leaves out things too far away to show on this piece. The 0.7 covers half a piece, 0.5, and
    // a knob, 0.18, with a little to spare.
    const near = things.filter(
      ([, tx, ty, wide]) => Math.max(Math.abs(tx * w - x), Math.abs(ty * w - y)) < (wide * w) / 2 + 0.7 * size,
    );
    // The whole scene about the picture's middle; the shift by -x, -y below brings this piece's
    // share of it to the origin.
    const whole = [
      rect(-w / 2, -h / 2, w, h, 0, 'url(#sky)'),
      oval(-0.2 * w, h / 2, 0.7 * w, 0.26 * h, land),
      oval(0.4 * w, h / 2, 0.5 * w, 0.2 * h, land),
      ...near.map(([raw, tx, ty, wide]) => placed(raw, tx * w, ty * w, wide * w)),
    ];
    // The gradient comes first because the background refers to it by name. The white line lies
    // inside the clip, so just the inner half of its width shows, as a light bevel; the ink line
    // goes over it unclipped.
    return (
      fall('sky', ...colours) +
      clipped('piece', area(outline, white), at(-x, -y, whole.join('')) + line(outline, white, 11, faded(0.55))) +
      line(outline, ink, 3, faded(0.7))
    );
  };
  // The last argument leaves room round the square for the knobs, which stand out by 0.18 of the
  // size. For 208 that is about 37, within the 42 given.
  return drawing(
    own(`piece ${motif} ${columns}×${rows} ${column} ${row}`),
    [-size / 2, -size / 2, size, size],
    draw,
    Math.ceil(0.2 * size),
  );
}

/** Lies over a piece and takes on any colour, as the dark parts of the piece itself could not. */
export const filmPicture = (cut: Cut, column: number, row: number) =>
  drawing(
    own(`film ${cut.columns}×${cut.rows} ${column} ${row}`),
    [-cut.size / 2, -cut.size / 2, cut.size, cut.size],
    () => area(jigsaw(cut, column, row), white),
    Math.ceil(0.2 * cut.size),
  );

/** Its arrows show how a piece under it may slide. */
export function tapePicture(isUpright: boolean) {
  const t = isUpright ? tone.berry : tone.sun;
  // The strip is drawn lying down and turned by 90 degrees when upright. The shadow's offset of 5
  // is applied outside the turn, so it falls downwards either way.
  return drawing(own(`tape ${isUpright}`), [-44, -44, 88, 88], () => {
    const strip = 'M-44-23H44l-5 8l5 8l-5 7l5 7l-5 8l5 8H-44l5-8l-5-8l5-7l-5-7l5-8z';
    const arrows = line('M-25 0H25M-15-11L-27 0L-15 11M15-11L27 0L15 11', isUpright ? white : t.deep, 7);
    const turn = isUpright ? 90 : 0;
    return (
      at(0, 5, area(strip, ink), 1, turn, faded(0.3)) +
      at(0, 0, line(strip, white, 6) + area(strip, t.base) + arrows, 1, turn)
    );
  });
}

export const alarmRing = () =>
  drawing(own('ring'), [-60, -60, 120, 120], () => {
    // Two half circles, because a single arc cannot end where it starts and still draw a full
    // ring.
    const ring = 'M-54 0a54 54 0 1 0 108 0a54 54 0 1 0-108 0';
    return line(ring, white, 16) + line(ring, tone.berry.base, 9);
  });
