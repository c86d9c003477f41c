import { ink, material, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, rect } from '../../../art/drawing/shapes';
import { coloursOf } from '../common/kitchen/foodArt';
import type { Served } from '../common/kitchen/foods';
import { box } from './things';

const [w, h] = [box.width / 2 + 12, box.height / 2 + 12];

export const boxBack = drawing(
  'cutFeed box back',
  [-w, -h, 2 * w, 2 * h],
  () =>
    rect(-w - 8, h - 14, 2 * w + 16, 26, 13, ink, faded(0.18)) +
    rect(-w, -h, 2 * w, 2 * h, 18, '#FFF7E6') +
    rect(-w, -h, 2 * w, 26, 12, '#E6CB9C'),
);

/** Glass in a wooden frame, so that the food is seen to rise. */
export const boxFront = drawing('cutFeed box front', [-w, -h, 2 * w, 2 * h], () => {
  const frame = `M${6 - w} ${4 - h}V${h - 6}H${w - 6}V${4 - h}`;
  return (
    line(`M${50 - w} ${h - 50}l50-90M${84 - w} ${h - 50}l22-40`, white, 12, faded(0.5)) +
    line(frame, material.woodLip, 22) +
    line(frame, material.wood, 13) +
    rect(-w - 12, -h - 8, 36, 22, 10, tone.berry.base) +
    rect(w - 24, -h - 8, 36, 22, 10, tone.berry.base)
  );
});

/** What makes a cart of the box: a rope to the right and wheels below. */
export const cartRope = drawing('cutFeed cart rope', [0, -14, 130, 28], () => {
  const rope = 'M8 0Q64 14 122-4';
  return line(rope, material.ropeLip, 12) + line(rope, material.rope, 7);
});
export const cartWheels = drawing('cutFeed cart wheels', [-w, -34, 2 * w, 68], () =>
  [58 - w, w - 58]
    .map((x) => disc(x, 0, 34, material.woodLip) + disc(x, 0, 26, material.wood) + disc(x, 0, 9, tone.sun.base))
    .join(''),
);

export function bitPicture(served: Served) {
  const { body, rim } = coloursOf(served);
  return drawing(
    `cutFeed bit ${body} ${rim}`,
    [-13, -13, 26, 26],
    () => rect(-13, -13, 26, 26, 9, rim) + rect(-10.5, -10.5, 21, 20, 7, body) + disc(-4, -4, 3, white, faded(0.6)),
    0,
  );
}

/** Lies under every insect, or it would be lost among the toppings. */
export const halo = drawing(
  'cutFeed halo',
  [-44, -44, 88, 88],
  () => disc(0, 3, 44, ink, faded(0.2)) + disc(0, 0, 42, white, faded(0.85)),
);
