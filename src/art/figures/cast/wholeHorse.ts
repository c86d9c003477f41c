/*
 * Builds the full-bodied horse; the name horse belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/horse?raw';
import { whole } from '../build/whole';

export const wholeHorse = /*#__PURE__*/ whole('wholeHorse', raw, { floor: 2, top: 2, facesLeft: true });
