/*
 * Draws the lasso with its arm, and the track with the ring where the loop lands. The lasso is a
 * figure of three parts, and each of its motions turns the time into a few values from which one
 * shared function works out fist, loop and the rope between them. Sizes and times come from the
 * same constants that the catch uses, so the loop is seen to land where and when it is tested.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import type { FigureData, FigurePart, Motion, Picture, Point } from '../../../engine';
import { assign } from '../../../engine';
import { type Herd, landing, loopSize, pullLength, pullTime, throwTime, trackOf } from './herd';
import { sleeve } from './ranch';

const { rx, ry } = loopSize;
const ring = (colour: string, width: number, more = '') =>
  oval(0, 0, rx, ry, 'none', `stroke="${colour}" stroke-width="${width}" ${more}`);

const loop = () =>
  drawing(
    'catchCow loop',
    [-rx, -ry, 2 * rx, 2 * ry],
    () =>
      [
        ring(material.ropeLip, 20),
        ring(material.rope, 13),
        ring(material.ropeHi, 7, 'stroke-dasharray="9 12"'),
        rect(-15, ry - 16, 30, 34, 10, material.ropeLip),
      ].join(''),
    20,
  );
const ropeLength = 300;
const rope = () =>
  drawing(
    'catchCow rope',
    [-8, 0, 16, ropeLength],
    () => rect(-8, 0, 16, ropeLength, 0, material.ropeLip) + rect(-5, 0, 10, ropeLength, 0, material.rope),
    0,
  );

/**
 * With `pivotY` 0 a part turns and stretches about its end, as rope and arm need; 0.5 keeps the
 * loop on its middle.
 */
const piece = (name: string, picture: Picture, pivotY: number): FigurePart => ({
  name,
  picture,
  x: 0,
  y: 0,
  pivotX: 0.5,
  pivotY,
});

const armLength = 94;

/** The arm that begins at `shoulder`, with its lasso, whose loop lands `reach` above the figure's origin. */
export function lasso(reach: number, shoulder: Point): FigureData {
  /** `out` is 0 for the loop that whirls over the hand, 1 for the one that has landed. */
  const posed = (seconds: number, at: (t: number) => { out: number; whirl: number; pulled?: number }): Motion => ({
    seconds,
    pose(t, part) {
      const { out, whirl, pulled } = at(t);
      const tight = pulled !== undefined;
      // The loop grows from 0.62 to full size on its way out. A pull draws it tight again,
      // although `out` stays 1.
      const size = tight ? 0.62 : 0.62 + 0.38 * out;
      const flat = tight ? 0.45 : 0.42 + 0.58 * out;
      // The pull moves the whole figure down; the arm has to stay on its shoulder.
      const joint = { x: shoulder.x, y: shoulder.y + pullLength * (pulled ?? 0) };
      // The motions meet here: a throw ends at 0.75 - 0.2 = 0.55, and the pull starts from 0.55
      // and leans on to 1.35.
      const lean = 0.75 + 0.14 * Math.cos(whirl) * (1 - out) - 0.2 * out + 0.8 * (pulled ?? 0);
      const fist = { x: joint.x - armLength * Math.sin(lean), y: joint.y + armLength * Math.cos(lean) };
      // The circling fades as `out` grows: at 1 the loop is exactly at x 0 and y `reach`, whatever
      // `whirl` is.
      const x = (shoulder.x - 80 - 42 * Math.cos(whirl)) * (1 - out);
      const y = 190 + (reach - 190) * out + 12 * Math.sin(whirl) * (1 - out);
      // From the fist to the lower edge of the loop. The rope is stretched to this distance: 150
      // gives a scale of 150 / 300 = 0.5.
      const [dx, dy] = [x - fist.x, y - ry * flat - fist.y];
      assign(part('loop'), { x, y, scaleX: size, scaleY: flat });
      assign(part('rope'), fist, {
        scaleY: Math.hypot(dx, dy) / ropeLength,
        angle: (-Math.atan2(dx, dy) * 180) / Math.PI,
      });
      assign(part('arm'), joint, { angle: (lean * 180) / Math.PI });
    },
  });
  // `t` runs from 0 to 1. The pull motion lasts twice `pullTime`, and `pulled` is full at its
  // half, so it keeps step with the hand's own move of 0.6 s and then holds.
  const motions: Record<string, Motion> = {
    taoshen: posed(0.5, (t) => ({ out: 0, whirl: 2 * Math.PI * t })),
    // It lands as the motion ends: that is the moment that counts.
    rengshengzi: posed(throwTime, (t) => ({ out: t * t * (2 - t), whirl: Math.PI / 2 })),
    lashengzi: posed(2 * pullTime, (t) => ({ out: 1, whirl: 0, pulled: Math.min(1, 2 * t) })),
  };
  return {
    name: 'catchCow-lasso',
    width: 160,
    height: 160,
    names: Object.keys(motions),
    parts: [piece('rope', rope(), 0), piece('loop', loop(), 0.5), piece('arm', sleeve(), 0)],
    motion: (name) => motions[name],
  };
}

/**
 * Rails and posts reach past the 1040 of the track, so that no end shows once they are clipped.
 */
const fence = (y: number) =>
  [
    ...[-46, -22].map((high) => rect(-700, y + high, 1400, 13, 0, white)),
    ...Array.from({ length: 15 }, (_, i) =>
      area(`M${100 * i - 710} ${y}v-58l11-14l11 14v58z`, white, `stroke="${tone.paper.lip}" stroke-width="3"`),
    ),
  ].join('');

/** The track between its fences, around the place where the loop lands. */
export const trackPicture = ({ direction, slope }: Herd) =>
  drawing(
    `catchCow track ${direction} ${slope}`,
    [-520, -340, 1040, 680],
    () => {
      const [, end] = trackOf({ direction, slope });
      // Pictures count y downwards, hence the turned sign. A slope of 90 to the right gives (110 -
      // 200) / 620, about -0.145, which lifts the right end by 90.
      const skew = (landing.y - end.y) / end.x;
      const arrows = [-290, -200, 200, 290].map((x) =>
        at(x, 30, line(`M${-12 * direction}-24L${12 * direction} 0L${-12 * direction} 24`, material.soilHi, 14)),
      );
      const track = [
        rect(-520, -112, 1040, 268, 0, material.soilLow),
        rect(-520, -100, 1040, 244, 0, material.soil),
        ...arrows,
        `<clipPath id="seen">${rect(-520, -300, 1040, 600, 0, ink)}</clipPath><g clip-path="url(#seen)">${fence(-104)}${fence(200)}</g>`,
      ];
      // The ring stays outside the skewed group: a loop lands without any skew, and the mark has
      // to match it.
      return `<g transform="matrix(1 ${skew} 0 1 0 0)">${track.join('')}</g>${oval(0, 0, rx, ry, white, faded(0.3))}${ring(white, 8, 'stroke-dasharray="22 16"')}`;
    },
    0,
  );
