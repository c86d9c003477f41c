/*
 * Draws the level's pieces and surroundings as SVG markup, sized and coloured by the arguments.
 * Most pictures go through one helper that puts the origin in their middle, with y pointing down,
 * and they are built from back to front: shadow, darker lip, face, highlight. What comes later in
 * a list therefore covers what came before. Bomb and glove are wrapped as figures instead, so that
 * they can be played like the characters. A scenery supplies its colours and two drawing
 * functions, which are set between and over the bands of sky and ground.
 */
import bombRaw from '~icons/fluent-emoji-flat/bomb?raw';
import gloveRaw from '~icons/fluent-emoji-flat/boxing-glove?raw';
import rockRaw from '~icons/fluent-emoji-flat/rock?raw';
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  fall,
  line,
  num,
  oval,
  rect,
  star,
} from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { type CastFigure, castFigure } from '../../../../art/figures/build/castFigure';
import { assemble, drawn, joint, marks } from '../../../../art/figures/build/parts';
import { isHidden } from '../../../../art/scenery/behind';
import type { Stroke } from '../../../../art/things/lines';
import type { Picture } from '../../../../engine';
import { portalSize, room } from './board';
import type { WallLook } from './theme';

/**
 * The box reaches from minus half to plus half of each side, and `margin` is room beyond it for
 * shadows and overhanging parts. Callers put size and base colour into the name where these vary,
 * so that differing pictures have differing names.
 */
const centred = (name: string, width: number, height: number, inner: () => string, margin = 12) =>
  drawing(`oneShot ${name}`, [-width / 2, -height / 2, width, height], inner, margin);

/** The pattern along a bar that lies across, round (0, 0). */
function patternOf({ tones, pattern }: WallLook, length: number): string {
  // A stripe gets about 56 units, other marks about 84. A length of 280 gives 5 stripes; a very
  // short bar still gets one mark.
  const count = Math.max(1, Math.round(length / (pattern === 'stripes' ? 56 : 84)));
  return Array.from({ length: count }, (_, i) => {
    // The middle of the i-th of `count` equal parts: with 5 parts of 280 the marks stand at -112,
    // -56, 0, 56 and 112, so both ends keep the same gap.
    const x = num(((i + 0.5) / count - 0.5) * length);
    // Leaning bands 40 high, more than the face of a thin bar; `bar` clips them to it.
    if (pattern === 'stripes') return area(`M${x - 22} 20l18-40h24l-18 40z`, white, faded(0.9));
    if (pattern === 'sheen') return line(`M${x - 12} 7l10-14M${x + 6} 7l6-8`, white, 5, faded(0.75));
    if (pattern === 'studs') return at(x, -1, area('M-11 0L0-8L11 0L0 8z', tone.sun.hi));
    // Whatever other pattern there is gets wood grain: dashes alternate between two heights, and
    // each third one, from the first on, is 26 long instead of 40.
    return line(`M${x - 22} ${i % 2 ? 3 : -1}h${i % 3 ? 40 : 26}`, tones.lip, 4, faded(0.4));
  }).join('');
}

/** Something to bounce off. */
export function bar(width: number, height: number, look: WallLook): Picture {
  const { hi, base, lip } = look.tones;
  return centred(`bar ${width}×${height} ${base} ${look.pattern}`, width, height, () => {
    const [x, y] = [-width / 2, -height / 2];
    // A square counts as lying. This choice settles which edges show the lip, where the highlight
    // runs and whether the pattern is turned.
    const isFlat = width >= height;
    // The face is 6 lower than the bar, so the lip shows beneath it; on an upright bar it is also
    // 5 narrower and shows lip on the right.
    const face = rect(x, y, width - (isFlat ? 0 : 5), height - 6, 7, base);
    // Along the top of a lying bar, down the left of an upright one. For 200×30 it runs from (-90,
    // -10) to (90, -10).
    const edge = isFlat ? `M${x + 10} ${y + 5}H${-x - 10}` : `M${x + 5} ${y + 10}V${-y - 14}`;
    return [
      rect(x, y + 8, width, height, 7, ink, faded(0.16)),
      rect(x, y, width, height, 7, lip),
      face,
      clipped('face', face, at(isFlat ? 0 : -2, -1, patternOf(look, Math.max(width, height)), 1, isFlat ? 0 : 90)),
      line(edge, hi, 5),
    ].join('');
  });
}

/** The wall behind a sheltered place: boards and a little window, all in its shade. */
export const den = (width: number, height: number, { base, deep }: Tones) =>
  centred(
    `den ${width}×${height} ${base}`,
    width,
    height,
    () => {
      const [x, y] = [-width / 2, -height / 2];
      // Boards of about 44 each: a height of 220 makes 5, with seams at -66, -22, 22 and 66. Below
      // 66 no seam is left; a count of 0 is harmless too, since Array.from takes a negative length
      // as 0.
      const boards = Math.round(height / 44);
      const seams = Array.from(
        { length: boards - 1 },
        (_, i) => `M${x} ${num(y + ((i + 1) * height) / boards)}h${width}`,
      );
      return rect(x, y, width, height, 0, base, faded(0.55)) + line(seams.join(''), deep, 3, faded(0.18));
    },
    0,
  );

/** Under a shelf, at the wall on its left. */
export const bracket = ({ base, lip }: Tones) =>
  drawing(
    `oneShot bracket ${base}`,
    [0, 0, 60, 60],
    () => area('M0 0H54Q14 12 0 56z', lip) + area('M0 0H44Q10 10 0 44z', base),
  );

/** Slanted boards are the springy ones, and look the same everywhere. */
export const springLook: WallLook = { tones: tone.sun, pattern: 'sheen' };
export const gateLook: WallLook = { tones: tone.orange, pattern: 'stripes' };

/**
 * The face is 3 smaller and sits 3 higher than the lip, so they meet at the top and 6 units of lip
 * show at the bottom.
 */
export const bumper = (radius: number, { hi, base, lip }: Tones) =>
  centred(`bumper ${radius} ${base}`, 2 * radius, 2 * radius, () =>
    [
      disc(0, 8, radius, ink, faded(0.16)),
      disc(0, 0, radius, lip),
      disc(0, -3, radius - 3, base),
      disc(0, -3, radius - 13, 'none', `stroke="${hi}" stroke-width="6"`),
      at(0, -3, area(star(5, 0.42 * radius, 0.2 * radius), white)),
    ].join(''),
  );

/** Pale, cracked and scribbled over: it will not stand much rubbing. */
export const flimsyBoard = (width: number, height: number) =>
  centred(`flimsy ${width}×${height}`, width, height, () => {
    // Drawn lying and 48 thick whatever the shorter side says, then turned if the board is
    // upright.
    const length = Math.max(width, height);
    // Each tooth is 24 wide, and 30 units stay free for the ends. A length of 150 takes 5 teeth,
    // from -57 to 63. Below 30 the count would be negative and `repeat` would throw.
    const zigzag = `M${18 - length / 2} 6${'l12-16l12 16'.repeat(Math.floor((length - 30) / 24))}`;
    const face = rect(-length / 2, -24, length, 48, 12, tone.paper.lip) + rect(-length / 2, -24, length, 41, 12, white);
    return at(0, 0, face + line(zigzag, tone.pink.base, 6), 1, width >= height ? 0 : 90);
  });

export const aimLook = ({ base }: Tones): Stroke[] => [
  { width: 20, colour: ink, alpha: 0.14, below: 6 },
  { width: 20, colour: white },
  { width: 11, colour: base, dashed: [18, 20] },
];

export const crosshair = ({ base }: Tones) =>
  centred(`crosshair ${base}`, 132, 132, () => {
    // Drawn twice, broad in white and then narrow in colour: 18 under 9 leaves a white rim of 4.5,
    // which sets the sight off from what lies behind it.
    const sight = (colour: string, width: number) =>
      disc(0, 0, 42, 'none', `stroke="${colour}" stroke-width="${width}"`) +
      line('M-60 0h32M60 0h-32M0-60v32M0 60v-32M0 0h.1', colour, width);
    return disc(0, 0, 42, white, faded(0.3)) + sight(white, 18) + sight(base, 9);
  });

/**
 * The discs add up where they overlap: 0.3 and 0.35 cover about 0.55 in the middle, and the outer
 * ring keeps 0.3.
 */
export const glow = () =>
  centred('glow', 170, 170, () => disc(0, 0, 84, white, faded(0.3)) + disc(0, 0, 66, white, faded(0.35)));

export const teamRing = () => centred('team ring', 110, 24, () => oval(0, 0, 54, 11, white, faded(0.7)));

/** Points right: what stands beside it can be moved that way. */
export const nudge = () =>
  centred('nudge', 64, 56, () => {
    const arrows = 'M-22-18L-4 0L-22 18M4-18L22 0L4 18';
    return line(arrows, white, 19) + line(arrows, tone.orange.base, 10);
  });

export const portalFrame = () =>
  centred('portal frame', portalSize, portalSize, () => {
    // The pale halo reaches 7 beyond the frame on each side, which the default margin of 12 has
    // room for.
    const half = portalSize / 2;
    const { hi, base, lip } = tone.leaf;
    return (
      rect(-half - 7, -half - 7, portalSize + 14, portalSize + 14, 28, hi, faded(0.55)) +
      rect(-half, -half, portalSize, portalSize, 22, lip) +
      rect(-half, -half, portalSize, portalSize - 7, 22, base)
    );
  });

export const rope = (length: number) =>
  centred(`rope ${length}`, 24, length, () => {
    // Stops 20 before the end to make way for the loop. At length 100 the cord runs from -50 to 30
    // and the loop from 25 to 51, so they overlap without a gap.
    const way = `M0 ${-length / 2}V${length / 2 - 20}`;
    return [
      line(way, material.woodLip, 9),
      line(way, tone.paper.base, 4, 'stroke-dasharray="7 11"'),
      oval(0, length / 2 - 12, 9, 13, 'none', `stroke="${material.woodLip}" stroke-width="6"`),
    ].join('');
  });

/** Hangs head down. */
export const hammer = () =>
  centred(
    'hammer',
    124,
    100,
    () =>
      [
        rect(-11, -78, 22, 80, 9, material.woodLip),
        rect(-11, -78, 16, 80, 8, material.wood),
        rect(-56, -22, 112, 72, 14, tone.berry.lip),
        rect(-56, -22, 112, 62, 14, tone.berry.base),
        line('M-26-11H26', tone.berry.hi, 7),
        ...[-64, 40].map((x) => rect(x, -28, 24, 82, 10, tone.sun.lip) + rect(x, -28, 24, 73, 10, tone.sun.base)),
        at(0, 13, area(star(5, 19, 9), white)),
      ].join(''),
    32,
  );

const gloveMarkup = (size: number) => at(0, 0, placed(gloveRaw, 0, 0, size), 1, 90);

/** A glove on a cart, to the right. */
export const ram = () =>
  centred(
    'ram',
    96,
    150,
    () =>
      [
        rect(-34, -30, 18, 90, 8, material.metalLip),
        rect(-48, 46, 92, 20, 9, material.woodLip),
        rect(-48, 46, 92, 14, 7, material.wood),
        ...[-28, 24].map((x) => disc(x, 72, 15, ink) + disc(x, 72, 6, material.metal)),
        at(4, -18, gloveMarkup(122)),
      ].join(''),
    24,
  );

/** Behind something that rushes to the right. */
export const rush = () => centred('rush', 70, 90, () => line('M-10-34h40M-32 0h62M-10 34h40', white, 9, faded(0.85)));

export const rock = () => centred('rock', 124, 100, () => placed(rockRaw, 0, -4, 132), 24);

/** From its start to the right. */
export const fuseCord = (length: number) =>
  drawing(`oneShot fuse ${length}`, [0, -5, length, 10], () =>
    [
      line(`M0 0H${length}`, tone.cocoa.lip, 9),
      line(`M0 0H${length}`, material.ropeHi, 5, 'stroke-dasharray="7 12"'),
    ].join(''),
  );

/**
 * `y` is the middle of the body's box. It belongs to the markup: the bomb passes 52 and draws
 * round -52, the glove uses 0 for both, so change them together.
 */
const thing = (name: string, y: number, inner: () => string): CastFigure =>
  castFigure({
    name: `oneShot ${name}`,
    width: 110,
    height: 110,
    parts: assemble([
      joint('root', [0, 0]),
      drawn('body', `oneShot ${name}`, [-60, y - 60, 120, 120], [0, 0], inner, 'root'),
      ...marks(110),
    ]),
    again: () => thing(name, y, inner),
  });
export const bombFigure = () => thing('bomb', 52, () => placed(bombRaw, 4, -52, 116));
export const gloveFigure = () => thing('glove', 0, () => gloveMarkup(76));

/** A place round the frame. All is drawn about the level's middle, y down. */
export interface Scenery {
  sky: readonly string[];
  /** What stands behind the frame. */
  far: () => string;
  /** Light edge, top and depth of the ground. */
  ground: readonly [string, string, string];
  /** What lies on the ground and sits on the frame. */
  near: () => string;
}

/**
 * The board counts y upwards and the drawings count it downwards, hence the sign: the floor at
 * -430 is drawn at 430.
 */
export const floorLine = -room.floor;

/**
 * Takes the look first and the size later, so one scenery can be drawn for differing displays.
 */
export const sceneryPicture =
  (name: string, { sky, far, ground: [edge, top, depth], near }: Scenery) =>
  (width: number, height: number) =>
    centred(
      `scenery ${name} ${width}×${height}`,
      width,
      height,
      () => {
        // A band over the full width, from `y` downwards.
        const across = (y: number, down: number, fill: string) => rect(-width / 2, y, width, down, 0, fill);
        // The order matters: `far` covers the sky, the ground covers the foot of `far`, and `near`
        // lies over them all. The 13 scallops of 80 make up the 1040 units from -520 to 520, so
        // their number and the start of the path belong together.
        return [
          fall('sky', ...sky),
          across(-height / 2, height / 2 + floorLine, 'url(#sky)'),
          far(),
          across(floorLine - 8, height, depth),
          area(`M-520 ${floorLine}v64${'a40 18 0 0 0 80 0'.repeat(13)}v-64z`, top),
          across(floorLine - 8, 12, edge),
          near(),
        ].join('');
      },
      0,
    );

/** Pale rows of seats, full of people. */
export const stands = (back: string, seat: string) =>
  [0, 1, 2, 3]
    .map((row) => {
      // Rows start at 130, 204, 278 and 352. The last ends at 426, below the ground's upper edge
      // at 422, so no sky shows between them.
      const y = floorLine - 300 + 74 * row;
      const fans = Array.from({ length: 17 }, (_, i) => {
        // Odd rows are shifted by 31, half a seat, so heads stand between those of the row above.
        const x = 62 * i - 500 + 31 * (row % 2);
        // Steps of 3 through five tones use each one before any returns, so neighbours in a row
        // differ; the next row starts one tone further.
        const { hi } = [tone.berry, tone.sun, tone.sky, tone.paper, tone.leaf][(i * 3 + row) % 5];
        return disc(x, y + 56, 22, hi) + disc(x, y + 26, 14, '#FFE6BE');
      });
      // The seat is drawn after the fans and hides their lower halves.
      return (
        rect(-520, y, 1040, 74, 0, back) +
        at(0, 0, fans.join(''), 1, 0, faded(0.5)) +
        rect(-520, y + 54, 1040, 22, 0, seat)
      );
    })
    .join('');

/** Pennants on top of the frame, where the display leaves room for them. */
export const bunting = () => {
  // At -478, just inside the frame's upper edge at -480, so the poles seem to stand on it.
  const foot = -room.ceiling - 28;
  // One answer decides for the whole row: either seven pennants or none.
  if (isHidden(0, foot - 62, 600, 44)) return '';
  return Array.from({ length: 7 }, (_, i) => {
    const { base } = [tone.berry, tone.sun, tone.leaf, tone.paper][i % 4];
    // The pole comes after the cloth and covers its straight edge.
    return at(108 * i - 340, foot, area('M0-84l56 20l-56 22z', base) + line('M0 0V-86', white, 6));
  }).join('');
};
