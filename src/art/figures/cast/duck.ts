/*
 * Builds the duck whole from left-facing art, without the afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/duck?raw';
import { whole } from '../build/whole';

export const duck = /*#__PURE__*/ whole('duck', raw, { floor: 2, top: 2, facesLeft: true });
