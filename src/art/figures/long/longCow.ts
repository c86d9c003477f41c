import raw from '~icons/fluent-emoji-flat/cow-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longCow = (cells?: number, cell?: number) =>
  longAnimal('cow', raw, { hi: '#FFFFFF', base: '#E4DEEC', lip: '#7C6F8E' }, cells, cell);
