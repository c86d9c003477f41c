/*
 * Builds the parrot whole from left-facing art, without the afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/parrot?raw';
import { whole } from '../build/whole';

export const parrot = /*#__PURE__*/ whole('parrot', raw, { floor: 2, top: 2, facesLeft: true });
