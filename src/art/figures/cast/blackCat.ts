/*
 * Builds the black cat whole from its own left-facing emoji.
 */
import raw from '~icons/fluent-emoji-flat/black-cat?raw';
import { whole } from '../build/whole';

export const blackCat = /*#__PURE__*/ whole('blackCat', raw, { floor: 2, top: 3, facesLeft: true });
