/*
 * Builds the ram whole, with the same placement options as ewe.
 */
import raw from '~icons/fluent-emoji-flat/ram?raw';
import { whole } from '../build/whole';

export const ram = /*#__PURE__*/ whole('ram', raw, { floor: 2, top: 2, facesLeft: true });
