/*
 * Draws all clothes and hair as markup, for the girl and for the badges alike. A cut is a shape
 * that takes a set of tones, and `each` turns one cut into several garments by colour. `wardrobe`
 * lists them by slot, and the position in a list is the number in the garment's name, so
 * reordering a list changes what the levels ask for. `garmentMarkup` gives the bare drawing in its
 * place on the body, and `garmentPicture` moves it to the middle of a badge.
 */
import { type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { type Garment, partsOf, type Slot } from './CRWMWearMatchEvent';

// Everything is drawn where it is worn: feet at 0, y down.

export const skin = { base: '#FFD9B8', lip: '#F0B48C' };

type Cut = (t: Tones) => string;

/**
 * Adds a copy flipped about x 0. A shape drawn on one side becomes a pair, as with shoes, cuffs
 * and tails.
 */
const mirrored = (inner: string) => `${inner}<g transform="scale(-1 1)">${inner}</g>`;
/**
 * The pattern is clipped to the outline itself and laid over it, so it also covers the inner half
 * of the 6 wide edge. An empty pattern adds nothing.
 */
const cloth = (d: string, t: Tones, pattern = '') =>
  area(d, t.base, `stroke="${t.lip}" stroke-width="6" stroke-linejoin="round"`) +
  (pattern && clipped('cloth', area(d, white), pattern));

const stripes = line([-166, -146, -126, -106].map((y) => `M-70 ${y}H70`).join(''), white, 8);
/**
 * Three rows 22 apart, the middle one shifted by 12, half the gap between dots. `top` is the first
 * row: -158 gives rows at -158, -136 and -114. Dots beyond the cloth are clipped away by `cloth`.
 */
const dots = (top: number) =>
  [0, 1, 2]
    .flatMap((row) => [-48, -24, 0, 24, 48].map((x) => disc(x + (row % 2) * 12, top + 22 * row, 5, white)))
    .join('');

const tee = 'M-18-188Q0-172 18-188L40-182L64-154L46-138L38-148V-106H-38V-148L-46-138L-64-154L-40-182z';
const vest = 'M-28-188H-16Q0-160 16-188H28Q28-160 38-154L44-104H-44L-38-154Q-28-160-28-188z';
const tops = {
  striped: (t) => cloth(tee, t, stripes),
  starred: (t) => cloth(tee, t) + at(0, -143, area(star(5, 22, 10), white)),
  dotted: (t) => cloth(vest, t, dots(-158)),
} satisfies Record<string, Cut>;

const belt = (t: Tones) => rect(-39, -114, 78, 13, 4, t.lip) + rect(-7, -113, 14, 11, 3, tone.sun.hi);
/**
 * The belt comes last in each, as it has to cover the upper edge of the cloth.
 */
const bottoms = {
  skirt: (t) => cloth('M-36-110H36L62-54Q0-36-62-54z', t, dots(-92)) + belt(t),
  long: (t) => cloth('M-36-110H36L41-30H7L0-78L-7-30H-41z', t) + mirrored(rect(5, -38, 38, 12, 4, t.hi)) + belt(t),
  short: (t) => cloth('M-36-110H36L47-62H7L0-80L-7-62H-47z', t) + mirrored(line('M31-98L38-67', white, 6)) + belt(t),
} satisfies Record<string, Cut>;

/**
 * Just the shoe at positive x is drawn, and its sole comes after the cloth to cover the lower
 * edge.
 */
const shoes = {
  boots: (t) =>
    mirrored(cloth('M9-50H37V-24Q56-20 56-4H9z', t) + rect(5, -56, 36, 13, 6, white) + rect(6, -6, 53, 7, 3, t.deep)),
  trainers: (t) =>
    mirrored(cloth('M9-32H35Q38-22 48-19T57-5H9z', t) + rect(5, -9, 56, 10, 5, white) + line('M26-22h9', white, 5)),
} satisfies Record<string, Cut>;

const fringe = (t: Tones) =>
  cloth('M-64-238Q-76-314 0-314T64-238Q56-262 34-274Q16-256-2-276Q-32-256-50-262Q-60-252-64-238z', t) +
  line('M-40-288Q-28-302-8-302', t.hi, 7);
/**
 * What hangs or stands out is drawn before the fringe, so that its roots are hidden. Bands and
 * ties come after it and stay in sight.
 */
const hair = {
  bob: (t) => mirrored(cloth('M52-280Q86-250 76-198Q60-186 48-200Q62-230 52-280z', t)) + fringe(t),
  bun: (t) => disc(0, -324, 27, t.lip) + disc(0, -325, 22, t.base) + fringe(t) + rect(-20, -318, 40, 10, 5, white),
  tails: (t) =>
    mirrored(cloth('M58-286Q100-300 96-214Q66-228 64-262z', t)) + fringe(t) + mirrored(disc(60, -284, 10, white)),
  spiky: (t) => cloth('M-62-270L-74-312L-42-306L-34-340L-6-316L20-342L34-310L70-318L62-270L0-296z', t) + fringe(t),
} satisfies Record<string, Cut>;

/**
 * Returns functions, so a garment is not drawn until it is asked for.
 */
const each = (cut: Cut, ...tones: ToneName[]) => tones.map((name) => () => cut(tone[name]));

/** In the order of each slot's skins. */
const wardrobe: Record<Slot, readonly (() => string)[]> = {
  jiao: [...each(shoes.boots, 'berry', 'sun', 'grape'), ...each(shoes.trainers, 'berry', 'sky', 'leaf')],
  xia: [
    ...each(bottoms.skirt, 'pink', 'navy', 'orange'),
    ...each(bottoms.long, 'navy', 'leaf', 'berry'),
    ...each(bottoms.short, 'orange', 'teal', 'grape'),
  ],
  shang: [
    ...each(tops.striped, 'berry', 'sky', 'leaf'),
    ...each(tops.starred, 'berry', 'sun', 'grape'),
    ...each(tops.dotted, 'pink', 'sky', 'orange'),
  ],
  tou: [
    ...each(hair.bob, 'cocoa', 'sun', 'grape'),
    ...each(hair.bun, 'cocoa', 'berry', 'navy'),
    ...each(hair.tails, 'sun', 'pink', 'cocoa', 'teal'),
    ...each(hair.spiky, 'orange', 'sky', 'leaf'),
  ],
};

/**
 * `n` counts from 1: `xia_7` is entry 6, the short cut in orange. A number outside the list finds
 * no function and throws.
 */
export const garmentMarkup = (slot: Slot, n: number) => wardrobe[slot][n - 1]();

/** The height of each slot's middle, and the scale at which it is about as large as the others. */
const shown: Record<Slot, readonly [y: number, scale: number]> = {
  jiao: [-26, 0.98],
  xia: [-74, 1],
  shang: [-146, 0.98],
  tou: [-266, 0.66],
};

/** A garment by itself, on a white badge; hair sits on a wig stand. */
export function garmentPicture(garment: Garment) {
  const [slot, n] = partsOf(garment);
  const [y, scale] = shown[slot];
  // It has about the size and place of the doll's face, so hair sits on it as it does on her.
  const stand = slot === 'tou' ? oval(0, -246, 58, 58, skin.base) : '';
  // The shift is the slot's middle times its scale, which brings that middle to 0. For hair this
  // is 266 × 0.66 ≈ 176 downwards, so the top of the bun at -351 ends up near -56, within the
  // inner disc of radius 67.
  return drawing(
    `cutRopeWearMatch ${garment}`,
    [-74, -74, 148, 148],
    () =>
      disc(0, 4, 74, tone.paper.lip) +
      disc(0, 0, 74, white) +
      disc(0, 0, 67, tone.paper.base, faded(0.9)) +
      at(0, -y * scale, stand + garmentMarkup(slot, n), scale),
  );
}
