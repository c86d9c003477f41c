/*
 * Builds the ox whole, with the same placement options as bison.
 */
import raw from '~icons/fluent-emoji-flat/ox?raw';
import { whole } from '../build/whole';

export const ox = /*#__PURE__*/ whole('ox', raw, { floor: 2, top: 3.3, facesLeft: true });
