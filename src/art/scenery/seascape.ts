/*
 * Builds a full-screen bay as SVG text, in the colours of one of the named seas. seascape() fixes
 * the horizon from the screen's height and joins three layers in painting order: heaven, water,
 * shore. Each layer covers the lower edge of the one before, so that order must stay. The seed
 * picks what stands on the far coast and on the shore, and it also feeds a separate stream of
 * chance for each layer, so the same name, seed and size give the same picture again.
 */
import castle from '~icons/fluent-emoji-flat/castle?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import wheel from '~icons/fluent-emoji-flat/ferris-wheel?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import hut from '~icons/fluent-emoji-flat/hut?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import shell from '~icons/fluent-emoji-flat/spiral-shell?raw';
import parasol from '~icons/fluent-emoji-flat/umbrella-on-ground?raw';
import type { Picture } from '../../engine/picture';
import { ink, material, tone, white } from '../drawing/palette';
import { area, at, chance, curve, disc, drawing, faded, fall, line, num, oval, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { cloudMarkup } from '../things/nature';

/**
 * The colours of one bay; heaven(), water() and shore() each take from it what they need.
 */
interface Sea {
  sky: readonly [high: string, low: string];
  /** The sun's colour, or the moon's. */
  sun: string;
  /**
   * When set, 24 stars take the place of the two clouds.
   */
  hasStars?: boolean;
  /** The coast beyond the water, far and near. */
  coast: readonly [string, string];
  /**
   * The near tone fills two of the gradient's three stops, so the far one shows only towards the
   * horizon.
   */
  water: readonly [far: string, near: string];
  gleam: string;
  /** The shore on which one stands. */
  sand: readonly [light: string, shade: string];
  /**
   * SVG source, not a finished picture. Autumn, snow and dusk tint theirs by replacing the exact
   * text #44911b, case included; an icon without that text would keep its own colours.
   */
  plant: string;
}

/** The same bay in other weathers and at other hours. */
export const seas = {
  meadow: {
    sky: ['#58BDF7', '#DDF5FF'],
    sun: '#FFF1A8',
    coast: ['#A9E0C4', '#7CCB8E'],
    water: ['#8FE1FB', '#2FA8E4'],
    gleam: '#D3F4FF',
    sand: ['#FFEBB8', '#EFCB86'],
    plant: tree,
  },
  beach: {
    sky: ['#44C5E8', '#FFF3CF'],
    sun: '#FFE16B',
    coast: ['#9ADFCB', '#5CC59E'],
    water: ['#9DF0E2', '#1FB3B6'],
    gleam: '#D6FCF3',
    sand: ['#FFF0C8', '#F3D08E'],
    plant: palm,
  },
  autumn: {
    sky: ['#FF9F7A', '#FFE9BD'],
    sun: '#FFF1C9',
    coast: ['#F2B98E', '#DE8C63'],
    water: ['#FFC9A6', '#5F86D6'],
    gleam: '#FFE8D0',
    sand: ['#FFDDA6', '#E3A868'],
    plant: tree.replaceAll('#44911b', '#EE7B2D'),
  },
  snow: {
    sky: ['#7DB4EA', '#EAF6FF'],
    sun: white,
    coast: ['#C9DFF3', '#A4C8E6'],
    water: ['#B4DDF7', '#3B82C9'],
    gleam: '#E4F4FF',
    sand: [white, '#CFE5F5'],
    plant: fir.replaceAll('#44911b', '#3FA08E'),
  },
  cake: {
    sky: ['#B99AF5', '#FFDDF0'],
    sun: '#FFF3B8',
    coast: ['#F6BFE0', '#E596C8'],
    water: ['#E3CBFF', '#9E7FEA'],
    gleam: '#F4E8FF',
    sand: ['#FFF0D6', '#F2C48C'],
    plant: lollipop,
  },
  dusk: {
    sky: ['#2B2468', '#B57FCB'],
    sun: '#FFF6D0',
    hasStars: true,
    coast: ['#6E5CBA', '#4C3F98'],
    water: ['#8A74D0', '#372A84'],
    gleam: '#B9A8F2',
    sand: ['#BFA9E6', '#8A74C6'],
    plant: fir.replaceAll('#44911b', '#5B49B8'),
  },
} as const satisfies Record<string, Sea>;
export type SeaName = keyof typeof seas;

/** How far below the screen's upper edge the water begins: just under the display, on tall screens lower. */
export const horizonOn = (height: number) => 168 + 0.34 * (height - 1334);

/**
 * Drawn upwards from its foot at y 0, so that at() can set it on the coast. The berry stripes
 * follow the taper of the tower: its half width shrinks from 15 to 10 over 74, which makes 13.6 at
 * 20 up and 12.4 at 38 up.
 */
const lighthouse = [
  area('M-15 0L-10-74H10L15 0z', white),
  area('M-13.6-20H13.6L12.4-38H-12.4zM-11.2-56H11.2L10-74H-10z', tone.berry.base),
  rect(-14, -80, 28, 7, 3, tone.berry.lip),
  rect(-8, -96, 16, 17, 3, '#FFE16B'),
  area('M-12-95L0-110L12-95z', tone.berry.lip),
].join('');

/**
 * The right half gets a thin layer of ink as its shaded side. The snow is painted last and ends at
 * x ±38 on the slopes, where they are 76 high.
 */
const peak = (rockColour: string) =>
  area('M-120 0L0-112L120 0z', rockColour) +
  area('M0-112L120 0H24z', ink, faded(0.08)) +
  area('M0-112L38-76L20-82L6-66L-12-82L-38-76z', white);

/** What stands on the far coast, to the left and to the right of a display in the middle; some bays are mirrored. */
type Sight = (sea: Sea) => string;
/**
 * Raises the picture by 0.42 of its size, so that its foot comes to lie near the coast's line at y
 * 0.
 */
const onCoast = (raw: string, x: number, size: number) => placed(raw, x, -0.42 * size, size);
/**
 * Five sights here and four on the right, both picked by remainder of the seed: seed 7 takes
 * left[2] and right[3]. Adding one to either list changes the bays of existing seeds.
 */
const left: readonly Sight[] = [
  () => at(-262, 2, lighthouse, 1.05),
  ({ coast: [far] }) => at(-290, 0, peak(far)) + at(-190, 0, peak(far), 0.7),
  ({ plant }) => onCoast(house, -290, 66) + onCoast(house, -226, 52) + onCoast(plant, -338, 62),
  ({ plant }) => onCoast(hut, -272, 66) + onCoast(plant, -212, 58) + onCoast(plant, -330, 74),
  () => onCoast(castle, -268, 104),
];
const right: readonly Sight[] = [
  ({ plant }) => onCoast(plant, 236, 62) + onCoast(plant, 288, 78) + onCoast(plant, 342, 58),
  () => onCoast(wheel, 274, 110),
  ({ coast: [far] }) => at(276, 0, peak(far), 1.1),
  ({ plant }) => onCoast(house, 252, 54) + onCoast(house, 312, 64) + onCoast(plant, 358, 60),
];

function heaven(sea: Sea, width: number, horizon: number, seed: number): string {
  const { sky, sun, hasStars, coast } = sea;
  // The draws below follow in the order of the code; one more or one fewer changes everything
  // after it in this layer.
  const random = chance(seed);
  const sunX = width * (0.4 + 0.2 * random());
  const stars = () => disc(width * random(), horizon * random(), 2 + 2 * random(), white, faded(0.85));
  const cloud = (x: number, y: number, scale: number) => at(width * x, y, cloudMarkup, scale, 0, faded(0.8));
  const hill = (x: number, rx: number, ry: number, colour: string) => oval(x, horizon + 10, rx, ry, colour);
  return [
    fall('sky', ...sky),
    rect(0, 0, width, horizon + 4, 0, 'url(#sky)'),
    disc(sunX, horizon - 30, 64, sun, faded(0.3)),
    disc(sunX, horizon - 30, 44, sun),
    hasStars
      ? Array.from({ length: 24 }, stars).join('')
      : cloud(0.1 + 0.12 * random(), horizon - 110, 0.6) + cloud(0.8 + 0.12 * random(), horizon - 132, 0.72),
    hill(width / 2 - 330, 240, 50 + 24 * random(), coast[0]),
    hill(width / 2 + 340, 250, 46 + 28 * random(), coast[0]),
    `<g transform="translate(${width / 2} ${num(horizon - 14)}) scale(${seed % 3 ? 1 : -1} 1)">${left[seed % left.length](sea)}${right[seed % right.length](sea)}</g>`,
    hill(width / 2 - 300, 190, 30, coast[1]),
    hill(width / 2 + 310, 180, 32, coast[1]),
  ].join('');
}

/** Small waves in the distance, long ones near by, and the sun's way over them. */
function water(
  { water: tones, gleam, sun }: Sea,
  width: number,
  height: number,
  horizon: number,
  seed: number,
): string {
  // The offset gives the water a stream other than the sky's, so a change to the draws in heaven()
  // leaves the waves alone.
  const random = chance(seed + 20);
  const deep = height - horizon;
  const parts = [
    fall('water', tones[0], tones[1], tones[1]),
    rect(0, horizon, width, deep + 4, 0, 'url(#water)'),
    rect(0, horizon, width, 5, 0, gleam, faded(0.8)),
  ];
  // Five flat ovals, from 14 to 74 below the horizon, shrink in half width from 70 to 34 and stray
  // at most 30 from the middle.
  for (let i = 0; i < 5; i++)
    parts.push(oval(width / 2 + 60 * (random() - 0.5), horizon + 14 + 15 * i, 70 - 9 * i, 4, sun, faded(0.55)));
  // Each broad patch of light gets its own sixth of the depth between 0.12 and 0.98, so that they
  // cannot all gather at one height.
  for (let i = 0; i < 6; i++) {
    const y = horizon + deep * (0.12 + (0.86 * (i + random())) / 6);
    parts.push(oval(width * random(), y, 150 + 120 * random(), 30 + 26 * random(), gleam, faded(0.13)));
  }
  let waves = '';
  for (let y = horizon + 26; y < height; ) {
    // The scale of a row, from about 0.45 at the horizon to 1.2 at the lower edge. It stays above
    // zero, which the steps of both loops need in order to end.
    const near = 0.45 + (0.75 * (y - horizon)) / deep;
    // A wave is at most 84 · near long and the next begins at least 170 · near further on, so
    // those of a row never touch.
    for (let x = 150 * random() - 40; x < width; x += (170 + 90 * random()) * near) {
      const long = (20 + 22 * random()) * near;
      // The q draws a crest and the t mirrors its control point, which makes the second half a
      // trough of the same length.
      waves += `M${num(x)} ${num(y + 30 * near * random())}q${num(long / 2)}${num(-11 * near)} ${num(long)} 0t${num(long)} 0`;
    }
    // At height 1334 the first row has near ≈ 0.467, so the second lies about 36 lower; the gaps
    // widen from there.
    y += 78 * near;
  }
  return parts.join('') + line(waves, gleam, 5, faded(0.55));
}

/**
 * x and y name the spot on the ground: the shadow lies there, and the picture is raised above it.
 */
const onShore = (raw: string, x: number, y: number, size: number) =>
  oval(x, y, 0.38 * size, 0.08 * size, ink, faded(0.14)) + placed(raw, x, y - 0.44 * size, size);

/** Planks over the surf, with a lifebelt for whoever comes out of the water. */
const landing = (x: number, y: number) => {
  // Planks of 24 at steps of 27 leave gaps of 3, through which the darker base below them shows.
  // That base also reaches 16 below the last plank, as the front edge.
  const planks = Array.from({ length: 7 }, (_, i) => rect(-66, -62 + 27 * i, 132, 24, 5, material.wood));
  const post = (px: number, py: number) =>
    rect(px - 10, py, 20, 52, 8, material.woodLip) + oval(px, py + 3, 10, 6, material.woodHi);
  // Later parts cover earlier ones: base, planks, posts, then the lifebelt on the right post. Its
  // ring has a circumference of about 100.5, so dashes of 12.6 make four coloured and four white
  // pieces.
  return at(
    x,
    y,
    [
      rect(-66, -50, 132, 190, 6, material.woodLip),
      ...planks,
      post(-66, -84),
      post(66, -84),
      disc(66, -42, 21, white),
      `<circle cx="66" cy="-42" r="16" fill="none" stroke="${tone.berry.base}" stroke-width="11" stroke-dasharray="12.6"/>`,
    ].join(''),
  );
};

/** Between the two keys, and beside them. x counts from the middle, y from the shore's line. */
const shores: readonly ((sea: Sea) => string)[] = [
  ({ plant }) => onShore(parasol, -30, 52, 118) + onShore(shell, 62, 66, 34) + onShore(plant, 346, -6, 128),
  ({ plant }) => landing(20, 0) + onShore(plant, -340, -4, 132),
  ({ plant }) => onShore(rock, 6, 40, 92) + onShore(rock, 76, 58, 58) + onShore(plant, -344, -8, 124),
  ({ plant }) =>
    onShore(plant, -52, 44, 112) + onShore(plant, 30, 62, 84) + onShore(rock, 344, -2, 76) + onShore(shell, 92, 78, 30),
  ({ plant }) => landing(-48, 4) + onShore(parasol, 344, -2, 104) + onShore(plant, 66, 64, 92),
];

function shore(sea: Sea, width: number, height: number, seed: number): string {
  const { sand, gleam } = sea;
  const random = chance(seed + 40);
  // Height 1334 puts the shore's line at 1216, and 1624 puts it at 1482.8, leaving a little more
  // sand on tall screens.
  const top = height - 118 - 0.08 * (height - 1334);
  // Values below 1 are shares of the width; the two ends are plain positions 40 outside the
  // screen, so that the curve's ends stay out of sight.
  const line0 = [-40, 0.16, 0.36, 0.5, 0.66, 0.86, width + 40].map((x, i) => {
    // Larger numbers lie lower, so the water reaches deepest into the sand at the middle. There
    // must be one number for each x above.
    const bay = [10, 0, 34, 44, 34, 2, 12][i];
    return [Math.abs(x) < 1 ? width * x : x, top + bay + 16 * (random() - 0.5)] as const;
  });
  // The same line, moved down by drop and closed below the screen. All four layers share line0, so
  // the strips of surf and wet sand run parallel.
  const bank = (drop: number) =>
    `${curve(line0.map(([x, y]) => [x, y + drop] as const))}L${width + 40} ${height + 40}L-40 ${height + 40}Z`;
  // From the highest to the lowest: each layer covers the one before except for a strip of 14, 12
  // and 12 at its top.
  return [
    area(bank(-26), gleam, faded(0.3)),
    area(bank(-12), white, faded(0.6)),
    area(bank(0), sand[1]),
    area(bank(12), sand[0]),
    at(width / 2, top, shores[seed % shores.length](sea)),
  ].join('');
}

/** A bay from the far coast to the shore at one's feet. Boards lie on its open water. */
export const seascape =
  (name: SeaName, seed: number) =>
  (width: number, height: number): Picture =>
    drawing(
      `seascape ${name} ${seed} ${width}×${height}`,
      [0, 0, width, height],
      () => {
        // Sky and water must both get this one value, or a gap or an overlap would open between
        // them.
        const horizon = horizonOn(height);
        const sea = seas[name];
        return (
          heaven(sea, width, horizon, seed) + water(sea, width, height, horizon, seed) + shore(sea, width, height, seed)
        );
      },
      0,
    );
