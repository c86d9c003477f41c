/*
 * Builds the paintress with half from the woman-artist emoji.
 */
import raw from '~icons/fluent-emoji-flat/woman-artist?raw';
import { half } from '../build/half';

export const paintress = /*#__PURE__*/ half('paintress', raw);
