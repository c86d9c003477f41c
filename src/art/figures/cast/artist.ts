/*
 * Makes a figure from the man-artist picture through `half`, without options.
 */
import raw from '~icons/fluent-emoji-flat/man-artist?raw';
import { half } from '../build/half';

export const artist = /*#__PURE__*/ half('artist', raw);
