/*
 * Builds the full-bodied rabbit; the name rabbit belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/rabbit?raw';
import { whole } from '../build/whole';

export const wholeRabbit = /*#__PURE__*/ whole('wholeRabbit', raw, { floor: 1, top: 2, facesLeft: true });
