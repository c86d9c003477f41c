import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { assemble, drawn, joint } from '../../../../art/figures/build/parts';
import { along, wave } from '../../../../art/figures/moves';
import type { FigureData, Motion } from '../../../../engine';

const height = 200;

/** A bus that looks left and stands on y = 0, with a folding door for each queue, `pitch` apart. */
export function coach(doors: number, pitch: number, colour: ToneName): FigureData {
  const { hi, base, lip } = tone[colour];
  const half = (doors * pitch) / 2 - 4;
  const name = `brainHoleSort coach ${doors} ${pitch} ${colour}`;
  const xs = Array.from({ length: doors }, (_, i) => (i - (doors - 1) / 2) * pitch);
  const gaps = xs.slice(1).map((x) => x - pitch / 2);
  const pane = pitch - 96;
  const wheel = (x: number) => disc(x, -27, 33, lip) + disc(x, -26, 27, ink) + disc(x, -26, 13, material.metal);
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
      ...(doors > 2 ? [gaps[0], gaps.at(-1)!] : [gaps[0] - pitch * 0.86, gaps[0] + pitch * 0.86]).map(wheel),
      ...xs.map((x) => rect(x - 39, -160, 78, 136, 9, ink)),
    ].join('');
  const leaves = xs.flatMap((x, i) =>
    [-1, 1].map((side) => {
      const left = side < 0 ? x - 36 : x + 1;
      const leaf = () =>
        rect(left, -157, 35, 130, 6, white) +
        rect(left + 5, -151, 25, 78, 5, material.water) +
        rect(left + 5, -66, 25, 32, 5, hi);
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
  const folding = (from: number, to: number): Motion => ({
    seconds: 0.25,
    pose(t, part) {
      for (const leaf of leaves) part(leaf.name).scaleX = along(t, 0, from, 1, to);
    },
  });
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
