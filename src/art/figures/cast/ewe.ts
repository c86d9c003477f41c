/*
 * Builds the ewe whole from left-facing art, separately from the toy sheep.
 */
import raw from '~icons/fluent-emoji-flat/ewe?raw';
import { whole } from '../build/whole';

export const ewe = /*#__PURE__*/ whole('ewe', raw, { floor: 2, top: 2, facesLeft: true });
