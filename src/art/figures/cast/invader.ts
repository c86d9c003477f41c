/*
 * Builds the invader whole from the alien-monster emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/alien-monster?raw';
import { whole } from '../build/whole';

export const invader = /*#__PURE__*/ whole('invader', raw, { floor: 3, top: 3 });
