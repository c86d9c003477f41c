/*
 * Builds the farmer with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/farmer?raw';
import { half } from '../build/half';

export const farmer = /*#__PURE__*/ half('farmer', raw);
