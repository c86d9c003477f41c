/*
 * Builds the prince with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/prince?raw';
import { half } from '../build/half';

export const prince = /*#__PURE__*/ half('prince', raw);
