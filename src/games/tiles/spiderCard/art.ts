/*
 * Draws what is special to this game: tool icons, the spider that receives the runs, the parts of
 * a column and the web pattern of the cloth. Shapes are SVG strings joined in painting order, so
 * later parts cover earlier ones. Sizes come in as parameters where the layout depends on the
 * screen.
 */
import eye from '~icons/fluent-emoji-flat/eyes?raw';
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import web from '~icons/fluent-emoji-flat/spider-web?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { ink, night, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, num, oval, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { whole } from '../../../art/figures/build/whole';
import type { ClothPrint } from '../common/parlour/parlour';

export const icons = {
  open: emoji('spiderCard open', eye, 48),
  unlock: emoji('spiderCard unlock', unlocked, 48),
  tip: emoji('spiderCard tip', bulb, 48),
  lock: emoji('spiderCard lock', locked, 60),
  web: emoji('spiderCard web', web, 210),
};

/**
 * Side is -1 for the left and 1 for the right, which mirrors each curve about x = 16. Lower legs
 * are shorter: on the right the first runs from (22, 15) to (31, 19), the last from (22, 22.2) to
 * (26.5, 29.2).
 */
const legs = (side: number) =>
  [0, 1, 2, 3].map((i) =>
    line(
      `M${16 + 6 * side} ${15 + 2.4 * i}q${(8.5 - i) * side} ${i - 6} ${(9 - 1.5 * i) * side} ${4 + i}`,
      tone.grape.deep,
      1.7,
    ),
  );
/**
 * White, pupil and glint, in this order, or the white would hide the others.
 */
const spiderEye = (x: number) => disc(x, 14.5, 3.1, white) + disc(x, 15.2, 1.8, ink) + disc(x - 0.6, 14.5, 0.6, white);

/** Who collects the finished runs: rounder and friendlier than a real one. */
export const webSpider = whole(
  'spiderCard spider',
  `<svg viewBox="0 0 32 32">${[
    ...legs(-1),
    ...legs(1),
    oval(16, 16.6, 9.6, 9.2, tone.grape.lip),
    oval(16, 15.8, 9.4, 8.6, tone.grape.base),
    spiderEye(12.5),
    spiderEye(19.5),
    oval(9.6, 19, 1.5, 1, tone.pink.base),
    oval(22.4, 19, 1.5, 1, tone.pink.base),
    line('M13.8 19.8q2.2 2.2 4.4 0', ink, 0.9),
  ].join('')}</svg>`,
  { floor: 2, top: 7 },
);

/** Sliced: the strip along which a column grows. */
export const lane = drawing('spiderCard lane', [0, 0, 60, 60], () => rect(0, 0, 60, 60, 14, night, faded(0.13)), 0);
export const dimmer = drawing('spiderCard dimmer', [0, 0, 40, 40], () => rect(0, 0, 40, 40, 0, night, faded(0.6)), 0);

/** The place of a column's first card. */
export const emptyPlace = (width: number) =>
  drawing(`spiderCard place ${width}`, [0, 0, width, (width * 4) / 3], () =>
    rect(
      2,
      2,
      width - 4,
      (width * 4) / 3 - 4,
      10,
      '#FFFFFF',
      'fill-opacity="0.12" stroke="#FFFFFF" stroke-width="3" stroke-opacity="0.55"',
    ),
  );

/** A web in the middle of the cloth's free part, a quarter of one in each near corner, and a seam along the edges. */
export const webPrint: ClothPrint = {
  name: 'webs',
  paint: (width, height, top, colour) => {
    const web = (x: number, y: number, radius: number) => {
      const point = (i: number, r: number) => {
        // Ten directions, 36 degrees apart. The half step keeps spokes off the horizontal: index 0
        // points to 18 degrees.
        const angle = ((i + 0.5) * Math.PI) / 5;
        return [num(r * Math.cos(angle)), num(r * Math.sin(angle))] as const;
      };
      // Slightly longer than the outermost ring: with a radius of 100 the spokes reach 108 and the
      // ring 98.
      const spokes = Array.from({ length: 10 }, (_, i) => `M0 0L${point(i, 1.08 * radius).join(' ')}`).join('');
      const rings = [0.2, 0.38, 0.58, 0.78, 0.98].map((share) => {
        const r = share * radius;
        // Each thread bends towards a point halfway between two spokes and nearer the centre, so
        // it sags inwards. The last ends at index 10, which is the direction of index 0, and
        // closes the ring.
        const threads = Array.from(
          { length: 10 },
          (_, i) => `Q${point(i + 0.5, 0.8 * r).join(' ')} ${point(i + 1, r).join(' ')}`,
        );
        return `M${point(0, r).join(' ')}${threads.join('')}`;
      });
      return at(x, y, line(spokes + rings.join(''), colour, 5));
    };
    // Keeps the middle web clear of the bottom strip. With top 300 and height 1350 this is 1200,
    // so the web is centred at 900 with a radius of 225.
    const low = height - 150;
    // The rectangle that wears this is as tall as the whole cloth but starts below its top, so its
    // lower edge falls outside and the seam shows on three sides.
    const seam = 'stroke-width="5" stroke-dasharray="18 14" stroke-linecap="round" fill-opacity="0"';
    return [
      `<g ${faded(0.45)}>`,
      web(width / 2, (top + 2 * low) / 3, Math.min(230, (low - top) / 4)),
      web(0, height, 300) + web(width, height, 300),
      rect(26, top + 26, width - 52, height, 44, colour, `${seam} stroke="${colour}"`),
      '</g>',
    ].join('');
  },
};
