/*
 * Draws the food, belt, hood, pot and knife as strings of vector shapes. Small helpers build the
 * parts, paint holds one painter for each kind of food, and thingPicture joins a painter with the
 * size listed in things. Later shapes cover earlier ones, so the order in which strings are added
 * decides what is seen. Patterns are computed from the index instead of at random, so a picture
 * comes out the same each time.
 */
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, dashes, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import type { Picture } from '../../../engine';
import { type Thing, things } from './things';

const times = (count: number, thing: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => thing(i)).join('');

/** A long round thing, lit from the left; `skin` is drawn from its upper left corner. */
const roll = (
  w: number,
  h: number,
  [hi, base, lip]: readonly string[],
  skin = '',
  body = rect(0, 0, w, h, w / 2, white),
) =>
  at(
    -w / 2,
    -h / 2,
    clipped(
      'body',
      body,
      rect(0, 0, w, h, 0, lip) + rect(0, 0, 0.8 * w, h, 0, base) + rect(0.17 * w, 0, 0.13 * w, h, 0, hi) + skin,
    ),
  );
const tapered = (w: number, h: number) =>
  area(
    `M0 ${0.3 * h}Q0 ${0.15 * h} ${w / 2} ${0.15 * h}T${w} ${0.3 * h}Q${w} ${0.7 * h} ${0.68 * w} ${0.96 * h}Q${w / 2} ${1.04 * h} ${0.32 * w} ${0.96 * h}Q0 ${0.7 * h} 0 ${0.3 * h}z`,
    white,
  );
/**
 * The leaves start 0.29 h above the middle and are 0.21 h long, so the upright one ends exactly at
 * the picture's upper edge. The body begins at 0.35 h above the middle and, drawn later, hides
 * their lower ends.
 */
const greens = (h: number) =>
  [-32, 0, 32]
    .map((turn) => at(0, -0.29 * h, oval(0, -0.105 * h, 19, 0.105 * h, turn ? tone.leaf.base : tone.leaf.hi), 1, turn))
    .join('');
/**
 * Even strokes sit on the left, odd ones on the right, from 0.3 to 0.78 of the height.
 */
const wrinkles = (w: number, h: number, colour: string) =>
  times(5, (i) => line(`M${i % 2 ? 0.56 * w : 0.14 * w} ${(0.3 + 0.12 * i) * h}h${0.28 * w}`, colour, 6));

/**
 * Longer bread gets more scores: a height of 300 gives three, starting at 88, 156 and 224. The
 * last one starts at least 60 above the lower end.
 */
const bread = (w: number, h: number) =>
  roll(
    w,
    h,
    ['#F7CB84', '#E9A957', '#C27C35'],
    times(Math.floor((h - 80) / 68), (i) => line(`M38 ${88 + 68 * i}l70-34`, '#FFEBC2', 18)),
  );

const paint: Record<Thing, (w: number, h: number) => string> = {
  loaf: bread,
  baguette: bread,
  // The remainder scatters the dots: the first four stand at x 20, 67, 30 and 77. What passes the
  // rounded ends is clipped.
  cucumber: (w, h) =>
    roll(
      w,
      h,
      ['#8FDD73', '#3FB455', '#238A45'],
      times(18, (i) => disc(20 + ((i * 47) % 84), 24 + 18 * i, 4, '#CFF5A8')),
    ),
  radish: (w, h) => greens(h) + roll(w, h, [white, '#F6F1E7', '#DCD2C4'], wrinkles(w, h, '#D3C7B6'), tapered(w, h)),
  carrot: (w, h) => greens(h) + roll(w, h, ['#FFB673', '#FF8427', '#E0650E'], wrinkles(w, h, '#CC5406'), tapered(w, h)),
  sausage: (w, h) =>
    roll(
      w,
      h,
      ['#F59383', '#DE5A4E', '#B23C38'],
      times(4, (i) => line(`M30 ${66 + 40 * i}l48-20`, '#8F2C2C', 8)),
    ),
  // Five columns and eight rows: kernel 7 is in column 2 of row 1, at 54, 27. The last column is
  // darker, on the side away from the light.
  corn: (w, h) =>
    roll(
      w,
      h,
      ['#F2B01E', '#F2B01E', '#D9900F'],
      times(40, (i) =>
        rect(2 + 26 * (i % 5), 2 + 25 * Math.floor(i / 5), 22, 21, 8, i % 5 > 3 ? '#FFC93C' : '#FFE16B'),
      ),
    ),
  melon: (w, h) =>
    roll(
      w,
      h,
      ['#8FDD73', '#67CB5C', '#4DB04F'],
      times(4, (i) => line(`M${27 + 42 * i} 0${'l-9 22l9 22'.repeat(4)}`, '#1D7A42', 15)),
      oval(w / 2, h / 2, w / 2, h / 2, white),
    ),
  // Drawn as a circle from the width alone; the height is not used.
  orange: (w) =>
    disc(0, 0, w / 2, '#F07812') +
    disc(0, 0, w / 2 - 8, '#FFF3D0') +
    disc(0, 0, w / 2 - 14, '#FFA52E') +
    line(dashes(8, 0, w / 2 - 12), '#FFF3D0', 5),
  tomato: (w, h) =>
    oval(0, 0, w / 2, h / 2, '#D63434') +
    oval(-5, -5, w / 2 - 8, h / 2 - 8, '#F95148') +
    line('M-46-6q2-22 20-30', white, 8, faded(0.6)) +
    at(4, -14, area(star(5, 32, 11), tone.leaf.base)),
  sushi: (w) =>
    disc(0, 0, w / 2, '#1F4A38') +
    disc(0, 0, w / 2 - 9, white) +
    rect(-22, -22, 26, 26, 7, '#FF8A5C') +
    disc(14, -4, 12, tone.sun.base) +
    rect(-14, 6, 26, 18, 7, tone.leaf.base),
};

/**
 * The origin is the middle of the picture, on which the painters rely.
 */
export function thingPicture(name: Thing): Picture {
  const [w, h] = things[name];
  return drawing(`crazyCut ${name}`, [-w / 2, -h / 2, w, h], () => paint[name](w, h), 0);
}

/** The belt's slats are this far apart, so that it runs on when shifted by that. */
export const slat = 80;
/**
 * Fourteen slats of 80 fill the 1120 exactly, each with a gap of 4 above and below, so the pattern
 * meets itself after one slat.
 */
export const beltPicture = drawing(
  'crazyCut belt',
  [-170, -560, 340, 1120],
  () =>
    rect(-170, -560, 340, 1120, 0, ink, faded(0.16)) +
    rect(-162, -560, 324, 1120, 0, material.metalLip) +
    rect(-157, -560, 314, 1120, 0, material.metalHi) +
    rect(-142, -560, 284, 1120, 0, '#4A5073') +
    times(14, (i) => rect(-136, slat * i - 556, 272, slat - 8, 10, '#5B628A')),
  0,
);

/** It reaches beyond the top of the tallest phone, and the pot beyond its bottom: what is longer than the belt may not show there. */
export const hoodPicture = (name: ToneName) =>
  drawing(
    `crazyCut hood ${name}`,
    [-200, -160, 400, 640],
    () => {
      // The hands of the three dials are turned by -60, 10 and 80 degrees. The slanted stripes
      // start left of the band and end right of it, so that the clip cuts them cleanly at both
      // ends.
      const { hi, base, lip } = tone[name];
      return (
        rect(-160, 460, 320, 38, 10, ink, faded(0.3)) +
        rect(-200, -180, 400, 660, 40, lip) +
        rect(-200, -180, 400, 644, 40, base) +
        rect(-180, -180, 18, 580, 9, hi) +
        [-92, 0, 92]
          .map((x, i) =>
            at(
              x,
              340,
              disc(0, 4, 36, lip) +
                disc(0, 0, 34, white) +
                line(dashes(8, 22, 27), lip, 3) +
                at(0, 0, line('M0 0V-20', ink, 6), 1, 70 * i - 60),
            ),
          )
          .join('') +
        clipped(
          'band',
          rect(-176, 414, 352, 30, 15, white),
          rect(-176, 414, 352, 30, 0, white) + times(8, (i) => area(`M${48 * i - 190} 444l20-30h24l-20 30z`, lip)),
        )
      );
    },
    24,
  );

export const potPicture = (name: ToneName) =>
  drawing(`crazyCut pot ${name}`, [-260, 0, 520, 600], () => {
    // Two rows of seven holes; from index 7 on they move down and half a step to the right. Index
    // 8 lands at -80, 136.
    const { hi, base, lip } = tone[name];
    return (
      rect(-260, 44, 520, 30, 15, lip) +
      rect(-214, 10, 428, 610, 30, lip) +
      rect(-214, 10, 396, 610, 30, base) +
      rect(-186, 64, 18, 300, 9, hi) +
      times(14, (i) => disc(44 * (i % 7) - 146 + (i > 6 ? 22 : 0), i > 6 ? 136 : 90, 11, white, faded(0.8))) +
      rect(-230, 6, 460, 40, 20, lip) +
      rect(-230, 0, 460, 34, 17, material.metalHi)
    );
  });

/** The knife turns round the end of its handle, on the right; its edge runs along the lower side. */
const box = [-480, -70, 490, 80] as const;
const handle =
  rect(-132, -66, 136, 40, 18, tone.cocoa.deep) +
  rect(-132, -66, 136, 32, 16, tone.cocoa.base) +
  disc(-90, -49, 5, material.metalHi) +
  disc(-44, -49, 5, material.metalHi);
/**
 * The outline serves twice, as the clip for the metal and as the stroke. The stroke comes after
 * the clip, which would otherwise cut away its outer half.
 */
function blade(outline: string, [hi, base, lip]: readonly string[]): string {
  const shine = area('M-330-70h44l-40 80h-44zM-270-70h16l-40 80h-16z', hi, faded(0.7));
  return (
    clipped(
      'blade',
      area(outline, white),
      rect(-480, -70, 370, 80, 0, base) + shine + rect(-480, -14, 370, 20, 0, hi),
    ) + line(outline, lip, 4)
  );
}
const whole = 'M-122-68H-474Q-470-6-396 0H-122z';
const steel = [white, material.metal, material.metalLip];
/**
 * All share one box, so they can lie on top of each other and turn round the same point. Stump and
 * shard follow the same break, through -262, -68, then -244, -44, then -268, -28 to -254, 0, and
 * so fit together.
 */
export const knifePictures = {
  plain: drawing('crazyCut knife', box, () => handle + blade(whole, steel)),
  gold: drawing('crazyCut gold knife', box, () => handle + blade(whole, [tone.sun.hi, tone.sun.base, tone.sun.lip])),
  stump: drawing('crazyCut stump', box, () => handle + blade('M-122-68H-262l18 24l-24 16l14 28H-122z', steel)),
  shard: drawing('crazyCut shard', box, () => blade('M-262-68H-474Q-470-6-396 0H-254l-14-28l24-16z', steel)),
  cracks: [-370, -250].map((x) =>
    drawing(
      `crazyCut crack ${x}`,
      box,
      () =>
        area(`M${x - 20} 2l20-24l18 24z`, '#4A5073') +
        line(`M${x}-18l-12-16l18-12l-8-18M${x - 12}-34l-18-6`, tone.berry.lip, 6),
    ),
  ),
};

/**
 * Eight dashes of 26, one every 38, run from -146 to 146 and so lie evenly about the middle.
 */
export const linePicture = drawing('crazyCut line', [-150, -5, 300, 10], () =>
  times(8, (i) => rect(38 * i - 146, -4, 26, 8, 4, white)),
);
