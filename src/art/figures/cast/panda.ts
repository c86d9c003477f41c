/*
 * Builds the panda as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/panda?raw';
import { toy } from '../build/toy';

export const panda = /*#__PURE__*/ toy('panda', raw, ['#F4F4F4', '#433B6B', '#FFFFFF']);
