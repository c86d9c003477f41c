/*
 * Builds the princess with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/princess?raw';
import { half } from '../build/half';

export const princess = /*#__PURE__*/ half('princess', raw);
