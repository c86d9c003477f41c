/*
 * Builds the kangaroo whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/kangaroo?raw';
import { whole } from '../build/whole';

export const kangaroo = /*#__PURE__*/ whole('kangaroo', raw, { floor: 3, top: 3, facesLeft: true });
