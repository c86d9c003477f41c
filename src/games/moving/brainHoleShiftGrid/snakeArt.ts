import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, line } from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { assemble, drawn } from '../../../art/figures/build/parts';
import { along, arc, squash, wave } from '../../../art/figures/moves';
import type { FigureData, Motion } from '../../../engine';

/** Its back, a little lighter than its sides. Not transparent: the pieces lie over each other. */
const lightOf = (name: ToneName) => mix(tone[name].base, tone[name].hi, 0.35);

/** A band along a line: its rim, its sides and its back. Seen from above, so it may be turned. */
function band(d: string, size: number, name: ToneName): string {
  const { base, lip } = tone[name];
  const stroke = (width: number, colour: string) =>
    `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width * size}"/>`;
  return stroke(0.68, lip) + stroke(0.58, base) + stroke(0.4, lightOf(name));
}

/** What lies on a cell of the given size, by the names of the pieces. */
export function snakePieces(name: ToneName, size: number) {
  // A little over the edge, so that no seam is seen.
  const h = size / 2 + 2;
  const { base, lip } = tone[name];
  const light = lightOf(name);
  const piece = (which: string, inner: () => string) =>
    drawing(`snake ${which} ${name} ${size}`, [-size / 2, -size / 2, size, size], inner, 4);
  const stretch = (which: string, d: string) => piece(which, () => band(d, size, name));
  /** Joins the left or right side with the upper or lower one. */
  const bend = (x: number, y: number) => `M${x * h} 0H${0.2 * x * size}Q0 0 0 ${0.2 * y * size}V${y * h}`;
  const taper = (wide: number, tip: number, colour: string) => {
    const [w, x] = [wide * size, tip * size];
    return area(
      `M${h} ${-w}C${0.1 * size} ${-w} ${-0.1 * size} ${-0.6 * w} ${x} 0C${-0.1 * size} ${0.6 * w} ${0.1 * size} ${w} ${h} ${w}z`,
      colour,
    );
  };
  return {
    shu: stretch('shu', `M0 ${-h}V${h}`),
    heng: stretch('heng', `M${-h} 0H${h}`),
    youshang: stretch('youshang', bend(1, -1)),
    zuoshang: stretch('zuoshang', bend(-1, -1)),
    youxia: stretch('youxia', bend(1, 1)),
    zuoxia: stretch('zuoxia', bend(-1, 1)),
    wei: piece('wei', () => taper(0.34, -0.44, lip) + taper(0.29, -0.34, base) + taper(0.2, -0.2, light)),
    start: piece('start', () =>
      [
        disc(0, 0, 0.43 * size, lip),
        disc(0, 0, 0.38 * size, base),
        disc(0, 0, 0.24 * size, light),
        tongue(0, 0.4 * size, size, 90),
        eye(-0.16 * size, -0.24 * size, size, 90),
        eye(0.16 * size, -0.24 * size, size, 90),
      ].join(''),
    ),
  };
}

/** Looks to the left unless it is turned. */
const eye = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    disc(0, 0, 0.095 * size, white) +
      disc(-0.025 * size, 0, 0.058 * size, ink) +
      disc(-0.04 * size, -0.02 * size, 0.018 * size, white),
    1,
    -turn,
  );
const tongue = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    line(
      `M0 0H${-0.12 * size}l${-0.07 * size} ${-0.06 * size}m${0.07 * size} ${0.06 * size}l${-0.07 * size} ${0.06 * size}`,
      tone.berry.base,
      0.05 * size,
    ),
    1,
    -turn,
  );

const idle: Motion = {
  seconds: 1.6,
  pose(t, part) {
    part('tongue').x += 14 * (1 - arc(t, 0.1, 0.3) - arc(t, 0.3, 0.5));
    squash(part('head'), 0.02 * wave(t));
  },
};
const bite: Motion = {
  seconds: 0.2,
  pose(t, part) {
    const size = along(t, 0, 1, 0.4, 1.28, 1, 1);
    part('head').scaleX *= size;
    part('head').scaleY *= size;
    part('tongue').x += 14;
  },
};
const cheer: Motion = {
  seconds: 0.6,
  pose(t, part) {
    const head = part('head');
    head.angle += 14 * wave(t);
    head.scaleX *= 1.12;
    head.scaleY *= 1.12;
    part('tongue').x += 6 * wave(t * 2);
  },
};
const motions: Readonly<Record<string, Motion>> = { daiji: idle, chi: bite, shengli: cheer };

/** The head with its tongue. It looks to the left, and the body comes from the right. */
export function snakeHead(name: ToneName, size: number): FigureData {
  const { base, lip } = tone[name];
  const half = size / 2;
  const neck = () => band(`M${half + 2} 0H0`, size, name);
  const face = () =>
    [
      `<ellipse rx="${0.45 * size}" ry="${0.42 * size}" fill="${lip}"/>`,
      `<ellipse rx="${0.4 * size}" ry="${0.37 * size}" fill="${base}"/>`,
      `<ellipse cx="${0.06 * size}" rx="${0.25 * size}" ry="${0.22 * size}" fill="${lightOf(name)}"/>`,
      eye(-0.29 * size, -0.17 * size, size),
      eye(-0.29 * size, 0.17 * size, size),
    ].join('');
  return {
    name: `snake-${name}`,
    width: size,
    height: size,
    parts: assemble([
      drawn('neck', `snake neck ${name} ${size}`, [-half, -half, size, size], [0, 0], neck),
      drawn('tongue', `snake tongue ${size}`, [-0.7 * size, -half, size, size], [0, 0], () =>
        tongue(-0.4 * size, 0, size),
      ),
      drawn('head', `snake head ${name} ${size}`, [-half, -half, size, size], [0, 0], face),
    ]),
    motion: (asked) => motions[asked],
    names: Object.keys(motions),
  };
}
