import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, line, oval, rect, star } from '../../../art/drawing/shapes';
import { bushMarkup, cloudMarkup, flowerMarkup } from '../../../art/things/nature';

export const sky = (colours: readonly string[], isStarry: boolean) => (width: number, height: number) =>
  drawing(
    `quickWitted sky ${colours} ${width}×${height}`,
    [0, 0, width, height],
    () => {
      const stars = Array.from({ length: isStarry ? 40 : 0 }, (_, i) =>
        at((i * i * 53 + i * 197) % width, (i * 211) % height, area(star(4, 7 + (i % 4) * 2, 3), tone.sun.hi)),
      );
      return fall('sky', ...colours) + rect(0, 0, width, height, 0, 'url(#sky)') + stars.join('');
    },
    0,
  );

/** The ground, whose middle line is where things stand. */
export const land = ({ hi, base, lip }: Tones) =>
  drawing(
    `quickWitted land ${base}`,
    [-600, -260, 1200, 860],
    () =>
      [
        oval(-300, 20, 420, 230, hi, faded(0.7)),
        oval(330, 30, 400, 180, hi),
        at(-270, -24, bushMarkup),
        rect(-600, -14, 1200, 620, 0, base),
        rect(-600, -14, 1200, 12, 0, white, faded(0.3)),
        oval(0, 420, 800, 260, lip, faded(0.4)),
        oval(0, 4, 110, 14, ink, faded(0.15)),
        ...[-290, -130, 110, 280].map((x, i) =>
          at(x, 60 + 50 * (i % 2), flowerMarkup(i % 2 ? white : tone.sun.hi), 1.3),
        ),
      ].join(''),
    0,
  );

export const storeyHeight = 200;

/** One storey of what the goal waits on. */
export const storeys = {
  trunk: () =>
    rect(-70, -101, 140, 202, 0, tone.cocoa.base) +
    line('M-30-70V0M26 10V80', tone.cocoa.lip, 9) +
    at(-78, 50, bushMarkup, 0.6, -14),
  tower: () =>
    rect(-90, -101, 180, 202, 0, '#E9DDF5') +
    line('M-86-96H86M-86 70H86M-40 74v22M40 74v22', '#C9B8E4', 6) +
    area('M-30 40V-24a30 30 0 0 1 60 0V40Z', tone.grape.base),
  stalk: () =>
    line('M0-100C60-40-60 40 0 100', tone.leaf.lip, 56) +
    line('M-4-100C56-40-64 40-4 100', tone.leaf.base, 40) +
    area('M-20 30Q-70-50-130-10Q-90 70-20 30ZM20-40Q60-110 120-76Q90 0 20-40Z', tone.leaf.hi),
  lanterns: () =>
    line('M0-100V100', tone.sun.lip, 6) +
    rect(-26, -58, 52, 116, 8, tone.sun.base) +
    oval(0, 0, 62, 48, tone.berry.base) +
    oval(0, 0, 28, 46, tone.berry.hi),
};
export type Storey = keyof typeof storeys;
export const storey = (kind: Storey) => drawing(`quickWitted ${kind}`, [-130, -100, 260, 200], storeys[kind], 30);

export const cloudBank = () =>
  drawing(
    'quickWitted cloud bank',
    [-500, -70, 1000, 170],
    () => [-380, -190, 0, 190, 380].map((x, i) => at(x, 50 + 14 * (i % 2), cloudMarkup, 1.3)).join(''),
    30,
  );

export const rope = (length: number) =>
  drawing(
    `quickWitted rope ${length}`,
    [-24, 0, 48, length],
    () =>
      [
        line(`M0 0V${length - 30}`, material.ropeLip, 18),
        line(`M0 0V${length - 30}`, material.ropeHi, 10, 'stroke-dasharray="8 16"'),
        line(`M0 ${length - 24}v22a17 17 0 1 1-17 17`, material.metalLip, 12),
        disc(0, length - 30, 19, tone.berry.base),
      ].join(''),
    44,
  );

export const gauge = (length: number) =>
  drawing(
    'quickWitted gauge',
    [-20, -length - 20, 40, length + 40],
    () => line(`M0 0V${-length}`, white, 30) + line(`M0 0V${-length}`, tone.sun.base, 16),
  );
