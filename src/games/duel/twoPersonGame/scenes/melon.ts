/*
 * Draws a melon that is squeezed by one more rubber band for each unit until the last one bursts
 * it. The drawings become parts of one figure, and its motions are made on demand from the number
 * in their name. A pose depends just on its time and that number, so any step can be shown without
 * the ones before it. The scene offers the melon as its pile, on a stool and with beads below.
 */
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, clipped, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import {
  assign,
  type FigureData,
  type FigurePart,
  type Motion,
  node,
  type Picture,
  pictureNode,
} from '../../../../engine';
import type { Scene } from '../../common/counting/table';
import { figureNode } from '../../common/turns/look';
import { beads } from './beads';

const r = 190;
const bandColours = [tone.sun, tone.orange, tone.pink, tone.grape];

export const rubberBand = () =>
  drawing('twoPersonGame rubber band', [-50, -30, 100, 60], () =>
    oval(0, 0, 46, 26, 'none', `stroke="${tone.sun.base}" stroke-width="9"`),
  );

function rind(): string {
  // Stripes are narrow at the poles and bulge between: for x = 130 the line starts at 26 and
  // passes the middle at 110.5.
  const stripe = (x: number) => line(`M${x / 5} ${-r}Q${1.5 * x} 0 ${x / 5} ${r}`, tone.leaf.lip, 26);
  return disc(0, 0, r, tone.leaf.base) + [-210, -130, -45, 45, 130, 210].map(stripe).join('');
}

const face = (isTense: boolean) =>
  [-56, 56].map((x) => disc(x, -92, isTense ? 32 : 27, white) + disc(x, -90, isTense ? 9 : 15, ink)).join('') +
  (isTense
    ? line('M-26-52l13-9l13 9l13-9l13 9', ink, 7) + area('M122-140q22 34 0 38q-22-4 0-38', tone.sky.hi)
    : line('M-20-62q20 20 40 0', ink, 8));

/**
 * Both halves are cut from the same rind, so their stripes meet. This one reaches 2 units below
 * the middle and its part sits at r - 2, which makes it overlap the cut.
 */
const upper = (isTense: boolean) =>
  drawing(`twoPersonGame melon top ${isTense}`, [-r, -r - 34, 2 * r, r + 36], () =>
    [
      line(`M0 ${-r}q-4-26 26-28`, tone.cocoa.lip, 12),
      clipped('top', area(`M${-r} 2A${r} ${r} 0 0 1 ${r} 2Z`, white), rind()),
      line('M-150-74Q-132-128-88-150', white, 12, faded(0.5)),
      face(isTense),
    ].join(''),
  );
const lower = () =>
  drawing('twoPersonGame melon bottom', [-r, 0, 2 * r, r], () =>
    clipped('low', area(`M${-r} 0A${r} ${r} 0 0 0 ${r} 0Z`, white), rind()),
  );
const flesh = () =>
  drawing('twoPersonGame melon flesh', [-r, -50, 2 * r, 100], () =>
    [
      oval(0, 0, r, 50, '#DDF8C8'),
      oval(0, 0, r - 16, 40, tone.berry.base),
      ...[-120, -70, -20, 30, 80, 125].map((x, i) => oval(x, i % 2 ? 14 : -12, 8, 5, ink)),
    ].join(''),
  );
const drop = () =>
  drawing(
    'twoPersonGame melon drop',
    [-22, -22, 44, 44],
    () => disc(0, 0, 22, tone.berry.base) + oval(4, 2, 4, 6, ink),
  );
const band = (kind: number) =>
  drawing(`twoPersonGame melon band ${kind}`, [-r - 4, -20, 2 * r + 8, 40], () => {
    // The ends lie at -10 and the control point at 34, so the band sags to 12 in the middle, as if
    // seen round the front.
    const way = `M${2 - r} -10Q0 34 ${r - 2} -10`;
    return line(way, bandColours[kind].lip, 10) + line(way, bandColours[kind].base, 6);
  });

/**
 * Parts hang on the lower half, so that its squeeze takes them along. The spread comes last, which
 * lets the lower half itself clear its parent.
 */
const piece = (
  name: string,
  picture: Picture,
  y: number,
  pivotY: number,
  more: Partial<FigurePart> = {},
): FigurePart => ({
  name,
  picture,
  x: 0,
  y,
  pivotX: 0.5,
  pivotY,
  parent: 'low',
  ...more,
});
const drops = Array.from({ length: 12 }, (_, i) => i);

/** A melon that every "step_<k>" girds with one more band; the last one bursts it. */
function melon(amount: number): FigureData {
  const bands = Array.from({ length: amount }, (_, i) => i);
  const girded = (count: number): Motion => ({
    seconds: 0.22,
    pose(t, part) {
      // The share of bands plus a bump that is gone at the end; the sign keeps a melon without
      // bands still. With 5 of 10 bands the strain is 0.8 halfway, for a width of 0.904, and
      // settles at 0.5, for 0.94.
      const strain = count / amount + 0.3 * Math.sin(Math.PI * t) * Math.sign(count);
      part('low').scaleX = 1 - 0.12 * strain;
      part('low').scaleY = 1 + 0.1 * strain;
      for (const i of bands.slice(0, count)) part(`band${i}`).opacity = 1;
      // The newest band drops from 70 above: 17.5 are left at half time, 0 at the end. This counts
      // on parts that start from rest at each call, or the offsets would add up.
      if (count) part(`band${count - 1}`).y += 70 * (1 - t) ** 2;
      // The face turns tense near the end: with 10 units, from the 6th band on.
      if (count > amount - 5) part('top').picture = upper(true);
    },
  });
  const burst: Motion = {
    seconds: 0.6,
    pose(t, part) {
      const flight = 1 - (1 - t) ** 2;
      assign(part('top'), { x: 90 * flight, y: 110 * flight, angle: -28 * flight, picture: upper(true) });
      part('flesh').opacity = 1;
      for (const i of drops) {
        // The 12 drops fan out over the upper half, from 7.5 to 172.5 degrees, odd ones farther
        // than even ones. Bands aren't touched in this pose, so they stay hidden as declared.
        const [angle, far] = [(Math.PI * (i + 0.5)) / drops.length, (i % 2 ? 330 : 240) * flight];
        assign(part(`drop${i}`), { opacity: 1, x: far * Math.cos(angle), y: 0.7 * far * Math.sin(angle) });
      }
    },
  };
  // Bands spread to both sides of the cut in turn: the first four lie at 186, 184.5, 189 and
  // 181.5.
  return {
    name: `twoPersonGame-melon-${amount}`,
    width: 2 * r,
    height: 2 * r,
    names: [],
    parts: [
      piece('low', lower(), 0, 0, { parent: undefined }),
      piece('flesh', flesh(), r, 0.5, { hidden: true }),
      piece('top', upper(false), r - 2, 0),
      ...bands.map((i) => piece(`band${i}`, band(i % 4), r - 4 + (i % 2 ? -1.5 : 1.5) * i, 0.5, { hidden: true })),
      ...drops.map((i) => piece(`drop${i}`, drop(), r, 0.5, { hidden: true })),
    ],
    motion(name) {
      // The name step_3 gives 3; a name without an underscore gives 0, the melon without bands.
      const count = Number(name.split('_')[1] ?? 0);
      return count === amount ? burst : girded(count);
    },
  };
}

const stool = () =>
  drawing('twoPersonGame stool', [-250, -30, 500, 130], () =>
    [
      rect(-190, 0, 44, 100, 10, material.woodLip),
      rect(146, 0, 44, 100, 10, material.woodLip),
      oval(0, 16, 250, 40, material.woodLip),
      oval(0, 2, 250, 40, material.wood),
      oval(0, 0, 130, 20, ink, faded(0.18)),
    ].join(''),
  );

export function melonScene(amount: number): Scene {
  const { board, places, markSize } = beads(amount);
  const pile = node('pile', { y: -190 }, [figureNode('melon', melon(amount))]);
  return {
    nodes: [pictureNode('stool', stool(), { y: -215 }), pile, board],
    places,
    markSize,
    pile,
    reach: { x: 0, y: 130 },
  };
}
