/*
 * Builds the spider whole from its emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/spider?raw';
import { whole } from '../build/whole';

export const spider = /*#__PURE__*/ whole('spider', raw, { floor: 1.6, top: 2.5 });
