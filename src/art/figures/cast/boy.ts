/*
 * Builds the boy as a toy from his emoji and two colours.
 */
import raw from '~icons/fluent-emoji-flat/boy?raw';
import { toy } from '../build/toy';

export const boy = /*#__PURE__*/ toy('boy', raw, ['#00A6ED', '#0074BA']);
