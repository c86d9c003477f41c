import raw from '~icons/fluent-emoji-flat/cat-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longCat = (cells?: number, cell?: number) =>
  longAnimal('cat', raw, { hi: '#FFE16B', base: '#FFB02E', lip: '#F08A1C' }, cells, cell);
