/*
 * Builds the full-bodied tiger; the name tiger belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/tiger?raw';
import { whole } from '../build/whole';

export const wholeTiger = /*#__PURE__*/ whole('wholeTiger', raw, { floor: 2, top: 8, facesLeft: true });
