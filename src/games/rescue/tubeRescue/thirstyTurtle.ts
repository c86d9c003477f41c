/*
 * Draws the turtle that waits beside the tub, as one SVG figure of 100 by 100. The parts are
 * painted in order, the far legs first and the face last, so that shell and near legs cover what
 * lies behind them. It looks to the right, and level.ts mirrors it when the tub is on the other
 * side.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { whole } from '../../../art/figures/build/whole';

const skin = { base: '#A5E04A', far: '#7CBF32' };
const shell = { base: '#19A673', seam: '#0C7352', rim: '#FFD978' };

/**
 * The order is the depth: the neck comes before the shell, which hides its lower end.
 */
const drawn = [
  area('M9 76 0 84l14-1z', skin.far),
  rect(24, 76, 12, 18, 6, skin.far),
  rect(58, 76, 12, 18, 6, skin.far),
  line('M60 76Q76 72 77 50', skin.base, 16),
  rect(13, 76, 15, 18, 7, skin.base),
  rect(47, 76, 15, 18, 7, skin.base),
  area('M7 77Q7 45 37 45T67 77z', shell.base),
  line('M28 56h18l6 10-6 9H28l-6-9zM28 56l-4-7M46 56l4-7M22 66H10M52 66h12', shell.seam, 2),
  line('M16 59q4-7 11-9', white, 2.5, faded(0.55)),
  rect(4, 74, 66, 8, 4, shell.rim),
  oval(79, 41, 20, 18, skin.base),
  ...[73, 89].flatMap((x) => [
    oval(x, 36, 5.6, 6.6, white),
    disc(x + 1.2, 37, 3.7, ink),
    disc(x + 2.4, 35.2, 1.3, white),
  ]),
  oval(67, 47, 4, 2.6, tone.berry.hi),
  area('M76 47h13q-1 7-6.5 7T76 47z', ink),
  rect(79.5, 50, 6, 7.5, 3, tone.berry.base),
].join('');

/** The turtle of the cast keeps its head in; this one looks up at the tub, with its tongue out. */
export const thirstyTurtle = whole('tubeRescue turtle', `<svg viewBox="0 0 100 100">${drawn}</svg>`, { top: 7 });
