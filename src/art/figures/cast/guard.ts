/*
 * Builds the guard with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/guard?raw';
import { half } from '../build/half';

export const guard = /*#__PURE__*/ half('guard', raw);
