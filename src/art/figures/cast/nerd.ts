/*
 * Builds the nerd as a toy, in the same colours as man.
 */
import raw from '~icons/fluent-emoji-flat/nerd-face?raw';
import { toy } from '../build/toy';

export const nerd = /*#__PURE__*/ toy('nerd', raw, ['#2CC05B', '#128A48']);
