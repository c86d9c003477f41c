/*
 * Draws the zipper and its pull tab, and animates the tapes as they part. A zipper is cut into
 * links of fixed width, with one link picture per side and a seam between them, so any whole
 * number of links can be built from the same few pictures. The opening works out the tab's place
 * from the time and moves the links behind it, which is why its duration comes from the same reach
 * and speed that the tab uses.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import type { FigureData, FigurePart, Motion, Picture } from '../../../../engine';
import { assign } from '../../../../engine';
import { reachOf, tabSpeed, zipperSize } from './zipper';

const { link, width } = zipperSize;
const sides = [-1, 1];

/** A short piece of one tape; its teeth lie at y = 0 and mesh with those of the other side. */
function linkPicture(name: ToneName, side: number): Picture {
  const t = tone[name];
  // `from` and `to` are distances from the middle line. For side -1, 5 to 34 becomes -34 to -5,
  // and the minimum finds the upper edge.
  const band = (from: number, to: number, fill: string) =>
    rect(-link / 2 - 1, Math.min(side * from, side * to), link + 2, to - from, 0, fill);
  // Teeth stand 16 apart, and one side is shifted by half of that: they start at -23, -7 and 9
  // against -15, 1 and 17, so they interlock.
  const teeth = [0, 1, 2].map((i) =>
    rect(-23 + i * 16 + (side > 0 ? 8 : 0), side > 0 ? -5 : -10, 6.5, 15, 2.5, material.metalHi),
  );
  return drawing(
    `observeChallenge/link ${name} ${side}`,
    [-link / 2, -width / 2, link, width],
    () =>
      band(5, 34, t.deep) +
      band(10, 30, t.base) +
      line(`M-17 ${side * 21}h10M7 ${side * 21}h10`, t.hi, 3.5) +
      teeth.join(''),
    2,
  );
}

const bed = (length: number) =>
  drawing(`observeChallenge/zipper bed ${length}`, [-length / 2, -width / 2, length, width], () =>
    rect(-length / 2 - 8, -width / 2 - 8, length + 16, width + 16, 14, ink, faded(0.17)),
  );
/**
 * One unit wider than the link at either end, which hides the joints between neighbours.
 */
const seam = (name: ToneName) =>
  drawing(
    `observeChallenge/zipper seam ${name}`,
    [-link / 2, -7, link, 14],
    () => rect(-link / 2 - 1, -7, link + 2, 14, 0, tone[name].deep),
    2,
  );
const stop = (name: ToneName) =>
  drawing(
    `observeChallenge/zipper stop ${name}`,
    [-10, -35, 20, 70],
    () => rect(-10, -35, 20, 70, 6, tone[name].deep) + rect(-7, -31, 13, 62, 4, tone[name].lip),
  );

/** The tapes part just behind the tab, in the time that the tab takes. */
export function zipperFigure(name: ToneName, length: number): FigureData {
  const reach = reachOf({ length });
  // The middles of the links, left to right: a length of 192 gives -72, -24, 24 and 72.
  const places = Array.from({ length: length / link }, (_, i) => (i + 0.5) * link - length / 2);
  const part = (name: string, picture: Picture, x = 0): FigurePart => ({
    name,
    picture,
    x,
    y: 0,
    pivotX: 0.5,
    pivotY: 0.5,
  });
  const gap = (behind: number) => Math.max(0, behind) * 0.13;
  // For a length of 480 the reach is 210, so the opening lasts 420 / 1000 = 0.42 seconds.
  const opening: Motion = {
    seconds: (2 * reach) / tabSpeed,
    pose(t, poseOf) {
      const tab = (2 * t - 1) * reach;
      poseOf('bed').opacity = 1 - t;
      for (const [i, x] of places.entries()) {
        // The places ascend, so all later links are still ahead of the tab and stay closed.
        if (x >= tab) break;
        poseOf(`seam${i}`).opacity = 0;
        // The names must match those given to the parts below. A link 100 behind the tab has moved
        // 13 away from the middle line, each side in its own direction.
        for (const side of sides) assign(poseOf(`link${i} ${side}`), { y: -side * gap(tab - x), angle: side * 7.4 });
      }
    },
  };
  // The resting motion poses nothing, which leaves the zipper closed.
  const motions: Record<string, Motion> = { animation: opening, daiji: { seconds: 1, pose() {} } };
  return {
    name: `observeChallenge/zipper ${name} ${length}`,
    width: length,
    height: width,
    parts: [
      part('bed', bed(length)),
      ...places.map((x, i) => part(`seam${i}`, seam(name), x)),
      ...sides.flatMap((side) => places.map((x, i) => part(`link${i} ${side}`, linkPicture(name, side), x))),
      part('stop', stop(name), length / 2 - 6),
    ],
    names: Object.keys(motions),
    motion: (asked) => motions[asked],
  };
}

export const tabPicture = (): Picture =>
  drawing('observeChallenge/tab', [-70, -36, 140, 72], () => {
    const { hi, base, lip, deep } = tone.sun;
    // Both shapes are first stroked together in wide white, which leaves one common rim around the
    // tab.
    const slider = 'M-30-26L16-17q10 2 10 17t-10 17L-30 26z';
    const pull = 'M-2-8L44-19a19 19 0 0 1 0 38L-2 8z';
    return [
      line(slider + pull, white, 17),
      line(slider, deep, 8),
      area(slider, lip),
      line(pull, deep, 7),
      area(pull, base),
      line('M8-4L38-11', hi, 4),
      disc(45, 0, 8, deep),
      rect(-19, -7, 26, 14, 7, hi),
    ].join('');
  });
