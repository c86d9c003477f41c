/*
 * Makes a whole ant, 88 high, mirrored to look right.
 */
import raw from '~icons/fluent-emoji-flat/ant?raw';
import { whole } from '../build/whole';

export const ant = /*#__PURE__*/ whole('ant', raw, { floor: 2, top: 1.9, facesLeft: true });
