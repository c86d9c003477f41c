/*
 * Builds the girl as a toy from her emoji and two colours.
 */
import raw from '~icons/fluent-emoji-flat/girl?raw';
import { toy } from '../build/toy';

export const girl = /*#__PURE__*/ toy('girl', raw, ['#FF6DC6', '#D13C9A']);
