import bolt from '~icons/fluent-emoji-flat/high-voltage?raw';
import { placed } from '../../art/drawing/svg';
import { shining } from './shining';

/** One bolt for points of stamina. */
export const boltPicture = shining('bolt', () => placed(bolt, 0, 0, 112));
/** Three for as much as one likes. */
export const boltsPicture = shining('bolts', () =>
  [placed(bolt, -48, 8, 84), placed(bolt, 48, 8, 84), placed(bolt, 0, 0, 116)].join(''),
);
