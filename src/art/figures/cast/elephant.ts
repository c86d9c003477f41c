/*
 * Builds the elephant whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/elephant?raw';
import { whole } from '../build/whole';

export const elephant = /*#__PURE__*/ whole('elephant', raw, { floor: 3, top: 6, facesLeft: true });
