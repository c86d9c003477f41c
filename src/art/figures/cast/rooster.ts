/*
 * Builds the rooster whole from left-facing art, unlike the toy hen.
 */
import raw from '~icons/fluent-emoji-flat/rooster?raw';
import { whole } from '../build/whole';

export const rooster = /*#__PURE__*/ whole('rooster', raw, { floor: 2, top: 2, facesLeft: true });
