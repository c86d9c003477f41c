/*
 * Draws the yard, its fences, the mat and the garland, and dresses the two figures. Pictures of
 * variable size are functions that put the size into the drawing's name, so that different sizes
 * have different names. Fences and slot marks take their lengths from half and lift, by which the
 * map also places its slots, and this keeps fence, mark and slot in line.
 */
import firecracker from '~icons/fluent-emoji-flat/firecracker?raw';
import lantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { knife } from '../../../art/figures/accessories/knife';
import { scarf } from '../../../art/figures/accessories/scarf';
import { beard } from '../../../art/figures/cast/beard';
import { pig } from '../../../art/figures/cast/pig';
import { cellSize, half, lift } from './yard';

export const butcherFigure = beard.with({ colour: tone.navy, dress: ['apron'], wears: [knife] });
export const pigFigure = pig.with({ wears: [scarf] });

/**
 * The stone reaches 4 units past its cell on the left and right, so the gap seen between two
 * stones is 8 narrower than the real one.
 */
export const flagstone = drawing('saveNewYearPig flagstone', [0, 0, cellSize, cellSize], () =>
  [
    rect(-4, 0, cellSize + 8, cellSize + 8, 22, tone.paper.lip),
    rect(-4, -4, cellSize + 8, cellSize + 5, 22, tone.paper.base),
    line('M14 34Q15 15 34 14', white, 6),
  ].join(''),
);

/** The trodden earth under the flagstones. */
export const yardFloor = (width: number, height: number) =>
  drawing(`saveNewYearPig yard ${width}×${height}`, [0, 0, width, height], () =>
    [rect(0, 10, width, height, 44, ink, faded(0.14)), rect(0, 0, width, height, 44, '#D9B98A')].join(''),
  );

const { hi, base, lip, deep } = tone.orange;
/**
 * The point given is near the foot: the post rises 38 above it and goes 18 below. Three shapes,
 * each smaller than the last, make the edge, the body and the highlight.
 */
const post = (x: number, y: number) =>
  rect(x - 13, y - 38, 26, 56, 11, deep) + rect(x - 10, y - 35, 20, 46, 9, base) + rect(x - 7, y - 32, 14, 11, 5, hi);

/** A length of fence that runs across, from corner to corner of a cell. */
export const fenceAcross = drawing('saveNewYearPig fence across', [-half - 14, -40, 2 * half + 28, 80], () =>
  [
    rect(-half - 10, 8, 2 * half + 20, 18, 9, ink, faded(0.18)),
    ...[-24, -4].map((y) => rect(-half, y, 2 * half, 16, 5, deep) + rect(-half, y + 3, 2 * half, 9, 4, lip)),
    ...[-1, -0.5, 0, 0.5, 1].map((share) => post(share * half, 0)),
  ].join(''),
);

/** The same, running away from the eye. */
export const fenceAlong = drawing('saveNewYearPig fence along', [-20, -110, 40, 220], () =>
  [
    rect(-6, lift - half, 28, 2 * half + 22, 12, ink, faded(0.18)),
    rect(-8, lift - half - 14, 16, 2 * half, 5, deep),
    ...[-1, -0.5, 0, 0.5, 1].map((share) => post(0, lift + share * half)),
  ].join(''),
);

/** Marks the gap in which a piece would land. */
export const slotMark = (isLine: boolean) => {
  const [width, height] = isLine ? [2 * half + 24, 56] : [56, 2 * half + 24];
  // The map raises a row slot by lift; drawn lower by the same amount, the mark lies level with
  // its cells again.
  return drawing(`saveNewYearPig slot ${isLine}`, [0, 0, width, height], () =>
    rect(0, isLine ? 0 : lift, width, height, 24, tone.leaf.lip),
  );
};

/** The red mat on which the blocks wait. */
export const mat = (width: number, height: number) =>
  drawing(`saveNewYearPig mat ${width}×${height}`, [0, 0, width, height], () =>
    [
      rect(0, 10, width, height, 40, tone.berry.deep),
      rect(0, 0, width, height, 40, tone.berry.lip),
      rect(4, 4, width - 8, height - 8, 36, tone.berry.lip, `stroke="${tone.sun.base}" stroke-width="6"`),
    ].join(''),
  );

export const bayPlate = (width: number, height: number) =>
  drawing(`saveNewYearPig bay ${width}×${height}`, [0, 0, width, height], () =>
    rect(0, 0, width, height, 26, '#FFF0CF'),
  );

/** Lanterns and crackers on a cord, for the New Year. */
export const garland = drawing('saveNewYearPig garland', [-520, 0, 1040, 150], () => {
  // The depth of the cord at x: 44 in the middle, 33 at 260, 0 at the ends. It is the same curve
  // as the path drawn below, whose control point at 88 pulls the middle down by half of that.
  const sag = (x: number) => 44 * (1 - (x / 520) ** 2);
  const hung = [-420, -315, -210, -105, 0, 105, 210, 315, 420].map(
    (x, i) => placed(i % 2 ? lantern : firecracker, x, sag(x) + 40, 84) + disc(x, sag(x), 6, tone.sun.base),
  );
  // The cord goes first so that its ornaments cover it.
  return line('M-520 0Q0 88 520 0', material.ropeLip, 5) + hung.join('');
});
