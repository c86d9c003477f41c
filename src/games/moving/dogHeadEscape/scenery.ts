/*
 * Draws the park around the yard in three layers: trees far off, a fence and two kennels along the
 * horizon, and paw prints and toys in front.
 */
import frisbee from '~icons/fluent-emoji-flat/flying-disc?raw';
import meat from '~icons/fluent-emoji-flat/meat-on-bone?raw';
import ball from '~icons/fluent-emoji-flat/softball?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, faded, line, oval } from '../../../art/drawing/shapes';
import { fence } from '../../../kits/screen/layers';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

const kennel = (roof: string) =>
  [
    area('M-46 0V-56L0-94L46-56V0z', material.wood),
    area('M-22 0V-30a22 22 0 0 1 44 0V0z', tone.cocoa.deep),
    line('M-56-52L0-98L56-52', roof, 16),
    disc(0, -68, 7, white),
  ].join('');
/**
 * The toes form an arch: those at ±11 sit at -6.5 and the inner ones at ±4 higher, at -10.
 */
const paw = oval(0, 5, 10, 8, ink) + [-11, -4, 4, 11].map((x) => disc(x, Math.abs(x) / 2 - 12, 4, ink)).join('');

/**
 * The fence is drawn for twice the view's width because it is then scaled by 0.55, which leaves
 * 1.1 widths and so no gap at the sides. The paw prints alternate by 22 units, like left and right
 * feet.
 */
export const dogPark = outdoors('dogHeadEscape', (ground) => ({
  beyond: [trees(ground, horizon - 14, [-330, 130], [-30, 110], [345, 124])],
  around: [
    (view) => at(0, horizon + 4, fence(0)({ ...view, w: 2 * view.w }), 0.55),
    () => at(70, horizon + 14, kennel(tone.sky.base), 0.85) + at(230, horizon + 16, kennel(tone.berry.base)),
  ],
  ahead: [
    () =>
      [
        ...[-190, -130, -70, -10, 50, 110].map((x, i) =>
          at(x, foreground - 16 - 22 * (i % 2), paw, 1, 90, faded(0.16)),
        ),
        standing(ball, 190, foreground, 54),
        standing(frisbee, -296, foreground + 30, 92),
        standing(meat, 304, foreground + 50, 84),
      ].join(''),
  ],
}));
