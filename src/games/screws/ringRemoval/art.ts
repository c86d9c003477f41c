/*
 * Draws the rings, and the arms with their cuffs that hold them, as SVG pictures. Geometry comes
 * in with y upwards, and the arms are flipped for the drawing. A picture's name is made from what
 * sets it apart, so that equal pieces have equal names.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, line, num, rect } from '../../../art/drawing/shapes';
import type { Point } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { around, band, type Ring } from './things';

export const ringTones: readonly ToneName[] = ['berry', 'sky', 'orange', 'pink', 'teal', 'grape', 'leaf'];
const middle = { x: 0, y: 0 };

/** Lit alike from all sides, since it is turned. A closed ring is iron, with rivets. */
export function ringPicture({ radius, gap }: Ring, name: ToneName) {
  const t = tone[gap ? name : 'navy'];
  const reach = radius + band;
  return drawing(`ringRemoval ring ${radius} ${gap} ${t.base}`, [-reach, -reach, 2 * reach, 2 * reach], () => {
    // The round ends stay inside the band that the rules know.
    const half = gap ? gap / 2 + (57 * 9) / radius : 0.5;
    // The gap is centred on the direction to the right, so a ring's angle is where its gap faces.
    // At radius 100 the 9 units for the round end come to about 5 degrees, so a gap of 60 begins
    // 35 degrees to either side. A closed ring keeps a slit of 1 degree, because an SVG arc that
    // ends where it starts draws nothing.
    const arc = (r: number) => {
      const { x, y } = around(middle, r, half);
      return `M${num(x)} ${num(y)}A${r} ${r} 0 1 1 ${num(x)} ${num(-y)}`;
    };
    const rivets = Array.from({ length: gap ? 0 : 12 }, (_, i) => around(middle, radius, 30 * i + 15));
    return [
      line(arc(radius), white, band + 9),
      line(arc(radius), t.lip, band + 2),
      line(arc(radius), t.base, band - 6),
      gap ? line(arc(radius + 3), t.hi, 5) : rivets.map(({ x, y }) => disc(x, y, 4.5, white)).join(''),
    ].join('');
  });
}

/** Arms from `from` to a cuff at `to`, which lies across the band of the ring round `centre`. */
export interface Arm {
  from: Point;
  to: Point;
  centre: Point;
}

export function armsPicture(arms: readonly Arm[], isClasp: boolean) {
  const t = isClasp ? tone.sun : tone.navy;
  const d = arms.map(({ from, to }) => `M${num(from.x)} ${num(-from.y)}L${num(to.x)} ${num(-to.y)}`).join('');
  const [width, height] = (['x', 'y'] as const).map(
    (k) => Math.round(0.01 + Math.max(...arms.map(({ to }) => Math.abs(to[k])))) + 24,
  );
  const cuff = rect(-21, -14, 42, 28, 9, t.lip) + rect(-18, -11, 36, 22, 7, t.base) + line('M-10 0h20', t.hi, 6);
  // A cuff looks the same after half a turn, so 90 and 270 share one value.
  const turns = arms.map(
    ({ to, centre }) => Math.round(360 - angleOf({ x: to.x - centre.x, y: to.y - centre.y })) % 180,
  );
  const cuffs = arms.map(({ to }, i) => at(to.x, -to.y, cuff, 1, turns[i])).join('');
  const lock =
    disc(0, 0, 15, t.lip) + disc(0, 0, 12, t.hi) + disc(0, -2, 4.5, ink, faded(0.8)) + line('M0-1v7', t.deep, 4);
  // The turns belong in the name, as equal arms can reach for rings with different centres.
  const name = `ringRemoval arms ${isClasp} ${d} ${turns}`;
  return drawing(name, [-width, -height, 2 * width, 2 * height], () =>
    [line(d, t.lip, 17), line(d, t.base, 10), cuffs, isClasp ? lock : ''].join(''),
  );
}
