/*
 * Builds the child as a toy, in the same colours as man.
 */
import raw from '~icons/fluent-emoji-flat/child?raw';
import { toy } from '../build/toy';

export const child = /*#__PURE__*/ toy('child', raw, ['#2CC05B', '#128A48']);
