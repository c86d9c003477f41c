/*
 * Builds two pointing hands that differ only in their picture and share the ring and both motions.
 * The picture is placed with its point 22 from the left and 8 from the top at (0, 0), where the
 * ring is centred too, so the ring spreads from the touch.
 */
import raw from '~icons/fluent-emoji-flat/backhand-index-pointing-up?raw';
import type { FigureData, Motion } from '../../../engine/figureData';
import { ink, white } from '../../drawing/palette';
import { picture, placed } from '../../drawing/svg';
import { assemble } from '../build/parts';
import { along } from '../moves';

const finger = /*#__PURE__*/ picture(
  'pointer',
  100,
  100,
  () => `<g transform="rotate(-24 50 50)">${placed(raw, 50, 50, 92)}</g>`,
  12,
);
const gloved = /*#__PURE__*/ picture(
  'pointer-glove',
  100,
  100,
  () => {
    // Without the g flag only the first fill turns white and gets the outline. The second
    // replacement has it, and inks each fill that begins with d.
    const glove = raw.replace(
      /fill="#\w+"/,
      `fill="${white}" stroke="${ink}" stroke-width="1.1" stroke-linejoin="round"`,
    );
    return `<g transform="rotate(-24 50 50)">${placed(glove.replace(/fill="#d\w+"/gi, `fill="${ink}"`), 50, 50, 92)}</g>`;
  },
  12,
);
const ring = /*#__PURE__*/ picture('pointer-ring', 90, 90, () => {
  return `<circle cx="45" cy="45" r="40" fill="${white}" opacity=".35"/><circle cx="45" cy="45" r="41" fill="none" stroke="${white}" stroke-width="6"/>`;
});

const tap: Motion = {
  seconds: 1,
  pose(t, part) {
    const hand = part('hand');
    // 1 is lifted off, 0 is touching. The finger rests on the spot from 0.3 to 0.45, at scale 0.94
    // instead of 1.02.
    const away = along(t, 0, 1, 0.3, 0, 0.45, 0, 0.8, 1);
    hand.x += 16 * away;
    hand.y -= 18 * away;
    hand.scaleX = hand.scaleY = 0.94 + 0.08 * away;
    const rings = part('ring');
    rings.scaleX = rings.scaleY = along(t, 0.3, 0.2, 0.75, 1);
    // The ring stays unseen until the finger lands at 0.3, then grows and is gone by 0.75.
    rings.opacity = along(t, 0.29, 0, 0.32, 1, 0.5, 0.8, 0.75, 0);
  },
};
/**
 * Leaves hand and ring at rest, so the ring stays hidden and nothing disturbs a glide.
 */
const point: Motion = { seconds: 1, pose() {} };

const build = (hand: typeof finger): FigureData => ({
  name: 'pointer',
  width: 100,
  height: 100,
  parts: assemble([
    { name: 'ring', picture: ring, left: -45, bottom: -45, at: [0, 0], hidden: true },
    { name: 'hand', picture: hand, left: -22, bottom: -92, at: [0, 0] },
  ]),
  names: [],
  motion: (name) => (name === 'jingzhi' ? point : tap),
});

/** Shows where to touch: its fingertip is at (0, 0). It taps, or glides with "jingzhi" while a game moves it. */
export const pointer = /*#__PURE__*/ build(finger);
/** The same in white with a dark edge, for yellow and busy grounds. */
export const glove = /*#__PURE__*/ build(gloved);
