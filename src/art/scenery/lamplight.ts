import { white } from '../drawing/palette';
import { rect } from '../drawing/shapes';
import { mix, multiplied } from '../figures/build/colour';

/** A lamp hangs over the middle of a table; towards the corners it grows dark in its own colour. */
export function lamplight(far: string, near: string, x: number, y: number, width: number, height: number, corner = 0) {
  const stop = (offset: number, colour: string, opacity: number) =>
    `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
  const bright = mix(far, white, 0.35);
  return [
    '<radialGradient id="lamp" cx="0.5" cy="0.42" r="0.78">',
    stop(0, bright, 0.55) + stop(0.45, bright, 0),
    multiplied(stop(0.46, near, 0) + stop(1, near, 0.85), near),
    '</radialGradient>',
    rect(x, y, width, height, corner, 'url(#lamp)'),
  ].join('');
}
