/*
 * Builds the judge with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/judge?raw';
import { half } from '../build/half';

export const judge = /*#__PURE__*/ half('judge', raw);
