/*
 * Builds the fireman with half from the man-firefighter emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-firefighter?raw';
import { half } from '../build/half';

export const fireman = /*#__PURE__*/ half('fireman', raw);
