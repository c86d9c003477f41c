/*
 * Draws the scenery of the ladder game as vector pictures. Each function hands drawing a name, a
 * box and a callback that builds markup; what comes later in the string is painted over what came
 * earlier, so the order of the parts is their depth. The tones and sky colours come from level.ts,
 * and land and cloudBank mix a sky colour into their own.
 */
import castle from '~icons/fluent-emoji-flat/castle?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import cottage from '~icons/fluent-emoji-flat/house-with-garden?raw';
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, line, oval, rect, star } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix, shaded } from '../../../art/figures/build/colour';
import { bushMarkup, cloudMarkup, flowerMarkup } from '../../../art/things/nature';

export const sky = (colours: readonly string[], isStarry: boolean) => (width: number, height: number) =>
  drawing(
    `quickWitted sky ${colours} ${width}×${height}`,
    [0, 0, width, height],
    () => {
      // Fixed arithmetic instead of chance, so the stars keep their places: on a width of 1000, i
      // = 1 gives x = 250 and i = 2 gives 606.
      const stars = Array.from({ length: isStarry ? 40 : 0 }, (_, i) =>
        at((i * i * 53 + i * 197) % width, (i * 211) % height, area(star(4, 7 + (i % 4) * 2, 3), tone.sun.hi)),
      );
      // The fall is given the name sky, which the rectangle's fill refers to; the two must agree.
      return fall('sky', ...colours) + rect(0, 0, width, height, 0, 'url(#sky)') + stars.join('');
    },
    0,
  );

/**
 * The ground, whose middle line is where things stand. Behind it lies a country of hills in the haze of its own sky, and
 * before it a slope goes down to the lower edge.
 */
export const land = ({ hi, base, lip }: Tones, air: string) =>
  drawing(
    `quickWitted land ${base} ${air}`,
    [-600, -330, 1200, 930],
    () => {
      // The paler oval lies 9 higher and is painted first, so only a lit rim shows above the hill.
      const crest = (x: number, y: number, rx: number, ry: number, fill: string) =>
        oval(x, y - 9, rx, ry, mix(fill, white, 0.4)) + oval(x, y, rx, ry, fill);
      const slope = (d: string, fill: string) => at(0, -10, area(d, mix(fill, white, 0.35))) + area(d, fill);
      const stand = (raw: string, x: number, foot: number, size: number, haze: number) =>
        placed(shaded(raw, mix(lip, air, haze), mix(mix(hi, white, 0.45), air, haze)), x, foot - 0.45 * size, size);
      const [far, near] = [mix(hi, air, 0.55), mix(hi, air, 0.2)];
      // From far to near. The slopes run down to y = 620, past the box's lower edge at 600, so no
      // gap shows there.
      return [
        crest(-330, 40, 330, 270, far),
        crest(190, 60, 360, 230, far),
        stand(castle, 150, -150, 120, 0.45),
        stand(fir, -250, -196, 74, 0.4) + stand(fir, -300, -214, 96, 0.4),
        crest(-60, 90, 420, 170, near),
        crest(470, 70, 330, 190, near),
        stand(tree, -345, -36, 150, 0.1) + stand(tree, -262, -30, 104, 0.1),
        stand(cottage, 128, -52, 104, 0.1) + stand(tree, 196, -44, 92, 0.1),
        slope('M-600 620V-8Q0-20 600-8V620z', base),
        oval(-210, 52, 200, 26, hi, faded(0.5)) + oval(250, 96, 230, 30, hi, faded(0.4)),
        oval(0, 6, 110, 14, ink, faded(0.15)),
        slope('M-600 620V190Q-330 110-60 168T600 150V620z', mix(base, lip, 0.35)),
        slope('M-600 620V318Q-220 236 90 292T600 262V620z', mix(base, lip, 0.65)),
        ...[-290, -130, 110, 280, -40, 210].map((x, i) =>
          at(x, 46 + 38 * (i % 3), flowerMarkup(i % 2 ? white : tone.sun.hi), 1.3),
        ),
        at(-318, 176, bushOf(lip, hi), 0.9) + at(330, 178, bushOf(lip, hi), 0.8) + at(40, 300, bushOf(lip, hi), 0.6),
      ].join('');
    },
    0,
  );
/**
 * With a string to look for, replace changes only the first match and does nothing when there is
 * none, so both colours must be written as they are in bushMarkup.
 */
const bushOf = (dark: string, bright: string) =>
  bushMarkup.replace('#5DBB5A', mix(dark, bright, 0.25)).replace('#8ADB7C', mix(dark, bright, 0.7));

/**
 * Also the height of a ladder in level.ts; the storeys below are drawn to fit 200.
 */
export const storeyHeight = 200;

/** One storey of what the goal waits on. */
const storeys = {
  // The trunk goes from -101 to 101, one beyond the box at each end, so that stacked storeys show
  // no seam.
  trunk: () =>
    rect(-70, -101, 140, 202, 0, tone.cocoa.base) +
    line('M-30-70V0M26 10V80', tone.cocoa.lip, 9) +
    at(-78, 50, bushMarkup, 0.6, -14),
  tower: () =>
    rect(-90, -101, 180, 202, 0, '#E9DDF5') +
    line('M-86-96H86M-86 70H86M-40 74v22M40 74v22', '#C9B8E4', 6) +
    area('M-30 40V-24a30 30 0 0 1 60 0V40Z', tone.grape.base),
  // Each curve starts and ends at the same x and in the same direction, so stacked stalks join
  // without a kink.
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
/**
 * A new key here needs a tale of the same name in level.ts, which looks its tales up by storey.
 */
export type Storey = keyof typeof storeys;
export const storey = (kind: Storey) => drawing(`quickWitted ${kind}`, [-130, -100, 260, 200], storeys[kind], 30);

/** White above, and below in the shade of its own sky. */
export const cloudBank = (air: string) =>
  drawing(
    `quickWitted cloud bank ${air}`,
    [-500, -90, 1000, 190],
    () => {
      const puff = (x: number, y: number, scale: number, fill: string) =>
        at(x, y, cloudMarkup.replace(white, fill), scale);
      const [belly, shadow] = [mix(white, air, 0.3), mix(white, air, 0.55)];
      const row = (xs: readonly number[], y: number, scale: number) =>
        xs.map((x, i) => puff(x, y + 16 * (i % 2), scale + 0.2 * (i % 3), shadow)).join('') +
        xs.map((x, i) => puff(x, y - 9 + 16 * (i % 2), scale + 0.2 * (i % 3), belly)).join('');
      return [
        row([-420, -250, -60, 130, 330, 460], 26, 1),
        ...[-330, -120, 70, 250, 420].map((x, i) => {
          // Gives 0.9, 1.4, 1.15, 0.9 and 1.4 for the five puffs, so neighbours differ in size.
          const scale = 0.9 + 0.25 * ((i * 2) % 3);
          return puff(x, 58, scale, belly) + puff(x - 3, 48, 0.96 * scale, white);
        }),
      ].join('');
    },
    30,
  );

/**
 * At a length of 630 the cord ends at 600 and the hook starts at 606; its ring reaches below the
 * box, to about 662.
 */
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
