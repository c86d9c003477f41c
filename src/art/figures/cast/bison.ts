/*
 * Builds the bison whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/bison?raw';
import { whole } from '../build/whole';

export const bison = /*#__PURE__*/ whole('bison', raw, { floor: 2, top: 3.3, facesLeft: true });
