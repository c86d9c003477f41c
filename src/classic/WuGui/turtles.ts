/*
 * Paints the ten kinds of toy turtle as vector markup. `turtle` picks a `Look` by its kind,
 * counting from 1, and `markup` lays limbs, face and shell on top of each other around the origin,
 * head up. The look's `coat` then adds the pattern, cut to the shell's circle. At the end the
 * whole is enlarged by `finer` and turned by 90 degrees, so the coats needn't know about size or
 * direction.
 */
import { type Tones, tone, white } from '../../art/drawing/palette';
import {
  area,
  at,
  chance,
  clipped,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  oval,
  star,
} from '../../art/drawing/shapes';
import type { Picture } from '../../engine';

/** How wide a turtle is shown. */
export const turtleSize = 172;
/** It is painted larger, so that it need not be painted anew when it jumps. */
const finer = 1.12;
/**
 * 1.12 × 172 = 192.64. The box in `turtle` and the scale of the markup use the same factor and
 * must change together.
 */
const side = finer * turtleSize;

/**
 * The coats are drawn to fit this radius with fixed numbers, so another value here means redrawing
 * them.
 */
const shellRadius = 47;

interface Look {
  /**
   * Fills limbs, tail and head, on top of a wider copy in `edge`.
   */
  skin: string;
  /** The edge of head and feet. */
  edge: string;
  /**
   * Its `lip` makes the ring of 3 units around the shell.
   */
  shell: Tones;
  /** What is painted on the shell, around its middle. */
  coat: () => string;
}

/**
 * Spreads copies evenly over a full circle, the first one turned by `turn` degrees: a count of 4
 * and a turn of 20 give 20, 110, 200 and 290. What `inner` draws above the origin thus ends up all
 * around it.
 */
const around = (count: number, turn: number, inner: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => at(0, 0, inner(i), 1, turn + (360 * i) / count)).join('');

const { berry, orange, sun, leaf, teal, sky, grape, pink, cocoa, grey, lime } = tone;

const strawberry = () =>
  around(8, 22.5, () => oval(0, -35, 4, 6, sun.hi)) +
  area(star(5, 23, 8), leaf.base, round(leaf.base, 6)) +
  disc(0, 0, 4, leaf.lip);

const slice = () =>
  disc(0, 0, 38, '#FFF1D6') + around(8, 0, () => area('M0-9L7.5-28Q0-33-7.5-28z', orange.base, round(orange.base, 4)));

const sunflower = () =>
  around(12, 0, () => oval(0, -33, 8.5, 14, sun.hi)) +
  disc(0, 0, 23, cocoa.lip) +
  around(8, 0, () => disc(0, -15, 2.6, cocoa.hi)) +
  around(4, 20, () => disc(0, -6, 2.6, cocoa.hi));

const melon = () => around(8, 0, () => line('M0-10Q5-18 0-26T0-48', leaf.deep, 6)) + disc(0, 0, 7, leaf.hi);

/**
 * `hexagon` and `round` are constants set further down. That works because coats aren't called
 * before a turtle is drawn; a call up here while the module loads would throw.
 */
const plate = (r: number) => area(hexagon(r), teal.hi, round(teal.hi, 5));
const plates = () => plate(13) + around(6, 0, () => at(0, -33, plate(10)));

const snow = () => around(6, 0, () => line('M0 0V-36M-9-32L0-23L9-32M-7-18L0-11L7-18', white, 6));

const moon = () =>
  area('M8-30A31 31 0 1 0 30 12A25 25 0 0 1 8-30z', sun.hi) +
  at(19, -14, area(star(5, 11, 5), white)) +
  disc(-34, -22, 3.4, white) +
  disc(30, 32, 3.4, white);

/**
 * The same outline twice: the berry one, at 0.62 of the size, leaves a broad white border. Whoever
 * changes the path has to change both strings.
 */
const heart = () =>
  at(0, 2, area('M0 30C-44 0-36-30-18-30C-8-30-2-24 0-16C2-24 8-30 18-30C36-30 44 0 0 30z', white)) +
  at(0, 1, area('M0 30C-44 0-36-30-18-30C-8-30-2-24 0-16C2-24 8-30 18-30C36-30 44 0 0 30z', berry.base), 0.62);

const doughnut = () => {
  const draw = chance(4);
  // Sprinkles take these in turn, odd ones at 31 from the middle and even ones at 23: number 5
  // gets `sun.base` and lies at 31.
  const colours = [white, sun.base, pink.base, sky.hi];
  return (
    area(
      'M0-42C14-42 18-36 27-31S42-14 41 0S35 18 30 28S12 38 0 41S-20 38-29 29S-38 12-41 0S-36-22-28-30S-14-42 0-42z',
      '#6B3A20',
    ) +
    around(11, 8, (i) => at(0, i % 2 ? -31 : -23, line('M-4 0H4', colours[i % 4], 5), 1, 180 * draw())) +
    disc(0, 0, 12, cocoa.lip) +
    disc(0, 1, 9.5, '#F7D9B4')
  );
};

/**
 * The outer patches reach to 50, past the clip at 45 in `markup`, so the shell's rim cuts them off
 * and they seem to run on around it.
 */
const football = () =>
  area(star(5, 16, 16, -90), '#3A3558', round('#3A3558', 4)) +
  around(
    5,
    0,
    () => line('M0-18V-31', '#3A3558', 4.5) + area('M-12-38L0-31L12-38L9-50H-9z', '#3A3558', round('#3A3558', 3)),
  );

/**
 * 0.87 is nearly the sine of 60 degrees, which makes the sides about equal: a radius of 10 has its
 * right corners at (8.7, -5) and (8.7, 5).
 */
const hexagon = (r: number) => `M0 ${-r}L${0.87 * r} ${-r / 2}V${r / 2}L0 ${r}L${-0.87 * r} ${r / 2}V${-r / 2}z`;
/**
 * A stroke in the colour of the fill softens the corners, but also makes the shape larger by half
 * the width on every side.
 */
const round = (colour: string, width: number) => `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;

/** Each kind has its colours and something of its own on the shell. */
const looks: readonly Look[] = [
  { skin: '#C8EC74', edge: lime.lip, shell: berry, coat: strawberry },
  { skin: '#FFD98F', edge: '#D98A2B', shell: orange, coat: slice },
  { skin: '#9BE08A', edge: leaf.lip, shell: sun, coat: sunflower },
  { skin: '#FF9DA6', edge: berry.lip, shell: leaf, coat: melon },
  { skin: '#D6F07E', edge: lime.lip, shell: teal, coat: plates },
  { skin: '#D9F3FF', edge: '#5FA9D6', shell: sky, coat: snow },
  { skin: '#CDB8FF', edge: grape.lip, shell: grape, coat: moon },
  { skin: '#FFD3EA', edge: pink.lip, shell: pink, coat: heart },
  { skin: '#F3CD9F', edge: cocoa.lip, shell: cocoa, coat: doughnut },
  { skin: '#A6E58C', edge: leaf.lip, shell: { ...grey, hi: white, base: '#F1F3FA' }, coat: football },
];

/**
 * Place and turn of each foot. `body` draws the oval 8 above its own origin, so the turn also
 * moves it outwards: -42 points up to the left, 138 down to the right.
 */
const limbs = [
  [-42, -32, -42],
  [42, -32, 42],
  [-38, 36, -138],
  [38, 36, 138],
] as const;

/** Seen from above, its head up. */
function markup({ skin, edge, shell, coat }: Look): string {
  // Called twice, first wider by `more` in the edge colour, then plain in the skin colour, which
  // leaves an outline. The tail's stroke grows by twice as much, since only half of a stroke lies
  // outside its shape.
  const body = (fill: string, more: number) =>
    [
      ...limbs.map(([x, y, angle]) => at(x, y, oval(0, -8, 13 + more, 20 + more, fill), 1, angle)),
      at(
        0,
        52,
        area('M-7-6L0 9L7-6z', fill, `stroke="${fill}" stroke-width="${4 + 2 * more}" stroke-linejoin="round"`),
      ),
      oval(0, -56, 28 + more, 25 + more, fill),
    ].join('');
  // The factor 0.94 draws the pupils slightly towards the nose, from 13 to 12.22. The highlight is
  // shifted by a fixed 2 to the left, so it sits on the same side in both eyes.
  const eye = (x: number) =>
    disc(x, -62, 10, white) + disc(0.94 * x, -64, 6.6, '#2A2140') + disc(0.94 * x - 2, -66.5, 2.4, white);
  // The order is the stacking: the shell has to follow the body to hide the inner ends of the
  // feet, and the coat comes last, 2 units smaller, so that a plain rim stays visible.
  return [
    light(shell),
    body(edge, 3.5),
    body(skin, 0),
    oval(-19, -50, 5.5, 3.8, '#FF7F95', faded(0.75)) + oval(19, -50, 5.5, 3.8, '#FF7F95', faded(0.75)),
    eye(-13) + eye(13),
    disc(0, 0, shellRadius + 3, shell.lip),
    disc(0, 0, shellRadius, lit(shell)),
    clipped('shell', disc(0, 0, shellRadius - 2, white), coat()),
  ].join('');
}

/** A turtle of a kind, 1 to 10, that looks to the right: any half turn leaves its face above its feet. */
export const turtle = (kind: number): Picture =>
  drawing(
    `toy turtle ${kind}`,
    [-side / 2, -side / 2, side, side],
    () => at(0, 0, markup(looks[kind - 1]), finer, 90),
    0,
  );
