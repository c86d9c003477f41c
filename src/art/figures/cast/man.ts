/*
 * Builds the man as a toy, in the same colours as child.
 */
import raw from '~icons/fluent-emoji-flat/man?raw';
import { toy } from '../build/toy';

export const man = /*#__PURE__*/ toy('man', raw, ['#2CC05B', '#128A48']);
