/*
 * Draws the flowers, pots, buds and basket of the game as vector pictures, and holds the places
 * and shop looks that go with them. A flower's kind is its index in itemInfos, and flowerPicture
 * builds it from one petal path turned round the centre. The open and the locked pot share potBox
 * and potBody, so that one can take the other's place without a shift. Drawings count y downwards,
 * while the places of nodes count it upwards.
 */
import { sign } from '../../../art/drawing/glyphs';
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { hasVideos } from '../../../art/ui/videos';
import { mixColors } from '../../../engine';
import type { ShopLook } from '../common/shop/shop';
import { radius } from './model';

/**
 * Each path starts and ends at 0 0, the middle of the flower, and points upwards to about the
 * radius of 58. Turning it round that point is therefore enough to make a ring.
 */
const petals = {
  round: 'M0 0C-46-28-28-58 0-58S46-28 0 0z',
  slim: 'M0 0C-20-30-15-58 0-58S20-30 0 0z',
  pointed: 'M0 0C-34-24-22-44 0-60C22-44 34-24 0 0z',
  notched: 'M0 0C-38-24-30-52-11-58L0-48L11-58C30-52 38-24 0 0z',
  heart: 'M0 0C-60-34-26-72 0-52C26-72 60-34 0 0z',
};

/** By kind: no two share colour and shape. */
const itemInfos: { t: Tones; petal: string; count: number; eye: string; inner?: boolean }[] = [
  { t: tone.pink, petal: petals.notched, count: 5, eye: white },
  { t: tone.sun, petal: petals.slim, count: 13, eye: tone.cocoa.lip },
  { t: tone.sky, petal: petals.round, count: 5, eye: tone.sun.hi },
  {
    t: { ...tone.berry, hi: '#FF6E78', base: '#EE2F4B' },
    petal: petals.round,
    count: 6,
    eye: tone.berry.deep,
    inner: true,
  },
  { t: { ...tone.off, hi: white, base: white }, petal: petals.slim, count: 9, eye: tone.sun.base },
  { t: tone.grape, petal: petals.pointed, count: 6, eye: white },
  { t: tone.orange, petal: petals.heart, count: 4, eye: tone.lime.hi },
  { t: tone.teal, petal: petals.pointed, count: 8, eye: tone.pink.hi, inner: true },
];

/** A covered flower lies in the shade; one that may be taken has a white edge. */
export function flowerPicture(type: number, isLight = true) {
  // The kind is the position in the list, and level data store that number: moving an entry would
  // change the flowers of existing levels. The kinds run from 0 to 7.
  const { t, petal, count, eye, inner } = itemInfos[type];
  // A covered flower has its colours mixed twice, first with the lip and then with the deep tone
  // of its own kind, so that it darkens but can still be told apart.
  const shaded = (colour: string) => (isLight ? colour : mixColors(mixColors(colour, t.lip, 0.35), t.deep, 0.38));
  // The petals are spread evenly: with a count of 5 they stand at 0, 72, 144, 216 and 288 degrees,
  // plus the given turn. The inner ring of a kind with 6 petals is turned by 180 / 6 = 30 degrees,
  // so its petals lie between the outer ones.
  const ring = (fill: string, edge: string, width: number, scale = 1, turn = 0) =>
    Array.from({ length: count }, (_, i) =>
      at(
        0,
        0,
        area(petal, fill, `stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"`),
        scale,
        turn + (360 * i) / count,
      ),
    ).join('');
  // The name holds both the kind and the light, as either changes the picture. The white ring is
  // drawn first: its stroke of 11 reaches 5.5 beyond the petals, and the lip stroke of 3 covers
  // 1.5 of that.
  return drawing(`flowerElimination flower ${type} ${isLight}`, [-radius, -radius, 2 * radius, 2 * radius], () =>
    [
      disc(0, 0, radius + 3, ink, faded(isLight ? 0.22 : 0.12)),
      isLight ? ring(white, white, 11) : '',
      ring(shaded(t.base), shaded(t.lip), 3),
      ring(shaded(t.hi), inner ? shaded(t.lip) : 'none', 4, 0.64, inner ? 180 / count : 0),
      disc(0, 0, count > 10 ? 24 : 15, shaded(eye), `stroke="${shaded(t.lip)}" stroke-width="3"`),
      disc(-4, -5, 4, white, faded(0.5)),
    ].join(''),
  );
}

/** Where the three flowers stand, from the middle of the pot. */
export const potPlaces = [
  { x: -50, y: 46 },
  { x: 0, y: 88 },
  { x: 50, y: 46 },
];

/**
 * Centred on 0 0, so x runs from -84 to 84 and y from -100 to 100.
 */
const potBox = [-84, -100, 168, 200] as const;
const potBody = (t: Tones) =>
  [
    light(t),
    oval(0, 96, 60, 9, ink, faded(0.2)),
    area('M-60 20H60L48 84q-3 14-18 14H-30q-15 0-18-14z', lit(t), `stroke="${t.lip}" stroke-width="4"`),
    rect(-70, 2, 140, 26, 11, t.lip),
    rect(-70, 0, 140, 21, 10, t.hi),
  ].join('');

/**
 * The stems rise to negative y, where potPlaces has positive values. The pale disc at y 60 lies
 * behind the kindFlower node, which stands at y -60.
 */
export const potPicture = () =>
  drawing(
    'flowerElimination pot',
    potBox,
    () =>
      line('M0 4V-70M-8 4Q-16-24-44-40M8 4Q16-24 44-40', tone.leaf.deep, 7) +
      potBody({ ...tone.orange, hi: '#F7AE84', base: '#DE7B4E', lip: '#A64F2C' }) +
      disc(0, 60, 36, tone.paper.base),
  );

export const lockedPotPicture = () =>
  drawing(
    'flowerElimination locked pot',
    potBox,
    () => potBody(tone.off) + sign('plus', 0, 58, 54, white) + (hasVideos ? sign('video', 54, 6, 44) : ''),
  );

/** A bud on a stem that still waits for its flower. */
export const budPicture = () =>
  drawing(
    'flowerElimination bud',
    [-28, -28, 56, 56],
    () => disc(0, 0, 27, white, faded(0.55)) + disc(0, 0, 27, 'none', `stroke="${white}" stroke-width="4"`),
  );

/** The wicker basket in which the flowers lie. */
export function basketPicture(width: number, height: number) {
  // Rows of dashes like bricks: y % 60 alternates between 44 and 14, so rows start at x 40 and 70
  // in turn. A dash is 40 long with a gap of 20, and the bounds keep it off the rim.
  const weave: string[] = [];
  for (let y = 44; y < height - 50; y += 30)
    for (let x = 40 + (y % 60 > 30 ? 0 : 30); x < width - 74; x += 60) weave.push(`M${x} ${y}h40`);
  return drawing(
    `flowerElimination basket ${width}×${height}`,
    [0, 0, width, height],
    () =>
      [
        rect(0, 20, width, height, 70, ink, faded(0.18)),
        rect(0, 10, width, height, 70, material.ropeLip),
        rect(0, 0, width, height, 70, material.rope),
        rect(
          10,
          10,
          width - 20,
          height - 20,
          60,
          'none',
          `stroke="${material.ropeHi}" stroke-width="10" stroke-dasharray="18 14"`,
        ),
        rect(20, 20, width - 40, height - 40, 52, '#FFF0CF'),
        line(weave.join(''), '#F7DFB0', 14),
      ].join(''),
    24,
  );
}

export const looks: ShopLook[] = [
  { wall: '#FFE3EC', trim: 'awning', accent: 'pink', top: ['#A8E68E', '#6CC86E'], pattern: 'lawn' },
  { wall: '#DDF4E4', trim: 'awning', accent: 'leaf', top: ['#A9DFFA', '#6FBDEE'], pattern: 'checks' },
];
