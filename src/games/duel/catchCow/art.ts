import fist from '~icons/fluent-emoji-flat/raised-fist?raw';
import { ink, material, tone, white } from '../../../art/palette';
import { area, at, drawing, faded, line, oval, rect } from '../../../art/shapes';
import { placed } from '../../../art/svg';
import type { FigureData, FigurePart, Motion, Picture } from '../../../engine';
import { type Herd, landing, loopSize, throwTime, trackOf } from './herd';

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
const arm = () =>
  drawing('catchCow arm', [-80, -80, 160, 760], () =>
    [
      rect(-42, 80, 84, 600, 0, tone.sky.base),
      rect(22, 80, 20, 600, 0, tone.sky.lip),
      placed(fist, 0, 0, 160),
      rect(-54, 62, 108, 44, 20, tone.sky.hi),
    ].join(''),
  );

const piece = (name: string, picture: Picture, pivotY: number): FigurePart => ({
  name,
  picture,
  x: 0,
  y: 0,
  pivotX: 0.5,
  pivotY,
});

/** The hand with its lasso, whose loop lands `reach` above it. */
export function lasso(reach: number): FigureData {
  /** `out` is 0 for the loop that whirls over the hand, 1 for the one that has landed. */
  const posed = (seconds: number, at: (t: number) => { out: number; whirl: number; tight?: boolean }): Motion => ({
    seconds,
    pose(t, part) {
      const { out, whirl, tight } = at(t);
      const size = tight ? 0.62 : 0.62 + 0.38 * out;
      const flat = tight ? 0.45 : 0.42 + 0.58 * out;
      const x = 42 * Math.cos(whirl) * (1 - out);
      const y = 150 + (reach - 150) * out + 12 * Math.sin(whirl) * (1 - out);
      const knot = y - ry * flat;
      Object.assign(part('loop'), { x, y, scaleX: size, scaleY: flat });
      Object.assign(part('rope'), {
        scaleY: Math.hypot(x, knot) / ropeLength,
        angle: (-Math.atan2(x, knot) * 180) / Math.PI,
      });
      part('arm').x = 6 * Math.cos(whirl) * (1 - out);
    },
  });
  const motions: Record<string, Motion> = {
    taoshen: posed(0.5, (t) => ({ out: 0, whirl: 2 * Math.PI * t })),
    rengshengzi: posed(throwTime, (t) => ({ out: Math.sin((t * Math.PI) / 2), whirl: Math.PI / 2 })),
    lashengzi: posed(0.5, () => ({ out: 1, whirl: 0, tight: true })),
  };
  return {
    name: 'catchCow-lasso',
    width: 160,
    height: 160,
    names: Object.keys(motions),
    parts: [piece('rope', rope(), 0), piece('loop', loop(), 0.5), piece('arm', arm(), 680 / 760)],
    motion: (name) => motions[name],
  };
}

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
      return `<g transform="matrix(1 ${skew} 0 1 0 0)">${track.join('')}</g>${oval(0, 0, rx, ry, white, faded(0.3))}${ring(white, 8, 'stroke-dasharray="22 16"')}`;
    },
    0,
  );
