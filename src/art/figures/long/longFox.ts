import raw from '~icons/fluent-emoji-flat/fox?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longFox = (cells?: number, cell?: number) =>
  longAnimal('fox', raw, { hi: '#FFB673', base: '#FF822D', lip: '#B8450A' }, cells, cell);
