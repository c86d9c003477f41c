/*
 * Draws the field, the plots, what grows on them and the signs for the numbers. Each picture goes
 * to drawing with a name, a view box and a callback that joins its shapes from back to front. The
 * name carries each parameter the picture depends on, so a new parameter has to go into it too, or
 * two different pictures would share one name.
 */
import carrot from '~icons/fluent-emoji-flat/carrot?raw';
import corn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { flowerMarkup } from '../../../art/things/nature';
import type { Season } from '../common/table/Table';
import { pitch, plantOf, type Sign } from './things';

/**
 * The level takes these in turn and begins again after the eighth, so a board with more plots
 * repeats tones.
 */
export const plotTones: readonly ToneName[] = ['berry', 'sky', 'sun', 'grape', 'orange', 'teal', 'pink', 'navy'];

/** The earth with its furrows and crumbs, and the edging. */
const beds: Record<Season, Record<'earth' | 'furrow' | 'crumb' | 'gap' | 'edge' | 'edgeLip', string>> = {
  meadow: {
    earth: material.soil,
    furrow: material.soilLow,
    crumb: material.soilHi,
    gap: material.soilLip,
    edge: material.woodHi,
    edgeLip: material.woodLip,
  },
  autumn: {
    earth: material.woodHi,
    furrow: material.wood,
    crumb: tone.orange.base,
    gap: material.woodGrain,
    edge: tone.orange.hi,
    edgeLip: tone.orange.lip,
  },
  snow: {
    earth: material.iceHi,
    furrow: material.ice,
    crumb: white,
    gap: material.iceLip,
    edge: material.metalHi,
    edgeLip: material.metalLip,
  },
  dusk: {
    earth: material.soilLow,
    furrow: material.soilLip,
    crumb: material.soil,
    gap: tone.grape.deep,
    edge: tone.grape.hi,
    edgeLip: tone.grape.lip,
  },
};

/** A raked bed in its edging, as the season has it. */
export const fieldPicture = (lines: number, columns: number, season: Season) => {
  const [width, height] = [columns * pitch, lines * pitch];
  const { earth, furrow, crumb, gap, edge, edgeLip } = beds[season];
  const bed = (i: number) =>
    at(
      (i % columns) * pitch,
      Math.floor(i / columns) * pitch,
      rect(3, 3, pitch - 6, pitch - 6, 14, earth) +
        line('M22 30h34M46 54h36M22 78h28', furrow, 5) +
        oval(20 + ((i * 37) % 64), 42 + 24 * (i % 2), 5, 3.5, crumb),
    );
  // Painted from the shadow up, each rectangle leaving a rim of the one before. The edging reaches
  // 20 beyond the cells on each side and so lies outside the view box.
  const draw = () =>
    rect(-20, -2, width + 40, height + 40, 32, ink, faded(0.18)) +
    rect(-20, -10, width + 40, height + 40, 32, edgeLip) +
    rect(-20, -20, width + 40, height + 40, 32, edge) +
    rect(-5, -5, width + 10, height + 10, 18, gap) +
    Array.from({ length: lines * columns }, (_, i) => bed(i)).join('');
  return drawing(`pavingFill field ${lines} ${columns} ${season}`, [0, 0, width, height], draw, 40);
};

/** A plot whose far corner lies so many lines and columns from its number; there it has a knob to be taken by. */
export function plotPicture(name: ToneName, lines: number, columns: number) {
  // The signs only give the direction, so the size takes absolute values. With lines −1 and
  // columns 2 the plot is 312 by 208 and its knob sits at 296, 16, in the upper right. Zero counts
  // as right or down, and a single cell has no knob.
  const [width, height] = [columns, lines].map((far) => (Math.abs(far) + 1) * pitch);
  const { hi, base, lip } = tone[name];
  const knob = disc(0, 2, 15, lip) + disc(0, 0, 15, white) + disc(0, 0, 7, base);
  const draw = () =>
    rect(3, 3, width - 6, height - 6, 18, lip) +
    rect(3, 3, width - 6, height - 11, 18, base) +
    rect(11, 11, width - 22, height - 27, 12, hi) +
    (lines || columns ? at(columns < 0 ? 16 : width - 16, lines < 0 ? 16 : height - 18, knob) : '');
  return drawing(`pavingFill plot ${name} ${lines} ${columns}`, [0, 0, width, height], draw, 4);
}

/**
 * The tone shows only in the second flower; the lawn keeps the same colours on each plot.
 */
export const grassPicture = (name: ToneName) =>
  drawing(`pavingFill grass ${name}`, [-44, -50, 88, 100], () =>
    [
      rect(-39, -26, 78, 72, 22, tone.leaf.lip),
      rect(-39, -30, 78, 70, 22, material.grass),
      ...[-22, 0, 22].map((x) => at(x, -24, line('M0 0q-2-10-8-13M0 0v-17M0 0q2-10 8-13', material.grass, 6))),
      line('M-22 26l-4-9M-16 26l2-10M20-4l-3-9M26-4l3-8', material.grassHi, 4),
      at(-12, -4, flowerMarkup(white), 1.1),
      at(15, 20, flowerMarkup(tone[name].hi), 1.1),
    ].join(''),
  );

/** The tones of flower beds; a lawn has none. */
export const flowerTones: Readonly<Record<string, ToneName>> = { r: 'berry', o: 'orange', p: 'grape', n: 'navy' };

/** A cell full of flowers. Beds of one colour grow together, so that a picture of them is seen from afar. */
export const bedPicture = (name: ToneName) =>
  drawing(`pavingFill bed ${name}`, [-52, -62, 104, 124], () =>
    [
      rect(-52, -42, 104, 104, 10, tone[name].base),
      ...[-34, 0, 34].flatMap((x, i) =>
        [-26, 8, 42].map((y, k) => at(x + 4 * (k % 2), y + 3 * (i % 2), flowerMarkup(tone[name].hi), 1.15)),
      ),
    ].join(''),
  );

/**
 * The disc stays blank; the level lays the count, a "?" or plants on it.
 */
export const numberDisc = (name: ToneName) =>
  drawing(
    `pavingFill number ${name}`,
    [-34, -34, 68, 68],
    () => disc(0, 4, 33, tone[name].lip) + disc(0, 0, 33, white),
  );

const plants: Readonly<Record<string, string>> = { carrot, corn };
/** So many plants of a kind, side by side. */
export function plantPicture(sign: Sign) {
  // Needs a sign that names one of the plants above. A "?" has no name and must not come here; the
  // level writes it as text.
  const { name, times } = plantOf(sign);
  const size = times > 1 ? 36 : 52;
  // Two plants stand at −14.5 and 14.5 and span 65 of the 68 units; three would span 94.
  const x = (i: number) => (i - (times - 1) / 2) * 29;
  const draw = () => Array.from({ length: times }, (_, i) => placed(plants[name!], x(i), 0, size)).join('');
  return drawing(`pavingFill ${sign}`, [-34, -34, 68, 68], draw, 0);
}
