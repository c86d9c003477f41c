/*
 * Builds the heroine with half from the woman-superhero emoji.
 */
import raw from '~icons/fluent-emoji-flat/woman-superhero?raw';
import { half } from '../build/half';

export const heroine = /*#__PURE__*/ half('heroine', raw);
