/*
 * Draws the game's pictures and figures in code. The makers take a kind, which picks the tones and
 * the sign, and spriteCfg gathers their results by type for the pigs, the cabbages and the crumbs'
 * tint. The head and tail figures carry one skin per type, and their motions bear the names that
 * PigArchCabbageAnim holds as values, so the two must be changed together. The beds and farms make
 * the ground and the scenery.
 */
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import cottage from '~icons/fluent-emoji-flat/house-with-garden?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import { ink, material, type Tones, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { arc, squash, wave } from '../../../art/figures/moves';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { FigureData, Motion, Picture } from '../../../engine';
import { assign } from '../../../engine';
import { fence, floor, hills, place, props, sky } from '../../../kits/screen/layers';
import { cellLength, type PigArchCabbageSpriteInfo } from './PigArchCabbageDef';

/** The collection's kinds for types 1 to 5: pink, green, blue, yellow, purple. */
const kindOfType = [7, 3, 5, 2, 6];
const coatOf = (kind: number) => mix(kindTones(kind).base, kindTones(kind).hi, 0.45);
/**
 * Width of the body strip, here and for bodyNode in the stage. A cell measures 101, so pigs side
 * by side have 23 between their flanks.
 */
export const girth = 78;

const cabbage = (kind: number, { hi, base, lip, deep }: Tones = kindTones(kind)) =>
  drawing(`pigArchCabbage cabbage ${kind}`, [-46, -46, 92, 92], () => {
    // One leaf with its foot at the origin. Five copies, 72 degrees apart, make the ring, and the
    // disc painted after them covers their feet.
    const leaf =
      area('M0 0C-34-8-32-42-12-42Q0-50 12-42C32-42 34-8 0 0z', lip, `stroke="${deep}" stroke-width="2"`) +
      line('M0-26V-39M0-31l-8-6M0-31l8-6', hi, 2.5);
    return [
      ...[0, 72, 144, 216, 288].map((angle) => at(0, 2, leaf, 1, angle)),
      disc(0, 0, 29, hi),
      area('M-29 0A29 29 0 0 0 14 25Q8-8-24-16z', base),
      area('M29 0A29 29 0 0 1-6 28Q0-2 25-14z', mix(base, hi, 0.4)),
      line('M-24-16Q-6-11 3 3M-6 28Q0-2 25-14M-14-22Q2-18 12-24', lip, 2.5),
      disc(0, 1, 19, lip, `stroke="${hi}" stroke-width="2.5"`),
      at(0, 1, kindSign(kind, 27)),
    ].join('');
  });

/** Only stretched, so alike all along. */
const flank = (kind: number, y: number, height: number) => {
  // Bands from back to front: the rim over the whole width, the coat from −35 to 35, which leaves
  // 4 of the rim on either side, and a streak from −24 to −15.
  const { lip, hi } = kindTones(kind);
  return (
    rect(-girth / 2, y, girth, height, 0, lip) +
    rect(4 - girth / 2, y, girth - 8, height, 0, coatOf(kind)) +
    rect(-24, y, 9, height, 0, hi)
  );
};
/**
 * Painted from −10 to 110 in a box from 0 to 100, so that neither end of the bands falls inside
 * the picture.
 */
const body = (kind: number) =>
  drawing(`pigArchCabbage body ${kind}`, [-girth / 2, 0, girth, 100], () => flank(kind, -10, 120), 0);

const rump = (kind: number) =>
  drawing(`pigArchCabbage rump ${kind}`, [-50, -50, 100, 100], () => {
    // The arcs are 39 and 35 wide to each side, like the rim and coat of flank, so the rump runs
    // on from the body without a step. The sign is turned by 180 and so stands upright on a pig
    // that heads up, whose node is turned by 180 as well.
    const { lip, deep } = kindTones(kind);
    return [
      ...[-1, 1].map((side) => oval(side * 39, 0, 9, 12, deep)),
      area('M-39 3V4A39 36 0 0 1 39 4z', lip),
      area('M-35 6V4A35 32 0 0 1 35 4V6z', coatOf(kind)),
      flank(kind, 3, 12),
      at(4, -4, kindSign(kind, 26), 1, 180, faded(0.85)),
    ].join('');
  });

const curl = (kind: number) =>
  drawing(`pigArchCabbage curl ${kind}`, [-20, -20, 40, 40], () =>
    line('M0 4C0-6 14-6 12-13S-2-17 0-10S-6-6-12-14', kindTones(kind).lip, 5),
  );

/** From above, the snout towards the lower edge. */
const face = (kind: number, mood: 'calm' | 'open' | 'shut') =>
  drawing(`pigArchCabbage face ${kind} ${mood}`, [-52, -52, 104, 104], () => {
    const { lip, base, hi, deep } = kindTones(kind);
    const rim = `stroke="${lip}" stroke-width="4" stroke-linejoin="round"`;
    // Adds the mirror image across x = 0, so ears, cheeks, eyes and nostrils are given for one
    // side only: a nostril at 8 gets its twin at −8.
    const both = (half: string) => `${half}<g transform="scale(-1 1)">${half}</g>`;
    // Later shapes cover earlier ones. With the mood 'open' the snout moves from 30 up to 22,
    // which uncovers the lower part of the mouth painted before it.
    return [
      both(area('M14-34Q34-54 47-44Q52-26 38-12z', base, rim)),
      oval(0, -2, 43, 38, coatOf(kind), rim),
      both(oval(30, 12, 7, 5, '#FF6F91', faded(0.55))),
      both(
        mood === 'shut'
          ? line('M25-9L13-3L25 2', ink, 4)
          : disc(18, -4, 9.5, white) + disc(17, -1, 6, ink) + disc(15, -3, 2, white),
      ),
      mood === 'open' ? oval(0, 38, 19, 16, deep) : '',
      oval(0, mood === 'open' ? 22 : 30, 22, 16, mix(hi, white, 0.35), rim),
      both(oval(8, mood === 'open' ? 23 : 31, 4, 6, deep)),
    ].join('');
  });

const part = (name: string, picture: Picture, hidden = false) => ({
  name,
  picture,
  x: 0,
  y: 0,
  pivotX: 0.5,
  pivotY: 0.5,
  hidden,
});

function figure(
  name: string,
  pictures: (kind: number) => Record<string, Picture>,
  motions: Record<string, Motion>,
): FigureData {
  // The first kind supplies the part names, and the other skins bring pictures under the same
  // names. Only the first part shows at rest; the rest stay hidden until a motion brings them out.
  return {
    name: `pigArchCabbage ${name}`,
    width: 100,
    height: 100,
    parts: Object.entries(pictures(kindOfType[0])).map(([id, picture], i) => part(id, picture, i > 0)),
    names: Object.keys(motions),
    motion: (id) => motions[id],
    skins: Object.fromEntries(kindOfType.map((kind, i) => [`pig${i + 1}`, pictures(kind)])),
  };
}

/** Another face for the length of the motion. */
const grimace = (mood: string, seconds: number, share: number): Motion => ({
  seconds,
  pose(t, parts) {
    // The faces trade places only while t is below 1.
    if (t >= 1) return;
    parts('calm').opacity = 0;
    parts(mood).opacity = 1;
    squash(parts(mood), share * arc(t));
  },
});

/**
 * The open mouth of 'chi' lasts 0.12 s, longer than the half step of about 0.07 s after which bite
 * plays 'chi2', so the calm face doesn't flash up in between. 'zhuang' takes 0.2 s, as long as the
 * shake there and back.
 */
export const head = figure(
  'head',
  (kind) => ({ calm: face(kind, 'calm'), open: face(kind, 'open'), shut: face(kind, 'shut') }),
  {
    daiji: { seconds: 1.8, pose: (t, parts) => void assign(parts('calm'), { angle: 4 * wave(t) }) },
    chi: grimace('open', 0.12, -0.12),
    chi2: grimace('shut', 0.2, 0.12),
    zhuang: grimace('shut', 0.2, 0.22),
    shengli: grimace('open', 0.4, -0.1),
  },
);

export const tail = figure('tail', (kind) => ({ curl: curl(kind) }), {
  daiji: { seconds: 0.9, pose: (t, parts) => void assign(parts('curl'), { angle: 18 * wave(t) }) },
});

const crumb = drawing('pigArchCabbage crumb', [-12, -8, 24, 16], () => area('M-12 0Q0-16 12 0Q0 16-12 0z', white), 2);
const bits = Array.from({ length: 8 }, (_, i) => `bit${i}`);
const scatter: Motion = {
  seconds: 0.4,
  pose(t, parts) {
    // Fast at first, then slower: 20 at the start, 50 after a quarter of the time and 80 at the
    // end, which is half the figure's width. The bits keep their full opacity for the first half
    // and fade to 0 over the second.
    const far = 20 + 60 * Math.sqrt(t);
    for (const [i, name] of bits.entries())
      assign(parts(name), {
        x: far * Math.cos(0.8 * i),
        y: far * Math.sin(0.8 * i),
        angle: 46 * i + 200 * t,
        opacity: Math.min(1, 2 - 2 * t),
      });
  },
};
/** White, to be tinted. */
export const crumbs: FigureData = {
  name: 'pigArchCabbage crumbs',
  width: 160,
  height: 160,
  parts: bits.map((name) => part(name, crumb, true)),
  names: ['animation'],
  motion: () => scatter,
};

/**
 * The type is the place in kindOfType plus one, and pigSkin must match the skin names made in
 * figure: type 3 has kind 5 and 'pig3'.
 */
export const spriteCfg: PigArchCabbageSpriteInfo[] = kindOfType.map((kind, i) => ({
  type: i + 1,
  sprite: cabbage(kind),
  pigBodySprite: body(kind),
  pigTailSprite: rump(kind),
  pigSkin: `pig${i + 1}`,
  color: kindTones(kind).base,
}));

/** A bed of light soil, open on all sides; its box is that of the cells. */
export function bed(rows: number, cols: number): Picture {
  const [w, h] = [cols * cellLength, rows * cellLength];
  const plot = (i: number) => {
    // With 4 columns, plot 6 lies in column 2 of row 1, and as 2 + 1 is odd it gets the first
    // tone. Taking 3 off every side leaves a gap of 6 between plots.
    const [x, y] = [i % cols, Math.floor(i / cols)];
    return rect(
      x * cellLength + 3,
      y * cellLength + 3,
      cellLength - 6,
      cellLength - 6,
      18,
      (x + y) % 2 ? '#F3D5A8' : '#F8E0B8',
    );
  };
  // The first slab reaches 22 below the box and the second only 12, so a strip of 10 shows as the
  // bed's front edge.
  const paint = () =>
    rect(-12, -4, w + 24, h + 26, 28, material.soilLow) +
    rect(-12, -12, w + 24, h + 24, 28, material.soilHi) +
    Array.from({ length: rows * cols }, (_, i) => plot(i)).join('');
  return drawing(`pigArchCabbage bed ${rows}×${cols}`, [0, 0, w, h], paint, 26);
}

const farm = (name: string, air: [string, string], far: string, lawn: string, building: string) =>
  place(
    `pigArchCabbage ${name}`,
    sky(air[0], air[1], air[1], air[1], air[1]),
    hills(-540, far, 330),
    props([building, 250, -500, 190], [tree, -310, -520, 170]),
    floor(lawn, lawn, -432),
    fence(-424),
    props([sunflower, -320, 690, 110], [sunflower, -230, 720, 84], [sunflower, 310, 700, 110]),
  );

/**
 * pigStage uses each for two stages running: 1 and 2 get the first, 3 and 4 the second.
 */
export const farms = [
  farm('spring', ['#6CCBFA', '#DAF4FF'], '#A5E3C4', '#83D474', cottage),
  farm('harvest', ['#FFB386', '#FFEECB'], '#F2CB7E', '#BBD06A', tractor),
  farm('evening', ['#8F7CE0', '#FFD1DC'], '#8FB9C4', '#58B183', cottage),
];
