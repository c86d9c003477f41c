/*
 * Builds the gorilla whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/gorilla?raw';
import { whole } from '../build/whole';

export const gorilla = /*#__PURE__*/ whole('gorilla', raw, { floor: 2, top: 2, facesLeft: true });
