import raw from '~icons/fluent-emoji-flat/dog-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longDog = (cells?: number, cell?: number) =>
  longAnimal('dog', raw, { hi: '#FFDEA7', base: '#F0AE62', lip: '#A8703C' }, cells, cell);
