import { night } from '../../art/palette';
import { drawing, faded, rect } from '../../art/shapes';
import { cover } from './screen';

/** What darkens the screen under a window. */
export const veil = (name = 'mask', opacity = 0.6) =>
  cover(name, (w, h) =>
    drawing(`veil ${w}×${h} ${opacity}`, [0, 0, w, h], () => rect(0, 0, w, h, 0, night, faded(opacity)), 0),
  );
