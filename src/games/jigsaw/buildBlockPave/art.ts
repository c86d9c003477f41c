/*
 * Draws what a level is made of: blocks, the flood in the gaps, the plan of the road, the nest and
 * the bedrock. The pictures are built from paths in which y grows downwards, while outlines and
 * roads are given with y growing upwards, so heights change their sign on the way. The countries
 * combine a sky, a ground, a flood and a felt that go together.
 */
import honeybee from '~icons/fluent-emoji-flat/honeybee?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import type { WorldName } from '../../../art/scenery/worlds';
import { type GroundKind, grounds } from '../../../art/things/ground';
import type { Point } from '../../../engine';
import { pathOf } from '../common/table/art';
import { boundsOf, pointsOf } from '../common/table/layout';
import { type Block, columns, columnX, pitch, roadY, shrunk } from './things';

interface Country {
  sky: WorldName;
  ground: GroundKind;
  /** What fills the gaps: its light edge and its body. */
  flood: readonly [string, string];
  felt: ToneName;
}
const water = [material.waterHi, material.waterLow] as const;
export const countries: readonly Country[] = [
  { sky: 'park', ground: 'soil', flood: water, felt: 'teal' },
  { sky: 'canyon', ground: 'sand', flood: water, felt: 'navy' },
  { sky: 'park', ground: 'snow', flood: [material.waterHi, tone.sky.lip], felt: 'sky' },
  { sky: 'night', ground: 'stone', flood: [tone.lime.hi, tone.teal.base], felt: 'navy' },
  { sky: 'canyon', ground: 'soil', flood: water, felt: 'teal' },
  { sky: 'night', ground: 'cake', flood: [tone.cocoa.hi, tone.cocoa.lip], felt: 'sky' },
];

/** All have enough red in them to blush where they don't fit. */
export const blockTones: readonly ToneName[] = ['sun', 'berry', 'lime', 'grape', 'orange', 'pink', 'paper'];

/** Lit from all sides, since it may be turned. Blocks that stay where they are put wear screws. */
export function blockPicture({ outline, studs }: Block, name: ToneName, isScrewed: boolean) {
  const points = pointsOf(outline);
  // The picture is framed evenly round (0, 0), so the outline must be centred there by its bounds.
  // A bar from -72 to 72 and from -36 to 36 gets a frame of 144 by 72.
  const { width, height } = boundsOf(points);
  const { hi, base, lip } = tone[name];
  // The path is drawn in by 4 more than asked, and the stroke of 8 adds those 4 again outside it.
  // The layer so ends exactly at its inset, with round corners. Insets of 0, 4 and 8 leave two
  // rims of 4 round the base.
  const layer = (inset: number, fill: string) =>
    area(pathOf(shrunk(points, inset + 4)), fill, `stroke="${fill}" stroke-width="8" stroke-linejoin="round"`);
  const stud = isScrewed
    ? disc(0, 0, 10, lip) + disc(0, 0, 8, hi) + line('M-4-4L4 4M4-4L-4 4', lip, 2.5)
    : disc(0, 0, 14, lip, faded(0.45)) + disc(0, 0, 11, hi);
  // Studs are given with y upwards, hence the minus.
  const atStud = ({ x, y }: Point) => at(x, -y, stud);
  return drawing(
    `buildBlockPave block ${outline} ${studs} ${name} ${isScrewed}`,
    [-width / 2, -height / 2, width, height],
    () => layer(0, lip) + layer(4, hi) + layer(8, base) + pointsOf(studs).map(atStud).join(''),
    2,
  );
}

export const floodPicture = (width: number, height: number, [hi, body]: Country['flood']) =>
  drawing(
    `buildBlockPave flood ${width} ${height} ${body}`,
    [0, 0, width, height],
    () => {
      // One arc of 18 and then its mirrored followers: a width of 144 takes the first and 7 more.
      // The width should be a multiple of 18, or the last wave ends short of the right edge.
      const wave = (y: number, fill: string) =>
        area(`M0 ${y}q9-8 18 0${'t18 0'.repeat(width / 18 - 1)}V${height}H0z`, fill);
      // One bubble for every 36 of width, scattered without chance so that the picture is the same
      // each time. For a width of 144 they sit at depths 40, 107, 174 and 91, with radii 3, 5, 7
      // and 3.
      const bubbles = Array.from({ length: width / 36 }, (_, i) =>
        disc(18 + 36 * i, 40 + ((i * 67) % 150), 3 + (i % 3) * 2, white, faded(0.35)),
      );
      return wave(5, hi) + wave(14, body) + bubbles.join('');
    },
    0,
  );

/** The outline of the road that is to be, over cells by which one can measure a block. It lies behind the ground. */
export const planPicture = (road: readonly number[]) =>
  drawing(
    `buildBlockPave plan ${road}`,
    [columnX(0), -roadY - pitch, columns * pitch, 4 * pitch],
    () => {
      // Each height stands over the left border of its column number. The line runs 3 below the
      // height, so a stroke 5 wide stays wholly under the edge of the road.
      const top = road.map((y, i) => `${i ? 'L' : 'M'}${columnX(i)} ${3 - y}`).join('');
      const room = `${top}V0H${columnX(0)}z`;
      // These lines and the level ones are drawn longer than needed; the clipping below cuts them
      // to the room under the road.
      const across = road.map((_, i) => `M${columnX(i)} -400V0`);
      const down = [0, 1, 2].map((i) => `M-300 ${i * pitch - roadY}H300`);
      const cells = line([...across, ...down].join(''), white, 2, faded(0.4));
      const dashes = line(top, white, 5, 'stroke-dasharray="10 12"');
      return area(room, ink, faded(0.16)) + clipped('room', area(room, white), cells) + dashes;
    },
    4,
  );

/** Hangs on a rope from far above; (0, 0) is its lowest point. */
export const nestPicture = drawing('buildBlockPave nest', [-80, -600, 160, 600], () =>
  [
    line('M0-600V-90', material.ropeLip, 7),
    [22, 34, 42, 36, 22].map((half, i) => rect(-half, -22 - 19 * i, 2 * half, 24, 12, tone.sun.lip)),
    [22, 34, 42, 36, 22].map((half, i) => rect(-half, -23 - 19 * i, 2 * half, 17, 9, tone.sun.base)),
    oval(0, -40, 11, 13, ink),
    placed(honeybee, 60, -70, 40),
    placed(honeybee, -58, -30, 36),
  ]
    .flat()
    .join(''),
);

/** Plain, and stretched to the foot of the tallest screen. */
export const bedrockPicture = (kind: GroundKind) =>
  drawing(`buildBlockPave bedrock ${kind}`, [0, 0, 16, 8], () => rect(-4, -4, 24, 16, 0, grounds[kind].low), 0);
