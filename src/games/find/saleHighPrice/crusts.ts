/*
 * Describes nine crusts, each by its tones, its outline and the marks on its surface. The marks
 * are painted by a function that is handed the tones, so that a caller can pass duller ones than
 * the crust's own; colours named directly in a crust stay as they are. Marks often run past the
 * outline, and whoever draws the crust has to clip them to it.
 */
import { material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, curve, disc, faded, line, oval, polygon, rect, star } from '../../../art/drawing/shapes';
import { type Furniture, times } from '../common/scenes/furniture';

type Corner = readonly [number, number];

/** What a find is buried in. It stands at y = 190, y down, and covers its find whole. */
export interface Crust {
  paint: Tones;
  /**
   * A closed path, used for filling and stroking the crust as well as for clipping it.
   */
  outline: string;
  surface: (paint: Tones) => Furniture;
}

/**
 * Reads '-150,190 -205,60' as two corners. The pairs must be parted by single spaces: a doubled
 * one would give a corner without y.
 */
const pairs = (list: string) => list.split(' ').map((pair) => pair.split(',').map(Number) as unknown as Corner);
const sharp = (list: string) => polygon(pairs(list));
const smooth = (list: string) => curve(pairs(list), true);

/** Marks spread evenly, each with a size from 0 to 1. */
const strewn = (count: number, mark: (size: number, i: number) => string) =>
  times(count, (i) => {
    // The root keeps the marks equally dense from the middle to the rim; without it they would
    // crowd in the middle. Of 14 marks the first lies 41 out and the last 197.
    const r = 200 * Math.sqrt((i + 0.6) / count);
    // A turn of 2.4 radians, about 137.5 degrees, keeps the marks from lining up in spokes. The
    // sizes run 0, 0.78, 0.44 and so on, and repeat after ten marks.
    return at(r * Math.cos(i * 2.4), r * Math.sin(i * 2.4), mark(((i * 7) % 10) / 9, i));
  });

const pits = ({ hi, lip }: Tones, count: number) =>
  strewn(count, (size) => {
    // The light oval lies 3 lower than the dark one on top of it, so a bright rim shows along the
    // lower edge and the pit looks sunken.
    const r = 6 + 11 * size;
    return oval(0, 3, r, 0.7 * r, hi) + oval(0, 0, r, 0.7 * r, lip);
  });

export const granite: Crust = {
  paint: tone.grey,
  outline: sharp('-150,190 -205,60 -190,-70 -110,-140 -30,-205 70,-150 160,-120 212,10 160,190'),
  // The two faces reuse corners of the outline, so they must be changed together with it.
  surface: (paint) => [
    area(sharp('-176,-66 -104,-128 -32,-188 -14,-90 -110,-30'), paint.hi),
    area(sharp('160,-120 212,10 160,190 96,190 130,20'), paint.lip),
    pits(paint, 14),
  ],
};

export const mud: Crust = {
  paint: tone.cocoa,
  outline: smooth('-110,186 -165,110 -160,-20 -130,-120 -70,-190 30,-200 118,-140 155,-30 168,110 115,186'),
  // The four largest of the ten sizes, 0.67 and up, become grey stones and the rest dark clods.
  surface: (paint) => [
    line('M-120-60q10-80 80-108', paint.hi, 18),
    line('M150-20q-60 6-76 56t-60 50M84 14q-30-6-44-30M-160 60q50 0 70 50t50 40', material.rope, 7),
    strewn(13, (size) => oval(0, 0, 8 + 10 * size, 6 + 7 * size, size > 0.6 ? tone.grey.base : paint.lip)),
    line('M-6-200l-16 44M14-200l4 52M34-196l20 40', tone.leaf.base, 9),
  ],
};

export const rust: Crust = {
  paint: tone.orange,
  outline: sharp(
    '-185,190 -205,80 -180,20 -215,-110 -140,-125 -100,-175 -50,-140 5,-200 60,-140 120,-170 150,-115 215,-95 180,20 205,90 180,190',
  ),
  // The band comes after the flakes, to cover them. Its rivets sit on its middle line at 127,
  // evenly from -168 to 168.
  surface: (paint) => [
    strewn(18, (size, i) => area(star(5, 20 + 26 * size, 14 + 16 * size, i * 50), i % 3 ? paint.lip : paint.hi)),
    rect(-220, 104, 440, 46, 0, paint.deep),
    times(7, (i) => disc(-168 + i * 56, 127, 11, paint.hi)),
  ],
};

export const moss: Crust = {
  paint: tone.lime,
  outline: smooth('-180,186 -214,100 -200,-30 -135,-112 -40,-145 60,-138 150,-100 205,-10 214,110 180,186'),
  // The square bends the row of tufts into a dome: the middle ones lie at about -128, the leftmost
  // at 12.
  surface: (paint) => [
    times(10, (i) => disc(-200 + i * 45, -130 + 7 * (i - 4.5) ** 2, 52 + (i % 3) * 9, tone.leaf.lip)),
    strewn(22, (_, i) => line('M-12 0l-5-14M0 0v-20M12 0l5-14', i % 2 ? paint.hi : tone.leaf.base, 6)),
    [-96, 20, 110].map((x, i) => at(x, -70 - (i % 2) * 30, area(star(5, 16, 9), white) + disc(0, 0, 5, tone.sun.base))),
  ],
};

export const verdigris: Crust = {
  paint: tone.teal,
  outline: sharp('-210,190 -188,110 -156,0 -130,-105 -66,-160 -20,-205 45,-192 114,-115 156,-10 184,100 212,190'),
  // The streaks start at -220, above the highest point of the outline, so that their upper ends
  // are cut off by it. Their lengths differ by a remainder: 150, 217, 154.
  surface: (paint) => [
    times(9, (i) => line(`M${-152 + i * 38} -220v${150 + ((i * 67) % 130)}`, paint.hi, 26)),
    strewn(12, (size) => disc(0, 30, 7 + 12 * size, material.woodLip) + disc(-2, 28, 3 + 6 * size, material.woodHi)),
  ],
};

export const concrete: Crust = {
  paint: tone.off,
  outline: sharp('-185,190 -185,-180 20,-180 45,-150 110,-160 135,-118 188,-100 188,190'),
  // The pairs are here the upper left corners of bricks. Steps of 92 across and 52 down leave
  // joints of 6 between bricks of 86 by 46, and those that begin left of -185 are cut by the edge.
  surface: (paint) => [
    rect(-185, -180, 370, 30, 0, paint.hi),
    strewn(24, (size, i) => area(star(3, 6 + 8 * size, 5 + 5 * size, i * 40), i % 2 ? paint.lip : paint.hi)),
    pairs('-200,30 -200,82 -108,82 -150,134 -58,134 -242,134 110,-70 150,-18').map(([x, y]) =>
      rect(x, y, 86, 46, 6, tone.orange.lip),
    ),
  ],
};

export const silt: Crust = {
  paint: tone.navy,
  outline: smooth(
    '-160,186 -200,130 -164,60 -205,-40 -185,-130 -110,-160 -40,-150 40,-192 130,-165 195,-100 188,0 164,70 200,140 160,186',
  ),
  // The dark disc is set 2 higher than the pale one, which leaves a rim that is thicker below. The
  // star comes last, on top of whatever was strewn there.
  surface: (paint) => [
    line('M-164-90q10-40 60-44M10-150q30-24 70-6', paint.hi, 14),
    line('M-110 190q-26-40 0-76t-6-74M-76 190q24-30 2-60t8-50', tone.leaf.base, 14),
    strewn(11, (size) => disc(0, 0, 12 + 9 * size, tone.paper.lip) + disc(0, -2, 5 + 4 * size, paint.deep)),
    at(104, -64, area(star(5, 50, 22, 10), tone.berry.hi) + disc(0, 0, 7, tone.berry.base)),
  ],
};

export const rosin: Crust = {
  paint: tone.sun,
  outline: sharp('-205,190 -215,50 -125,-100 50,-200 165,-200 215,-110 175,70 110,190'),
  // The faces follow corners of the outline, as in `granite`. The bubbles are rings without a
  // filling, so the faces show through them.
  surface: (paint) => [
    area(sharp('-196,50 -114,-88 54,-184 150,-184 70,-110 -80,-30'), paint.hi),
    area(sharp('215,-110 175,70 110,190 40,190 120,30'), paint.lip),
    strewn(12, (size) => disc(0, 0, 6 + 11 * size, 'none', `stroke="${white}" stroke-width="4" ${faded(0.7)}`)),
  ],
};

export const pebble: Crust = {
  paint: tone.cocoa,
  outline: smooth('-150,186 -210,90 -205,-70 -150,-172 -50,-190 70,-155 175,-112 212,20 200,140 135,186'),
  // Four wavy bands, light and dark in turn, which thin from 26 to 14 on the way down. They run
  // from -230 to 240, past the outline on both sides, so no band ends within the stone.
  surface: (paint) => [
    times(4, (i) => line(`M-230 ${-100 + i * 90}q120-70 230-20t240-30`, i % 2 ? paint.lip : paint.hi, 26 - 4 * i)),
    at(
      90,
      -50,
      oval(0, 0, 50, 34, paint.deep) + oval(0, 2, 42, 27, tone.leaf.base) + line('M-24-4q8-12 24-12', white, 6),
    ),
  ],
};
