/*
 * Builds the crab whole from its emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/crab?raw';
import { whole } from '../build/whole';

export const crab = /*#__PURE__*/ whole('crab', raw, { floor: 2, top: 5 });
