/*
 * Builds the hatchling whole from the hatching-chick emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/hatching-chick?raw';
import { whole } from '../build/whole';

export const hatchling = /*#__PURE__*/ whole('hatchling', raw, { floor: 1.6, top: 2 });
