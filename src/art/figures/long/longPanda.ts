import raw from '~icons/fluent-emoji-flat/panda?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longPanda = (cells?: number, cell?: number) =>
  longAnimal('panda', raw, { hi: '#FFFFFF', base: '#F0EEF4', lip: '#433B6B' }, cells, cell);
