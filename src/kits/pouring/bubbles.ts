import { white } from '../../art/drawing/palette';
import { disc, drawing, faded } from '../../art/drawing/shapes';
import type { FigureData, Motion } from '../../engine';

/** How far they rise from the middle, where the liquid bears its sign. */
const ways = [-28, 22, -21, 29, -25];
const bubble = /*#__PURE__*/ drawing(
  'bubble',
  [-7, -7, 14, 14],
  () => disc(0, 0, 6, white, faded(0.5)) + disc(-2, -2, 2, white),
  0,
);

/** Each rises on a way of its own and bursts at the top of its slot. */
const rise: Motion = {
  seconds: 3,
  pose(t, part) {
    for (let i = 0; i < ways.length; i++) {
      const own = (t * (i % 2 ? 2 : 1) + i * 0.37) % 1;
      const pose = part(`bubble${i}`);
      pose.x = ways[i] + 2 * Math.sin(own * 9 + i);
      pose.y = -18 + 40 * own;
      pose.scaleX = pose.scaleY = 0.5 + 0.14 * i * own + 0.3 * own;
      pose.opacity = own < 0.85 ? Math.min(1, 5 * own) : (1 - own) / 0.15;
    }
  },
};

/** Bubbles in one slot of liquid, on both sides of its sign. */
export const bubbles: FigureData = {
  name: 'bubbles',
  width: 80,
  height: 60,
  parts: ways.map((_, i) => ({
    name: `bubble${i}`,
    picture: bubble,
    x: 0,
    y: 0,
    pivotX: 0.5,
    pivotY: 0.5,
    hidden: true,
  })),
  names: ['animation2'],
  motion: () => rise,
};
