/*
 * Draws the pictures of the hot pot game from vector shapes: foods, tray, dishes, pots and the
 * counter they move along. Pictures that are laid over one another share a box around the same
 * origin: cell, dish and food use one, pot and lid the other, so they fit without offsets. Within
 * a drawing the shapes are painted in order, and later ones cover earlier ones.
 */
import broccoli from '~icons/fluent-emoji-flat/broccoli?raw';
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import meat from '~icons/fluent-emoji-flat/cut-of-meat?raw';
import dumpling from '~icons/fluent-emoji-flat/dumpling?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import eggplant from '~icons/fluent-emoji-flat/eggplant?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import fishCake from '~icons/fluent-emoji-flat/fish-cake-with-swirl?raw';
import greens from '~icons/fluent-emoji-flat/leafy-green?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import oden from '~icons/fluent-emoji-flat/oden?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { ShopLook } from '../common/shop/shop';

/** By id, from 1. */
const foodCfgs = [meat, greens, shrimp, corn, mushroom, dumpling, fish, eggplant, fishCake, carrot, broccoli, oden];

const cellSize = 100;
/**
 * From the middle of one place to the middle of the next, a cell and a gap of 10. The tray is
 * measured in it, so a change here resizes the tray as well.
 */
export const pitch = cellSize + 10;
const box = [-50, -50, cellSize, cellSize] as const;

/**
 * Ids count from 1 and the list from 0: id 1 is the meat, id 12 the oden. Reordering foodCfgs
 * would change what the ids in the stages look like.
 */
export const foodPicture = (id: number) =>
  drawing(`hotPotElimination food ${id}`, box, () => placed(foodCfgs[id - 1], 0, 0, 84));

/** The bamboo tray, with a mat under the inner places. */
export function trayPicture(rows: number, columns: number) {
  // The extra 30 leave a rim of 15 on either side. A grid of 4 × 4 gives 470 × 470; 7 rows of 6
  // give a width of 690 and a height of 800.
  const [w, h] = [columns * pitch + 30, rows * pitch + 30];
  // One path holds all the slats, 22 apart and clear of the rounded ends. At a height of 470 there
  // are floor(270 / 22) = 12 of them, from y 111 to y 353.
  const slats = Array.from({ length: Math.floor((h - 200) / 22) }, (_, i) => `M24 ${111 + 22 * i}H${w - 24}`).join('');
  return drawing(
    `hotPotElimination tray ${rows}×${columns}`,
    [0, 0, w, h],
    () =>
      [
        rect(0, 20, w, h, 150, ink, faded(0.2)),
        rect(0, 10, w, h, 150, material.woodLip),
        rect(0, 0, w, h, 150, material.woodHi),
        rect(10, 10, w - 20, h - 20, 140, material.wood),
        line(slats, material.woodGrain, 3, faded(0.6)),
        rect(pitch + 12, pitch + 12, w - 2 * pitch - 24, h - 2 * pitch - 24, 30, tone.cocoa.lip),
      ].join(''),
    24,
  );
}

export const cellPicture = () =>
  drawing('hotPotElimination cell', box, () => disc(0, 0, 48, tone.cocoa.hi, faded(0.8)));

/** The white dish of a food that may be taken. */
export const framePicture = () =>
  drawing(
    'hotPotElimination kuang',
    box,
    () =>
      disc(0, 6, 52, tone.sky.lip) +
      disc(0, 0, 52, white) +
      disc(0, 0, 46, '#F1F8FF', `stroke="${tone.sky.hi}" stroke-width="3"`),
  );

export interface HPHotPotBottomInfo {
  pot: ToneName;
  broth: string;
}
/**
 * The tones must stay distinct, because potPicture names its drawing by the tone alone and not by
 * the broth.
 */
export const hotPotBottomCfgs: HPHotPotBottomInfo[] = [
  { pot: 'teal', broth: '#F4603E' },
  { pot: 'navy', broth: '#FFE7B0' },
  { pot: 'sun', broth: '#E8452F' },
  { pot: 'grape', broth: '#FFB347' },
];

const potBox = [-115, -100, 230, 200] as const;

/**
 * Painted from back to front: the flames come before the body, which covers what overlaps it, then
 * rim, broth and bubbles, and last the white plate on the belly.
 */
export const potPicture = ({ pot, broth }: HPHotPotBottomInfo) =>
  drawing(`hotPotElimination pot ${pot}`, potBox, () => {
    const t = tone[pot];
    // Drawn around its own origin, so that one flame can be set down at four places under the pot.
    const flame = area('M0-16Q14 2 9 10Q0 18-9 10Q-14 2 0-16z', tone.orange.base) + oval(0, 7, 5, 7, tone.sun.hi);
    return [
      light(t),
      rect(-84, 84, 168, 18, 9, tone.grey.deep),
      ...[-68, -42, 42, 68].map((x) => at(x, 72, flame)),
      line('M-112-8H112', t.deep, 16),
      area('M-100-36H100Q102 66 44 66H-44Q-102 66-100-36z', t.lip),
      area('M-100-36H100Q102 56 44 56H-44Q-102 56-100-36z', lit(t)),
      oval(0, -36, 104, 42, material.metalHi),
      oval(0, -36, 93, 33, t.deep),
      oval(0, -32, 89, 29, broth),
      ...[
        [-30, -16],
        [34, -48],
        [74, -28],
        [-68, -40],
      ].map(([x, y]) => disc(x, y, 5, white, faded(0.5))),
      disc(0, 50, 49, t.deep),
      disc(0, 47, 47, white),
    ].join('');
  });

/**
 * Its lower oval has the same middle as the rim of the pot, y -36, and is 2 smaller in both radii,
 * so a thin edge of the rim stays visible around a closed lid.
 */
export const lidPicture = () =>
  drawing(
    'hotPotElimination lid',
    potBox,
    () =>
      oval(0, -36, 102, 40, material.metalLip) +
      oval(0, -44, 98, 39, material.metal) +
      line('M-70-50Q-56-68-26-72', white, 7) +
      rect(-17, -76, 34, 28, 12, tone.berry.base),
  );

/** Where a food is still missing in the broth. */
export const hollowPicture = () =>
  drawing(
    'hotPotElimination hollow',
    [-26, -18, 52, 36],
    () => oval(0, 0, 23, 14, ink, faded(0.22)) + oval(0, 0, 23, 14, 'none', `stroke="${white}" stroke-width="3.5"`),
  );

/**
 * The t command mirrors the bend of the q before it, so each strand swings left and then right on
 * its way from y 26 up to y -26.
 */
export const steamPicture = () =>
  drawing('hotPotElimination steam', [-60, -30, 120, 60], () =>
    line([-44, 0, 44].map((x) => `M${x} 26q-14-13 0-26t0-26`).join(''), white, 9, faded(0.8)),
  );

/** From one pot to the next. */
export const hotPotPadding = 232;

/** The counter along which the pots move, with the place of the one that is served. */
export const railPicture = () =>
  drawing(
    'hotPotElimination rail',
    [-900, -24, 1800, 48],
    () =>
      rect(-900, -14, 1800, 38, 0, material.metalLip) +
      rect(-900, -24, 1800, 36, 0, material.metal) +
      rect(-124, -24, 248, 48, 16, tone.sun.lip) +
      rect(-124, -24, 248, 38, 16, tone.sun.hi),
  );

export const looks: ShopLook[] = [
  { wall: '#FFE9B8', trim: 'lanterns', accent: 'berry', top: ['#F4706A', '#DC4852'], pattern: 'checks' },
  { wall: '#FFD9B8', trim: 'lanterns', accent: 'orange', top: ['#3CB8A4', '#1C8C84'], pattern: 'checks' },
  { wall: '#FFD0D6', trim: 'lanterns', accent: 'berry', top: ['#5566C8', '#35408F'], pattern: 'stars' },
];
