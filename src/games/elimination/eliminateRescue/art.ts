/*
 * Draws the scenery and props as strings of shapes, each wrapped by drawing with a name and a box
 * of left, top, width and height. Shapes that come later in a string cover earlier ones, so their
 * order matters. Where a picture depends on arguments, its name contains them, which keeps the
 * variants apart. The blaze is different: it borrows the parts and motion of another figure and
 * only rescales them.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, light, line, lit, oval, rect, star } from '../../../art/drawing/shapes';
import { fire } from '../../../art/figures/effects';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { FigureData } from '../../../engine';

const times = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Spikes that point up from a bar. */
export const spikes = (length: number) =>
  drawing(`eliminateRescue spikes ${length}`, [0, 0, length, 56], () => {
    // The count is rounded and the step derived from it, so whole spikes fill the bar: length 200
    // gives 4 spikes of 50. Below 23 the count is 0 and only the bar remains.
    const count = Math.round(length / 46);
    const step = length / count;
    // With a step of 50, the first spike runs from 2 to 48 with its tip at 25; the second area
    // shades its right half.
    const spike = (i: number) =>
      area(
        `M${i * step + 2} 44l${step / 2 - 2}-44l${step / 2 - 2} 44z`,
        material.metalHi,
        `stroke="${tone.grey.deep}" stroke-width="3" stroke-linejoin="round"`,
      ) + area(`M${(i + 0.5) * step} 4V44h${step / 2 - 4}z`, material.metalLip);
    // The bar comes last because it starts at 38 and hides the feet of the spikes, which reach
    // down to 44.
    return (
      times(count, spike) +
      rect(-4, 38, length + 8, 18, 8, tone.berry.lip) +
      rect(-4, 38, length + 8, 12, 6, tone.berry.base)
    );
  });

/** The strings meet in the middle of the lower edge. */
export const balloons = () =>
  drawing('eliminateRescue balloons', [-95, -170, 190, 170], () =>
    (
      [
        [-52, -108, tone.sky],
        [52, -108, tone.sun],
        [0, -124, tone.berry],
      ] as const
    )
      .map(
        ([x, y, t]) =>
          light(t) +
          line(`M0 0L${x} ${y + 40}`, white, 3) +
          oval(x, y, 40, 46, lit(t)) +
          line(`M${x - 24} ${y - 10}q2-16 14-22`, white, 6, faded(0.8)),
      )
      .join(''),
  );

/** A storm front; lightning hangs from its lower edge. */
export const storm = () =>
  drawing('eliminateRescue storm', [-520, -700, 1040, 700], () =>
    [
      fall('storm', '#2E2552', '#4A3D7C'),
      times(9, (i) => at(-480 + 120 * i, -62, area('M6 0L-16 34H-2L-10 62L18 24H4L16 0z', tone.sun.hi))),
      times(10, (i) => disc(-540 + 120 * i, -112, 74, '#6C5CA8')),
      rect(-520, -700, 1040, 590, 0, 'url(#storm)'),
      times(9, (i) => disc(-480 + 120 * i, -150, 72, '#4A3D7C')),
    ].join(''),
  );

/**
 * Stripes of 22 start 44 apart, so coloured and white bands are equally high; the last one ends at
 * 212 of 230.
 */
export const gateBar = () =>
  drawing(
    'eliminateRescue gate',
    [0, 0, 20, 230],
    () =>
      rect(0, 0, 20, 230, 10, white) +
      times(5, (i) => rect(0, 14 + 44 * i, 20, 22, 2, tone.berry.base)) +
      disc(10, 4, 15, tone.sun.base),
  );

/**
 * The faded disc is one unit wider than the white one, which softens the inner edge of the dark
 * ring.
 */
export const beadMark = () =>
  drawing(
    'eliminateRescue mark',
    [-46, -46, 92, 92],
    () => disc(0, 0, 46, ink) + disc(0, 0, 43, white) + disc(0, 0, 44, white, faded(0.8)),
  );

/** A crate that wants cells of its kind; the number comes on its lower half. */
export const quotaBox = (kind: number) =>
  drawing(`eliminateRescue box ${kind}`, [0, 0, 100, 150], () => {
    // The face is 8 shorter than the lip behind it, so the lip shows as an edge along the bottom.
    const t = kindTones(kind);
    return [
      light(t),
      rect(2, 0, 96, 150, 16, t.lip),
      rect(2, 0, 96, 142, 16, lit(t)),
      at(50, 38, kindSign(kind, 48)),
      rect(10, 74, 80, 58, 14, tone.paper.base),
    ].join('');
  });

/** A piece of masonry that repeats downwards; `isBack` is the dark far side of a shaft. */
export const masonry = (width: number, isBack = false) =>
  drawing(
    `eliminateRescue masonry ${width} ${isBack}`,
    [0, 0, width, 402],
    () => {
      const [joint, face] = isBack ? ['#3F3060', '#4C3C74'] : [material.soilLip, material.soil];
      // Odd courses shift left by 62, hence the one extra brick to fill the right end. At width
      // 250 an odd course has bricks at 0-63, 63-188 and 188-250.
      const course = (i: number) =>
        times(Math.ceil(width / 125) + 1, (j) => {
          const [left, right] = [Math.max(0, 125 * j - (i % 2) * 62), Math.min(width, 125 * (j + 1) - (i % 2) * 62)];
          // The joints take 6 off each brick, so slivers of 10 or less are dropped; in even
          // courses at width 250 the third brick has no width at all.
          return right - left > 10 ? rect(left + 3, 50 * i + 3, right - left - 6, 44, 10, face) : '';
        });
      // An even number of courses keeps the shift alternating where one copy meets the next.
      return rect(0, 0, width, 402, 0, joint) + times(8, course);
    },
    0,
  );

export const saw = () =>
  drawing(
    'eliminateRescue saw',
    [-56, -56, 112, 112],
    () =>
      area(star(12, 56, 40), material.metalHi, `stroke="${ink}" stroke-width="4" stroke-linejoin="round"`) +
      disc(0, 0, 28, material.metalLip) +
      disc(0, 0, 16, tone.berry.base) +
      line('M-8 0H8', white, 5),
  );

/**
 * The last stripe starts at 768 and leans out to 800, just inside the bar's 811.
 */
export const sawArm = () =>
  drawing(
    'eliminateRescue arm',
    [0, 0, 811, 30],
    () => rect(0, 0, 811, 30, 6, ink) + times(20, (i) => area(`M${8 + 40 * i} 26l12-22h20l-12 22z`, tone.sun.base)),
    0,
  );

/** A cave under the ground, open at the top. */
export const burrow = () =>
  drawing(
    'eliminateRescue burrow',
    [-200, 0, 400, 200],
    () =>
      rect(-200, 34, 400, 166, 70, material.soilLip) +
      rect(-190, 44, 380, 146, 62, '#FFDFA0') +
      rect(-52, -4, 104, 70, 0, '#FFDFA0') +
      oval(0, 180, 130, 10, tone.berry.hi),
  );

export const thread = () => drawing('eliminateRescue thread', [0, 0, 4, 100], () => rect(0, 0, 4, 100, 0, white), 0);

/**
 * Keyed by animation name. Size receives the same t as the pose: pumie shrinks from full size,
 * daiji2 stays at nothing, shaohui grows from full size.
 */
const flameSizes: Record<string, [seconds: number, size: (t: number) => number]> = {
  pumie: [0.2, (t) => 1 - t],
  daiji2: [1, () => 0],
  shaohui: [0.5, (t) => 1 + t],
};

/** A fire that can be put out, or get out of hand. */
export const blaze: FigureData = {
  ...fire,
  name: 'eliminateRescue blaze',
  // Names outside the table get the plain burning motion unchanged.
  motion(name) {
    const burn = fire.motion('animation')!;
    if (!(name in flameSizes)) return burn;
    const [seconds, size] = flameSizes[name];
    return {
      seconds,
      // The fire's own pose has to run first, because the size multiplies whatever scale it leaves
      // on the parts.
      pose(t, part) {
        burn.pose(t, part);
        for (const pose of fire.parts.map((one) => part(one.name))) {
          pose.scaleX *= size(t);
          pose.scaleY *= size(t);
        }
      },
    };
  },
};
