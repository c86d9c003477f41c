/*
 * Builds the gentleman with half from the man-in-tuxedo emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-in-tuxedo?raw';
import { half } from '../build/half';

export const gentleman = /*#__PURE__*/ half('gentleman', raw);
