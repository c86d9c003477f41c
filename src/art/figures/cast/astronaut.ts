/*
 * Makes a figure from the astronaut picture through `half`, without options.
 */
import raw from '~icons/fluent-emoji-flat/astronaut?raw';
import { half } from '../build/half';

export const astronaut = /*#__PURE__*/ half('astronaut', raw);
