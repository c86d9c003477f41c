/*
 * Builds the detective with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/detective?raw';
import { half } from '../build/half';

export const detective = /*#__PURE__*/ half('detective', raw);
