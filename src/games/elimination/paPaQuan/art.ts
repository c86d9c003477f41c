/*
 * Draws the two pictures of a band as SVG, the flat strip and the rolled-up drum, and lists the
 * shop looks that level.ts hands to the root. Both pictures take a look number, which goes through
 * kinds to the tones, so strip and drum of one look match in colour. The strip carries the sign of
 * its kind as well.
 */
import { ink, white } from '../../../art/drawing/palette';
import { at, clipped, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { ShopLook } from '../common/shop/shop';
import { bandLength, bandWidth } from './things';

/**
 * Indexed by look, so it needs as many entries as lookCount. Looks 0 to 7 are their own kind,
 * while look 8 gives kind 10 and look 9 gives kind 11.
 */
const kinds = [0, 1, 2, 3, 4, 5, 6, 7, 10, 11];
const [w, h] = [bandWidth, bandLength];

/** Upright. The shadow all round shows which of two bands lies on top. */
export function bandPicture(look: number) {
  const kind = kinds[look];
  const t = kindTones(kind);
  // Grows the band's shape evenly on all sides, the corners with it: 10 gives 104 by 410 with
  // radius 40. A negative value shrinks it, so -3 leaves a rim of the deep tone round the inside.
  const outline = (grow: number, fill: string, more = '') =>
    rect(-grow, -grow, w + 2 * grow, h + 2 * grow, 30 + grow, fill, more);
  // Five signs at y 51, 123, 195, 267 and 339, so the middle one sits at half of 390.
  const marks = [0, 1, 2, 3, 4].map((i) => {
    const y = 51 + 72 * i;
    const ground = [
      disc(w / 2, y, 29, t.lip),
      line(`M0 ${y + 50}L${w} ${y + 22}`, t.hi, 16),
      disc(18, y + 36, 7, t.hi) + disc(w - 18, y + 36, 7, t.hi),
    ];
    // The ground changes with the look, in turn: look 4 gives 4 % 3 = 1, the slanting stripe.
    return ground[look % 3] + at(w / 2, y, kindSign(kind, 36));
  });
  return drawing(`paPaQuan band ${look}`, [0, 0, w, h], () =>
    [
      outline(10, ink, faded(0.12)),
      outline(5, ink, faded(0.25)),
      outline(0, t.deep),
      clipped(
        'band',
        outline(-3, white),
        outline(0, t.base) + marks.join('') + rect(w - 12, 0, 12, h, 0, t.lip, faded(0.6)),
      ),
      line(`M11 ${h - 40}V34Q12 14 28 11`, white, 5, faded(0.55)),
    ].join(''),
  );
}

/** The rolled-up part, a drum seen from above. */
export function curlPicture(look: number) {
  const t = kindTones(kinds[look]);
  // As wide as the band, so that the drum fits over the strip.
  return drawing(`paPaQuan curl ${look}`, [0, 0, w, 51], () =>
    [
      rect(-8, -9, w + 16, 72, 20, ink, faded(0.25)),
      rect(-4, -4, w + 8, 59, 14, t.deep),
      rect(-1, -1, w + 2, 53, 12, t.lip),
      rect(-1, 5, w + 2, 34, 8, t.base),
      rect(-1, 12, w + 2, 14, 4, t.hi),
      line(`M10 18H${w - 34}`, white, 5),
      oval(w - 6, 25, 11, 27, t.hi, `stroke="${t.deep}" stroke-width="3"`),
      oval(w - 6, 25, 5, 17, t.deep),
    ].join(''),
  );
}

export const looks: ShopLook[] = [
  { wall: '#FFD0D6', trim: 'bunting', accent: 'grape', top: ['#FFF3DA', '#F8DDB0'], pattern: 'planks' },
  { wall: '#FFE9A8', trim: 'awning', accent: 'sky', top: ['#CDEEFF', '#A2D8F8'], pattern: 'checks' },
  { wall: '#BFE9FF', trim: 'bunting', accent: 'berry', top: ['#CDF4A8', '#A0E08C'], pattern: 'lawn' },
  { wall: '#B9F0E2', trim: 'awning', accent: 'pink', top: ['#FFE0E8', '#FFC0D2'], pattern: 'checks' },
  { wall: '#FFD9B8', trim: 'lanterns', accent: 'berry', top: ['#E6DAFF', '#C4AEF5'], pattern: 'stars' },
];
