/*
 * Builds the pilot with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/pilot?raw';
import { half } from '../build/half';

export const pilot = /*#__PURE__*/ half('pilot', raw);
