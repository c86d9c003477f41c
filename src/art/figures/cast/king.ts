/*
 * Builds the king with half from the person-with-crown emoji.
 */
import raw from '~icons/fluent-emoji-flat/person-with-crown?raw';
import { half } from '../build/half';

export const king = /*#__PURE__*/ half('king', raw);
