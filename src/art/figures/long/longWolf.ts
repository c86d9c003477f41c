import raw from '~icons/fluent-emoji-flat/wolf?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longWolf = (cells?: number, cell?: number) =>
  longAnimal('wolf', raw, { hi: '#D3D3D3', base: '#9B9B9B', lip: '#63636B' }, cells, cell);
