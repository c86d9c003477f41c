/*
 * Builds the technologist with half, passing only a name and art.
 */
import raw from '~icons/fluent-emoji-flat/technologist?raw';
import { half } from '../build/half';

export const technologist = /*#__PURE__*/ half('technologist', raw);
