import { ink, material, type ToneName, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, oval, polygon, rect } from '../../../art/drawing/shapes';
import { type Drop, isCircle, outlineOf, type ShapeName, weightOf } from './things';

/** Colours of a shape, by its size; and what makes it something to eat, within ±50. */
const treats: Record<ShapeName, [readonly ToneName[], (t: Tones) => string]> = {
  round: [
    ['grape', 'orange', 'leaf'],
    (t) =>
      t === tone.leaf
        ? line('M-22-50q-22 50 0 100M22-50q22 50 0 100', t.lip, 9, faded(0.5))
        : at(8, -36, oval(0, 0, 13, 7, tone.leaf.base), 1, -20),
  ],
  cookie: [
    ['cocoa', 'cocoa', 'cocoa'],
    (t) =>
      [
        [-24, -30],
        [22, -34],
        [34, 14],
        [-36, 14],
        [4, 34],
      ]
        .map(([x, y]) => disc(x, y, 7, t.deep))
        .join(''),
  ],
  donut: [
    ['pink', 'sky', 'teal'],
    (t) => disc(0, 0, 39, t.hi) + line('M-26-16l6-8M16-28l8 4M28 8l2 9M-30 10l6 7M-4 30l9 0', tone.sun.base, 7),
  ],
  block: [['pink', 'sky', 'cocoa'], (t) => rect(-50, -50, 100, 24, 0, t.hi)],
  egg: [['teal', 'pink', 'sky'], () => line('M-44-26l14 8 15-10 15 10 15-10 15 10 14-8', white, 7)],
  honey: [['sun', 'lime', 'orange'], (t) => line('M-40 0-20-34H20L40 0 20 34H-20z', t.hi, 5)],
  plank: [['cocoa', 'cocoa', 'cocoa'], () => line('M-44-30l-10 60M54-30l-10 60', white, 9)],
  star: [['sun', 'sun', 'sun'], () => ''],
};

export function treat(drop: Drop) {
  const [shape, radius] = drop;
  const [colours, marks] = treats[shape];
  const t = tone[colours[weightOf(drop)]];
  const d = polygon(outlineOf(drop).map(({ x, y }) => [0.96 * x, -0.96 * y]));
  const body = (fill: string, more = '') =>
    isCircle(shape) ? disc(0, 0, radius - 2, fill, more) : area(d, fill, more);
  const face =
    disc(-14, -3, 5.5, ink) +
    disc(14, -3, 5.5, ink) +
    line('M-7 8q7 8 14 0', ink, 4) +
    oval(-25, 9, 7, 4, white, faded(0.5)) +
    oval(25, 9, 7, 4, white, faded(0.5));
  return drawing(
    `ball treat ${shape} ${radius}`,
    [-radius, -radius, 2 * radius, 2 * radius],
    () =>
      [
        body(t.base),
        clipped('treat', body(white), at(0, 0, marks(t) + oval(-20, -24, 12, 7, white, faded(0.45)), radius / 50)),
        body('none', `stroke="${t.lip}" stroke-width="5" stroke-linejoin="round"`),
        at(0, 0, face, radius / 50),
      ].join(''),
    30,
  );
}

/** On the keys all round things are shown at one scale, so that their sizes can be compared. */
export const iconScale = ([shape]: Drop) => (shape === 'plank' ? 0.5 : 0.7);

/** The pipe that the drops come out of; its mouth is the lower edge. */
export const chute = () =>
  drawing('ball chute', [-100, -600, 200, 600], () =>
    [
      rect(-78, -600, 156, 560, 0, material.metalLip),
      rect(-70, -600, 132, 560, 0, material.metal),
      rect(-52, -600, 18, 560, 0, material.metalHi),
      rect(-100, -62, 200, 62, 18, tone.sun.lip),
      rect(-100, -62, 200, 52, 18, tone.sun.base),
      line('M-78-47H40', tone.sun.hi, 8),
    ].join(''),
  );

/** Over the mouth, from eye to eye. */
export const rimLine = (half: number) =>
  drawing(`ball rim line ${half}`, [-half, -5, 2 * half, 10], () =>
    line(
      Array.from({ length: Math.floor(half / 20) }, (_, i) => `M${40 * i + 10 - 20 * Math.floor(half / 20)} 0h20`).join(
        '',
      ),
      tone.berry.base,
      8,
    ),
  );

export const blameRing = () =>
  drawing(
    'ball blame',
    [-90, -90, 180, 180],
    () =>
      disc(0, 0, 84, 'none', `stroke="${white}" stroke-width="20"`) +
      disc(0, 0, 84, 'none', `stroke="${tone.berry.base}" stroke-width="11"`),
  );

/** A counter under a checked cloth with a scalloped hem. */
export const counter = (cloth: ToneName) =>
  drawing(`ball counter ${cloth}`, [0, 0, 1200, 700], () => {
    const { hi, base, lip } = tone[cloth];
    const hem = `M0 0V226${'q0 40 40 40t40-40'.repeat(15)}V0z`;
    return [
      rect(0, 0, 1200, 700, 0, material.wood),
      // Drawers, which taller screens show.
      [0, 1, 2, 3, 4].map((i) => {
        const x = 20 + 240 * i;
        return (
          rect(x, 250, 200, 150, 18, material.woodHi) +
          rect(x, 258, 200, 146, 18, material.woodLip) +
          rect(x + 6, 258, 188, 136, 14, material.wood) +
          disc(x + 100, 318, 17, hi) +
          disc(x + 100, 315, 13, base)
        );
      }),
      at(0, 12, area(hem, ink, faded(0.16))),
      area(hem, base),
      line('M40 0v226'.concat('m80-226v226'.repeat(14), 'M0 100H1200M0 180H1200'), hi, 30, faded(0.3)),
      rect(0, 30, 1200, 10, 0, lip, faded(0.6)),
      rect(0, 0, 1200, 30, 0, hi),
    ]
      .flat()
      .join('');
  });
