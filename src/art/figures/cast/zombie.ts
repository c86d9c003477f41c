/*
 * Builds the zombie with half from the man-zombie emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-zombie?raw';
import { half } from '../build/half';

export const zombie = /*#__PURE__*/ half('zombie', raw);
