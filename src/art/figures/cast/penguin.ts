/*
 * Builds the penguin whole from its emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/penguin?raw';
import { whole } from '../build/whole';

export const penguin = /*#__PURE__*/ whole('penguin', raw, { floor: 2, top: 2.4 });
