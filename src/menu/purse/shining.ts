import { tone, white } from '../../art/drawing/palette';
import { area, at, disc, drawing, faded, rays } from '../../art/drawing/shapes';

/** A thing before quiet rays, as everything that is offered stands. */
export const shining = (name: string, inner: () => string) =>
  drawing(`shining ${name}`, [-150, -95, 300, 190], () =>
    [
      at(0, 0, area(rays(12, 92, 7), tone.sun.hi), 1, 8, faded(0.5)),
      disc(0, 0, 66, white),
      disc(0, 0, 66, tone.sun.hi, faded(0.4)),
      inner(),
    ].join(''),
  );
