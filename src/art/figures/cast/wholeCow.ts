/*
 * Builds the full-bodied cow; the name cow belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/cow?raw';
import { whole } from '../build/whole';

export const wholeCow = /*#__PURE__*/ whole('wholeCow', raw, { floor: 2, top: 3.5, facesLeft: true });
