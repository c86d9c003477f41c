/*
 * Builds the full-bodied dog; the name dog belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/dog?raw';
import { whole } from '../build/whole';

export const wholeDog = /*#__PURE__*/ whole('wholeDog', raw, { floor: 2, top: 5, facesLeft: true });
