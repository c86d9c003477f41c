import raw from '~icons/fluent-emoji-flat/pig-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longPig = (cells?: number, cell?: number) =>
  longAnimal('pig', raw, { hi: '#FFC0C4', base: '#FF9AA8', lip: '#E06C86' }, cells, cell);
