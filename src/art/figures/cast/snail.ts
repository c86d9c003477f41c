/*
 * Builds the snail whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/snail?raw';
import { whole } from '../build/whole';

export const snail = /*#__PURE__*/ whole('snail', raw, { floor: 2, top: 2, facesLeft: true });
