/*
 * Builds the mechanic with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/mechanic?raw';
import { half } from '../build/half';

export const mechanic = /*#__PURE__*/ half('mechanic', raw);
