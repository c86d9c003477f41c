/*
 * Draws the goods, cartons, parcels, pallet, drop shadow and belt as SVG strings, and lists the
 * colour sets of the shop. Sizes derive from the grid pitch, so that boxes line up with the
 * pallet's cells. Pictures measure y downwards, while slotPlace answers offsets with y upwards, as
 * the nodes use them.
 */
import avocado from '~icons/fluent-emoji-flat/avocado?raw';
import doughnut from '~icons/fluent-emoji-flat/doughnut?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import apple from '~icons/fluent-emoji-flat/red-apple?raw';
import whale from '~icons/fluent-emoji-flat/spouting-whale?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import teddy from '~icons/fluent-emoji-flat/teddy-bear?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { Point } from '../../../engine';
import type { ShopLook } from '../common/shop/shop';
import { pitch } from './things';

/** By id, from 1. */
const items = [apple, avocado, grapes, doughnut, teddy, whale, watermelon, tangerine];

/**
 * Ids run from 1 to 8: id 1 is the apple, id 8 the tangerine. The picture is centred on its
 * origin.
 */
export const itemPicture = (id: number) =>
  drawing(`packingElimination item ${id}`, [-46, -46, 92, 92], () => placed(items[id - 1], 0, 0, 92));

/**
 * Distance between slot middles. In a box of 2×2, slot 0 lies at (-55, 58) and slot 3 at (55,
 * -52); the added 3 lifts the goods towards the middle of the face, which ends 7 above the bottom
 * edge.
 */
const slotPitch = 110;
/**
 * Six less than the cells it covers, which leaves a narrow gap between boxes placed side by side.
 */
const sizeOf = (rows: number, columns: number) => [columns * pitch - 6, rows * pitch - 6];

/** From the middle of its box, row by row from the top. */
export const slotPlace = (rows: number, columns: number, slot: number): Point => ({
  x: ((slot % columns) - (columns - 1) / 2) * slotPitch,
  y: ((rows - 1) / 2 - Math.floor(slot / columns)) * slotPitch + 3,
});

const card = { hi: '#FFD999', base: '#F0B262', lip: '#B0702F' };
/**
 * Three layers from back to front: a faint shadow 8 lower, the dark lip at full height, and the
 * face 7 shorter, so that the lip shows as a thick lower edge.
 */
const shell = (w: number, h: number) =>
  rect(0, 8, w, h, 18, ink, faded(0.25)) +
  rect(0, 0, w, h, 18, card.lip) +
  rect(0, 0, w, h - 7, 18, card.base, `stroke="${card.lip}" stroke-width="3"`);

export function cartonPicture(rows: number, columns: number) {
  const [w, h] = sizeOf(rows, columns);
  const wells = Array.from({ length: rows * columns }, (_, slot) => {
    const { x, y } = slotPlace(rows, columns, slot);
    // Subtracts y because slotPlace counts upwards from the middle and the picture downwards from
    // its top. The pale floor starts 8 below the top of the dark well, which makes the well look
    // sunken.
    return at(w / 2 + x, h / 2 - y, rect(-48, -47, 96, 94, 14, card.lip) + rect(-48, -39, 96, 86, 14, '#FFF1D6'));
  });
  return drawing(`packingElimination carton ${rows}×${columns}`, [0, 0, w, h], () => shell(w, h) + wells.join(''));
}

/** The carton, taped shut. */
export function parcelPicture(rows: number, columns: number) {
  // Uses the same size and shell as the open carton, so one can replace the other without a jump.
  // Two crossing strips of tape and a round white label hide the wells.
  const [w, h] = sizeOf(rows, columns);
  return drawing(
    `packingElimination parcel ${rows}×${columns}`,
    [0, 0, w, h],
    () =>
      shell(w, h) +
      rect(8, 7, w - 16, 10, 5, card.hi) +
      rect(w / 2 - 14, 0, 28, h - 7, 0, tone.berry.base) +
      rect(0, h / 2 - 17, w, 28, 0, tone.berry.base) +
      rect(w / 2 - 42, h / 2 - 44, 84, 84, 42, white),
  );
}

/** The pallet; cones stand on its holes. */
export function palletPicture(map: readonly string[]) {
  // The pitch leaves 18 of rim on each side. The width comes from the first row, so the rows of a
  // map must be equally long.
  const [w, h] = [map[0].length * pitch + 36, map.length * pitch + 36];
  const cell = rect(0, 0, 112, 112, 16, tone.navy.lip) + rect(0, 6, 112, 106, 16, '#6478D8');
  const cone =
    area('M56 16L82 86H30z', tone.orange.base) +
    line('M46 50H66M40 68H72', white, 8) +
    rect(20, 84, 72, 12, 6, tone.orange.lip);
  return drawing(
    `packingElimination pallet ${map}`,
    [0, 0, w, h],
    () =>
      [
        rect(0, 18, w, h, 36, ink, faded(0.2)),
        rect(0, 10, w, h, 36, material.metalLip),
        rect(0, 0, w, h, 36, material.metalHi),
        rect(11, 11, w - 22, h - 22, 26, tone.navy.base),
        ...map.flatMap((row, r) =>
          [...row].map((sign, c) => at(22 + c * pitch, 22 + r * pitch, sign === '.' ? cell : cone)),
        ),
      ].join(''),
    24,
  );
}

export const shadowPicture = (rows: number, columns: number) => {
  // As large as the carton itself, so it shows just the area the box would take.
  const [w, h] = sizeOf(rows, columns);
  return drawing(`packingElimination shadow ${rows}×${columns}`, [0, 0, w, h], () =>
    rect(0, 0, w, h, 18, tone.leaf.hi, `stroke="${white}" stroke-width="6"`),
  );
};

/** The belt on which new boxes arrive. */
export const beltPicture = () =>
  drawing(
    'packingElimination belt',
    [-700, -140, 1400, 280],
    () =>
      rect(-700, -140, 1400, 280, 0, tone.grey.lip) +
      line(
        Array.from({ length: 20 }, (_, i) => `M${70 * i - 640} -116l-30 116l30 116`).join(''),
        tone.grey.deep,
        6,
        faded(0.25),
      ) +
      [-140, 122]
        .map(
          (y) =>
            rect(-700, y, 1400, 18, 0, tone.sun.base) +
            line(`M-700 ${y + 9}H700`, tone.grey.deep, 8, 'stroke-dasharray="14 34"'),
        )
        .join(''),
  );

export const looks: ShopLook[] = [
  { wall: '#FFE9B8', trim: 'awning', accent: 'berry', top: ['#9FE3D2', '#62C6B6'], pattern: 'checks' },
  { wall: '#FFE3EC', trim: 'bunting', accent: 'grape', top: ['#FFC9D6', '#F79DB6'], pattern: 'stars' },
  { wall: '#BFE9FF', trim: 'awning', accent: 'leaf', top: ['#B5E893', '#7CCE74'], pattern: 'lawn' },
  { wall: '#E0D2FF', trim: 'lanterns', accent: 'orange', top: ['#BDE4FB', '#82C2EE'], pattern: 'checks' },
  { wall: '#C4F0C4', trim: 'bunting', accent: 'berry', top: ['#F4CD9C', '#DDA36C'], pattern: 'planks' },
];
