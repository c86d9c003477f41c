/*
 * Draws the guests, props and scenery of the pouring levels as SVG text. Most pictures give
 * `drawing` a name, a box of left, top, width and height, and a function that returns the markup.
 * Whatever depends on a liquid gets its tones through one lookup, so clothes, brush tip, tags and
 * tree agree with each other. Where a size, colour or stage varies a picture, its name carries
 * that value, to keep the variants apart. Later shapes cover earlier ones, so shadows and dark
 * edges come before the lighter faces.
 */
import christmasTree from '~icons/fluent-emoji-flat/christmas-tree?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fire from '~icons/fluent-emoji-flat/fire?raw';
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix, tint } from '../../../art/figures/build/colour';
import {
  artist,
  boy,
  type CastFigure,
  cat,
  girl,
  inColours,
  monkey,
  paintress,
  panda,
  pig,
  rabbit,
  santa,
} from '../../../art/figures/cast';
import { kindOf, kindSign } from '../../../art/things/signs';
import type { Picture } from '../../../engine';
import { WaterColors } from '../../../kits/pouring/colors';
import type { Guest } from './stories';

/**
 * The id must have a tone in `WaterColors`; callers read `base` and the others from the result
 * without a check.
 */
const tonesOf = (liquid: number): Tones => tone[WaterColors[liquid].tone!];

// ── Who watches ──

const guests: Record<Guest, CastFigure> = { girl, boy, panda, rabbit, cat, monkey, pig, artist, paintress, santa };
/**
 * The undyed cloth that the skins start from.
 */
const cloth: Tones = { hi: '#FFFFFF', base: '#F1ECF8', lip: '#CFC5E2', deep: '#9E95B1' };

/** A guest whose clothes take the colour quarter by quarter: the skins "0" to "4". */
export function guest(who: Guest, liquid: number): CastFigure {
  const to = tonesOf(liquid);
  // Each tone moves from cloth to liquid by the same share: 1 quarter mixes in 0.25, 2 quarters
  // 0.5, and 4 give the full colour.
  const step = (quarters: number): Tones => {
    const part = (name: keyof Tones) => mix(cloth[name], to[name], quarters / 4);
    return { hi: part('hi'), base: part('base'), lip: part('lip'), deep: part('deep') };
  };
  // The keys are strings because the level logic picks a skin with `String(count)`.
  return inColours(
    guests[who],
    Object.fromEntries([0, 1, 2, 3, 4].map((quarters) => [String(quarters), step(quarters)])),
  );
}

// ── The picture and the brush ──

/** The frame on the wall; the picture lies inside. */
export const frame = (size: number): Picture =>
  drawing(
    `frame ${size}`,
    [-size / 2, -size / 2, size, size],
    () => {
      // The cord comes first so that the wood hides its lower ends. With its nail it reaches 56
      // above the box.
      const half = size / 2;
      return [
        line(`M${-0.3 * size} ${-half + 8}L0 ${-half - 44}L${0.3 * size} ${-half + 8}`, material.ropeLip, 5),
        disc(0, -half - 46, 9, tone.grey.lip),
        disc(0, -half - 48, 8, material.metalHi),
        rect(-half, -half + 10, size, size, 34, ink, faded(0.16)),
        rect(-half, -half, size, size, 34, material.woodLip),
        rect(-half, -half, size, size - 10, 34, material.wood),
        rect(-half + 14, -half, size - 28, 8, 4, material.woodHi),
        rect(-half + 20, -half + 20, size - 40, size - 50, 20, material.woodLip),
        rect(-half + 20, -half + 25, size - 40, size - 55, 18, '#FFFDF6'),
      ].join('');
    },
    60,
  );

/** A small sheet that is pinned to the frame. */
export const sheet = /*#__PURE__*/ drawing('model sheet', [-62, -66, 124, 132], () =>
  [
    rect(-60, -54, 120, 118, 10, ink, faded(0.16)),
    rect(-60, -60, 120, 118, 10, white),
    disc(0, -56, 9, tone.berry.lip),
    disc(0, -58, 8, tone.berry.base),
    disc(-3, -61, 2.5, white, faded(0.8)),
  ].join(''),
);

const bristles = 'M-17-62Q-24-88-10-112Q-4-124 4-128Q4-116 14-104Q26-86 17-62z';

/** A brush that stands on its handle. */
export const brushPicture = /*#__PURE__*/ drawing('standing brush', [-20, -130, 40, 210], () =>
  [
    area('M-9-40L-6 66Q0 78 6 66L9-40z', tone.orange.base),
    area('M3-40L2 72Q5 70 6 66L9-40z', tone.orange.lip),
    rect(-17, -66, 34, 32, 6, material.metalLip),
    rect(-17, -66, 34, 26, 6, material.metal),
    rect(-13, -62, 7, 18, 3, white),
    area(bristles, '#F6E3C0'),
    line('M-6-70Q-8-88-1-104M6-70Q9-84 5-98', '#DDBE8C', 4),
  ].join(''),
);
/** The colour on its tip. */
export const wetTip = (liquid: number): Picture => {
  // Same box as the brush, so both pictures line up when laid on each other. The shape is a little
  // wider than the bristles at the bottom and meets them at the tip.
  const { base, hi } = tonesOf(liquid);
  return drawing(`wet tip ${base}`, [-20, -130, 40, 210], () =>
    [
      area('M-20-80Q-10-70 0-79T21-80Q22-94 14-104Q4-116 4-128Q-4-124-10-112Q-19-96-20-80z', base),
      line('M-9-90Q-8-102-2-110', hi, 5),
    ].join(''),
  );
};

const tag = (inner: string) => disc(0, 3, 34, ink, faded(0.16)) + disc(0, 0, 34, white) + inner;

/** What the target wants: a tag with a drop of that colour. */
export const wantedTag = (liquid: number): Picture => {
  // The sign on the drop tells the colour by shape as well.
  const { base, lip } = tonesOf(liquid);
  return drawing(`wanted ${base}`, [-36, -36, 72, 72], () =>
    tag(
      [
        area('M0-26Q22 0 20 9A20 20 0 0 1-20 9Q-22 0 0-26z', lip),
        area('M0-26Q20-1 18 7A18 17 0 0 1-18 7Q-20-1 0-26z', base),
        at(0, 6, kindSign(kindOf(WaterColors[liquid].tone!), 22)),
      ].join(''),
    ),
  );
};
/** The same with a Christmas tree. */
export const treeTag = (liquid: number): Picture => {
  // The tree takes the wanted colour too; the white disc sets the small badge off from it.
  const to = tonesOf(liquid);
  return drawing(`tree tag ${to.base}`, [-36, -36, 72, 72], () =>
    tag(
      [
        placed(tint(evergreenTree, to, '#44911b'), -6, -4, 50),
        disc(15, 14, 15, white),
        disc(15, 14, 12.5, to.base),
        at(15, 14, kindSign(kindOf(WaterColors[liquid].tone!), 17)),
      ].join(''),
    ),
  );
};

/** What is thought of, with two small clouds that lead to the thinker's head. */
export const thought = (size: number): Picture =>
  drawing(
    `thought ${size}`,
    [-size / 2, -size / 2, size, size],
    () => {
      // Eight puffs stand 45° apart around the middle. For a size of 200, `r` is 100: their
      // centres lie 60 out with a radius of 42, so they overlap each other and the middle disc of
      // 62.
      const r = size / 2;
      const puffs = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => {
        const a = (i * Math.PI) / 4;
        return [0.6 * r * Math.cos(a), 0.6 * r * Math.sin(a)];
      });
      // Drawn twice, the faded copy 8 lower as a shadow. The two small discs lie beyond the lower
      // left corner of the box, which fixes the side on which the thinker has to be.
      const cloud = (dy: number, fill: string, more = '') =>
        `<g ${more}>${puffs.map(([x, y]) => disc(x, y + dy, 0.42 * r, fill)).join('')}${disc(0, dy, 0.62 * r, fill)}${disc(-0.86 * r, 0.92 * r + dy, 0.13 * r, fill)}${disc(-1.1 * r, 1.16 * r + dy, 0.08 * r, fill)}</g>`;
      return cloud(8, ink, faded(0.14)) + cloud(0, white);
    },
    40,
  );

// ── The tree ──

const snowy: Tones = { hi: '#F1ECF8', base: '#D3C8EA', lip: '#A99BC4', deep: '#8E80AC' };
/**
 * Indexed by stage, 0 to 5; another stage needs its own size here.
 */
const treeSizes = [290, 325, 360, 395, 430, 440];

/** Grows a quarter at a time, out of the snow into its colour; the fifth stage is decorated. */
export const tree = (liquid: number, stage: number): Picture => {
  const to = tonesOf(liquid);
  const size = treeSizes[stage];
  // The foot stays at y = 0 and the box reaches upwards, so a larger stage grows from the same
  // spot.
  return drawing(`tree ${to.base} ${stage}`, [-size / 2, -size, size, size], () => {
    const look = (raw: string, tones: Tones) => placed(tint(raw, tones, '#44911b'), 0, -size / 2, size);
    if (stage === 5) return look(christmasTree, to);
    if (stage === 4) return look(evergreenTree, to);
    // Height of the colour line above the foot, as a negative y. Stage 1 of size 325 gives 0.265 ×
    // 325, about 86; stage 3 of size 395 gives 0.635 × 395, about 251.
    const y = -size * (0.08 + 0.185 * stage);
    const q = size / 4;
    // Four waves, each half a size wide, run from `-size` to `size`, then the path closes along
    // the foot. At size 360 that is 4 × 180 = 720, wider than the tree, so the clip cuts only at
    // the wavy top.
    const grown = `M${-size} ${y}q${q} -24 ${2 * q} 0t${2 * q} 0t${2 * q} 0t${2 * q} 0V0H${-size}z`;
    const snow = look(evergreenTree, snowy);
    // The coloured tree lies exactly over the snowy one and shows only below the wave; stage 0 has
    // snow alone.
    return stage ? snow + clipped('grown', `<path d="${grown}"/>`, look(evergreenTree, to)) : snow;
  });
};

// ── The rocket ──

const hull = tone.paper;
/** What stands behind the rocket's tank. */
export const rocketBack = /*#__PURE__*/ drawing('rocket back', [-110, -190, 220, 400], () => {
  // Drawn for the right side only and mirrored for the left. Both come before the hull, which
  // covers their inner edges.
  const fin =
    area('M40 60Q104 92 100 176Q70 150 40 156z', tone.berry.lip) +
    area('M40 56Q98 90 96 164Q68 142 40 146z', tone.berry.base);
  return [
    fin,
    `<g transform="scale(-1 1)">${fin}</g>`,
    rect(-34, 150, 68, 34, 8, tone.grey.lip),
    rect(-34, 150, 68, 24, 8, tone.grey.base),
    area('M-62-150H62Q72 20 52 160H-52Q-72 20-62-150z', hull.lip),
    area('M-62-150H62Q70 14 50 150H-50Q-70 14-62-150z', white),
    rect(-46, -142, 92, 290, 44, tone.navy.hi),
  ].join('');
});
/**
 * The base lies at y = 0, so the origin is the point to set on top of the rocket.
 */
export const noseCone = /*#__PURE__*/ drawing('nose cone', [-66, -110, 132, 112], () =>
  [
    area('M-64 0Q-54-70 0-108Q54-70 64 0z', tone.berry.lip),
    area('M-60-6Q-50-70 0-104Q50-70 60-6z', tone.berry.base),
    line('M-34-30Q-28-58-8-78', tone.berry.hi, 9),
  ].join(''),
);
/**
 * The fire is turned upside down about its middle at y = 60 and so hangs from y = 0 downwards.
 */
export const flame = /*#__PURE__*/ drawing(
  'rocket flame',
  [-60, 0, 120, 120],
  () => `<g transform="translate(0 60) rotate(180)">${placed(fire, 0, 0, 120)}</g>`,
);

/** The tower behind the rocket. */
export const tower = (height: number): Picture =>
  drawing(`tower ${height}`, [-70, 0, 140, height], () => {
    let struts = '';
    // Only whole bays of 100 are drawn. A height of 350 gets three, from 20 to 320; below 120
    // there are none.
    for (let y = 20; y + 100 <= height; y += 100)
      struts += `M-52 ${y}L52 ${y + 100}M52 ${y}L-52 ${y + 100}M-52 ${y}H52`;
    // The rails come after the struts and cover their ends at ±52.
    return [
      line(struts, material.metalLip, 9, faded(0.75)),
      rect(-64, 0, 20, height, 6, material.metalLip),
      rect(-64, 0, 14, height, 6, material.metal),
      rect(44, 0, 20, height, 6, material.metalLip),
      rect(44, 0, 14, height, 6, material.metal),
    ].join('');
  });

/** Lamps at the top of the tower: so many are lit. */
export const lamps = (lit: number): Picture =>
  drawing(`lamps ${lit}`, [-150, -44, 300, 88], () =>
    [
      rect(-150, -38, 300, 84, 42, ink, faded(0.16)),
      rect(-150, -44, 300, 84, 42, tone.navy.deep),
      ...[0, 1, 2, 3].map((i) => {
        // The four centres lie evenly about the middle: -102, -34, 34 and 102.
        const x = -102 + 68 * i;
        // Up to three lit lamps use the sun tone; with the fourth all change to leaf. For `lit` =
        // 2, lamps 0 and 1 are sun and the others navy.
        const { base, hi } = i < lit ? (lit > 3 ? tone.leaf : tone.sun) : tone.navy;
        return (
          disc(x, -2, 24, i < lit ? hi : tone.navy.lip) +
          disc(x, -2, 18, base) +
          oval(x - 6, -9, 6, 4, white, faded(i < lit ? 0.9 : 0.25))
        );
      }),
    ].join(''),
  );

/** Rims and sign of an oil drum, in front of what it holds. */
export const drumRims = /*#__PURE__*/ drawing('drum rims', [-60, -16, 120, 244], () => {
  const band = (y: number) =>
    rect(-57, y, 114, 18, 9, material.metalLip) +
    rect(-57, y, 114, 12, 6, material.metal) +
    rect(-48, y + 2, 40, 4, 2, white);
  // The last band ends at 226, just inside the box, whose lower edge is at 228.
  return band(66) + band(136) + band(208);
});
