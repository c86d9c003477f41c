import raw from '~icons/fluent-emoji-flat/frog?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longFrog = (cells?: number, cell?: number) =>
  longAnimal('frog', raw, { hi: '#7CF0A8', base: '#00D26A', lip: '#00935A' }, cells, cell);
