/*
 * Builds the goose whole from left-facing art, without the afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/goose?raw';
import { whole } from '../build/whole';

export const goose = /*#__PURE__*/ whole('goose', raw, { floor: 2, top: 2, facesLeft: true });
