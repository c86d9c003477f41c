/*
 * Builds the ninja with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/ninja?raw';
import { half } from '../build/half';

export const ninja = /*#__PURE__*/ half('ninja', raw);
