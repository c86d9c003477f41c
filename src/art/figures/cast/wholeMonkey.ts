/*
 * Builds the full-bodied monkey; the name monkey belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/monkey?raw';
import { whole } from '../build/whole';

export const wholeMonkey = /*#__PURE__*/ whole('wholeMonkey', raw, { floor: 2, top: 5.5, facesLeft: true });
