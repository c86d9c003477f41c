/*
 * Draws the basket and the sports hall, and gathers them with the figures, ball and effects into
 * the theme for the shared one-shot game. The basket comes as two pictures, one behind the ball
 * and one before it. Both use the same box and the same net, so they line up exactly when laid at
 * one place.
 */
import basketball from '~icons/fluent-emoji-flat/basketball?raw';
import { material, tone, white } from '../../../art/drawing/palette';
import { area, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { bear, fox } from '../../../art/figures/cast';
import { confetti } from '../../../art/figures/effects';
import { toss } from '../../../art/figures/motions';
import { lasting } from '../../../art/figures/moves';
import { bunting, type Scenery, sceneryPicture, stands } from '../common/oneShot/art';
import type { Theme } from '../common/oneShot/theme';

/**
 * The threads narrow from 56 to each side at the rim to 36 near the floor. A change here reaches
 * both basket pictures.
 */
const net = line('M-56-88L-36-4L28-84L36-4L-28-84L-36-4M56-88L36-4M-48-50L0-4L48-50L0-82z', white, 4.5);

/** A low basket before its board; the ball comes to rest in the net. */
const basket = () =>
  drawing('funnyBallShoot basket', [-96, -172, 192, 172], () =>
    [
      line('M-74-70V-4M74-70V-4', tone.navy.base, 12),
      rect(-92, -172, 184, 112, 16, tone.navy.base),
      rect(-84, -164, 168, 94, 10, white),
      rect(-34, -146, 68, 54, 4, 'none', `stroke="${tone.berry.base}" stroke-width="8"`),
      area('M-56-88L-36-4H36L56-88z', tone.navy.deep, faded(0.3)),
      net,
      oval(0, -88, 58, 12, 'none', `stroke="${tone.orange.base}" stroke-width="11"`),
    ].join(''),
  );

/** What the ball in the net lies behind. */
const basketFront = () =>
  drawing('funnyBallShoot basket front', [-96, -172, 192, 172], () =>
    [net, line('M-58-88A58 12 0 0 0 58-88', tone.orange.base, 11)].join(''),
  );

const hall: Scenery = {
  sky: ['#B49BF5', '#D5C6FB', '#EDE5FF'],
  // Three windows 152 wide at steps of 210, which leaves 58 between them. The stands come last and
  // so cover what they overlap.
  far: () =>
    [-210, 0, 210]
      .map(
        (x) =>
          rect(x - 76, -380, 152, 190, 22, white, faded(0.4)) + line(`M${x}-380v190M${x - 76}-285h152`, '#CDBBFA', 7),
      )
      .join('') + stands('#DFD3FC', '#CDBBF6'),
  ground: [material.woodHi, material.wood, material.woodGrain],
  // The half ellipse hangs down from the line at 540 to 690.
  near: () => bunting() + line('M-500 540H500M-260 540a260 150 0 0 0 520 0', white, 8, faded(0.6)),
};

/**
 * The bear's toss is filed under the motion name `kaiqiang` and set to last 0.4.
 */
export const court: Theme = {
  shooter: bear.with({ colour: tone.sun, motions: { kaiqiang: lasting(0.4, toss) } }),
  goal: basket(),
  goalFront: basketFront(),
  rival: fox.with({ colour: tone.navy }),
  missile: emoji('funnyBallShoot ball', basketball, 62),
  colour: tone.orange,
  wall: { tones: tone.teal, pattern: 'sheen' },
  hit: { effect: confetti, sound: 'jinqiu' },
  background: sceneryPicture('funnyBallShoot', hall),
};
