import raw from '~icons/fluent-emoji-flat/rabbit-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longRabbit = (cells?: number, cell?: number) =>
  longAnimal('rabbit', raw, { hi: '#FFFFFF', base: '#E0D8EA', lip: '#B4A6C8' }, cells, cell);
