/*
 * Builds the villain with half from the man-supervillain emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-supervillain?raw';
import { half } from '../build/half';

export const villain = /*#__PURE__*/ half('villain', raw);
