/*
 * Builds the goat whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/goat?raw';
import { whole } from '../build/whole';

export const goat = /*#__PURE__*/ whole('goat', raw, { floor: 2, top: 4, facesLeft: true });
