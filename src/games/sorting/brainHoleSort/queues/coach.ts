/*
 * Draws a vehicle as a figure with folding doors. The door centres follow from the number of doors
 * and their pitch, and the windows, the gear and the door leaves are placed from them. The body
 * with its gear is a single part, and the leaves are parts that hang on it, so they follow its
 * idle motion and can still fold on their own.
 */
import { ink, material, type ToneName, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { assemble, drawn, joint } from '../../../../art/figures/build/parts';
import { along, wave } from '../../../../art/figures/moves';
import type { FigureData, Motion } from '../../../../engine';

const height = 200;

export type Ride = 'bus' | 'snowcat' | 'ferry' | 'train' | 'shuttle';

/** What a vehicle goes on, `half` as long; `xs` are the free spots between its doors. */
const gears: Record<Ride, (half: number, xs: readonly number[], t: Tones) => string> = {
  bus: (_, xs, { lip }) =>
    xs.map((x) => disc(x, -27, 33, lip) + disc(x, -26, 27, ink) + disc(x, -26, 13, material.metal)).join(''),
  // The dark track is inset by 16 at both ends, and its wheels stand 60 apart, as many as the
  // length holds.
  snowcat: (half) =>
    rect(16 - half, -50, 2 * half - 32, 50, 25, ink) +
    Array.from({ length: Math.floor(half / 30) }, (_, i) => disc(46 - half + 60 * i, -25, 15, material.metal)).join(''),
  // Each wave is 40 long, and rounding down keeps them within the hull: a half of 296 gives 14
  // waves, 560 of 592.
  ferry: (half) =>
    area(`M${-half - 4}-76H${half + 4}L${half - 44} 2H${44 - half}z`, tone.berry.lip) +
    area(`M${-half - 4}-76H${half + 4}L${half - 8}-52H${8 - half}z`, white) +
    line(`M${-half}-2q20-14 40 0${'t40 0'.repeat(Math.floor(half / 20) - 1)}`, material.waterHi, 9),
  train: (half, xs) =>
    rect(-half - 6, -10, 2 * half + 12, 8, 2, material.metal) +
    xs
      .flatMap((x) => [x - 15, x + 15])
      .map((x) => disc(x, -24, 15, ink) + disc(x, -24, 6, material.metal))
      .join(''),
  shuttle: (half, xs, { lip }) =>
    xs
      .map(
        (x) =>
          area(`M${x - 13}-44h26L${x} 8z`, tone.sun.base) +
          area(`M${x - 7}-44h14L${x}-10z`, white) +
          rect(x - 18, -54, 36, 20, 6, material.metalLip),
      )
      .join('') + area(`M${half - 30}-60L${half + 4}-20V-90zM${30 - half}-60L${-half - 4}-20V-90z`, lip),
};

/** A vehicle that looks left and stands on y = 0, with a folding door for each queue, `pitch` apart. */
export function coach(doors: number, pitch: number, colour: ToneName, ride: Ride): FigureData {
  const { hi, base, lip } = tone[colour];
  const half = (doors * pitch) / 2 - 4;
  // Holds every parameter, so that vehicles that look different never share a drawing's name.
  const name = `brainHoleSort ${ride} ${doors} ${pitch} ${colour}`;
  const xs = Array.from({ length: doors }, (_, i) => (i - (doors - 1) / 2) * pitch);
  const gaps = xs.slice(1).map((x) => x - pitch / 2);
  // A window ends 9 short of the door openings beside it, which are 78 wide.
  const pane = pitch - 96;
  // With more than two doors the gear sits in the outermost gaps. Two doors leave just the middle
  // gap, so it goes outside them: at a pitch of 200 the doors are at -100 and 100, the spots at
  // -172 and 172. At least two doors are needed, as a single one has no gap.
  const spots = doors > 2 ? [gaps[0], gaps.at(-1)!] : [gaps[0] - pitch * 0.86, gaps[0] + pitch * 0.86];
  // The order is the order of painting: the dark openings come last, over the gear, and show when
  // the leaves fold away.
  const body = () =>
    [
      oval(0, -2, half, 11, ink, faded(0.25)),
      rect(-half, -height + 10, 2 * half, height - 30, 36, lip),
      rect(-half, -height + 10, 2 * half, height - 44, 36, base),
      rect(-half + 20, -height, 2 * half - 40, 26, 13, white),
      rect(-half, -84, 2 * half, 16, 0, white),
      line(`M${-half + 34} ${-height + 33}H${half - 34}`, hi, 5),
      rect(-half, -156, pane / 2 + 2, 62, 9, material.ice),
      ...gaps.map((x) => rect(x - pane / 2, -156, pane, 62, 10, material.ice)),
      rect(-half - 3, -64, 18, 20, 8, tone.sun.hi),
      rect(half - 10, -64, 13, 22, 6, tone.berry.deep),
      gears[ride](half, spots, tone[colour]),
      ...xs.map((x) => rect(x - 39, -160, 78, 136, 9, ink)),
    ].join('');
  const leaves = xs.flatMap((x, i) =>
    [-1, 1].map((side) => {
      const left = side < 0 ? x - 36 : x + 1;
      const leaf = () =>
        rect(left, -157, 35, 130, 6, white) +
        rect(left + 5, -151, 25, 78, 5, material.water) +
        rect(left + 5, -66, 25, 32, 5, hi);
      // The pivot is the leaf's outer edge, x - 36 or x + 36, so that scaling its width folds it
      // towards the door frame.
      return drawn(
        `door${i}${side}`,
        `${name} door${i}${side}`,
        [left, 27, 35, 130],
        [x + 36 * side, 90],
        leaf,
        'body',
      );
    }),
  );
  // Moves all leaves of all doors together. At 0.15 a leaf that is 35 wide still shows about 5.
  // Closing takes 0.25 seconds, less than the 0.5 that a CarNodeLogic waits before it drives.
  const folding = (from: number, to: number): Motion => ({
    seconds: 0.25,
    pose(t, part) {
      for (const leaf of leaves) part(leaf.name).scaleX = along(t, 0, from, 1, to);
    },
  });
  // The keys are the names by which CarNodeLogic plays the doors, so both have to change together.
  const motions: Record<string, Motion> = {
    daiji: { seconds: 0.5, pose: (t, part) => void (part('body').scaleY = 1 + 0.005 * wave(t)) },
    kaimen: folding(1, 0.15),
    guanmen: folding(0.15, 1),
  };
  return {
    name,
    width: 2 * half,
    height,
    parts: assemble([
      joint('root', [0, 0]),
      drawn('body', name, [-half - 6, -12, 2 * half + 12, height + 14], [0, 0], body, 'root'),
      ...leaves,
    ]),
    names: Object.keys(motions),
    motion: (motion) => motions[motion],
  };
}
