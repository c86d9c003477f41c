import bolt from '~icons/fluent-emoji-flat/high-voltage?raw';
import { tone, white } from '../art/palette';
import { area, at, disc, drawing, faded, rays } from '../art/shapes';
import { placed } from '../art/svg';

/** Before quiet rays, as everything that is offered stands. */
const shining = (name: string, inner: () => string) =>
  drawing(`shining ${name}`, [-150, -95, 300, 190], () =>
    [
      at(0, 0, area(rays(12, 92, 7), tone.sun.hi), 1, 8, faded(0.5)),
      disc(0, 0, 66, white),
      disc(0, 0, 66, tone.sun.hi, faded(0.4)),
      inner(),
    ].join(''),
  );

/** One bolt for points of stamina. */
export const boltPicture = shining('bolt', () => placed(bolt, 0, 0, 112));
/** Three for as much as one likes. */
export const boltsPicture = shining('bolts', () =>
  [placed(bolt, -48, 8, 84), placed(bolt, 48, 8, 84), placed(bolt, 0, 0, 116)].join(''),
);
