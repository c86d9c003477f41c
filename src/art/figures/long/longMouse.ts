import raw from '~icons/fluent-emoji-flat/mouse-face?raw';
import { longAnimal } from '../build/longAnimal';

/** Seen from above, over a row of cells. */
export const longMouse = (cells?: number, cell?: number) =>
  longAnimal('mouse', raw, { hi: '#EAE4F0', base: '#CDC4D6', lip: '#E88A98' }, cells, cell);
