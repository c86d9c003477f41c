import raw from '~icons/fluent-emoji-flat/tiger-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longTiger = (cells?: number, cell?: number) =>
  longAnimal('tiger', raw, { hi: '#FFB673', base: '#FF822D', lip: '#8A4A1E' }, cells, cell);
