/*
 * Builds the builder with half from the construction-worker emoji alone.
 */
import raw from '~icons/fluent-emoji-flat/construction-worker?raw';
import { half } from '../build/half';

export const builder = /*#__PURE__*/ half('builder', raw);
