/*
 * Makes a toy whose third suit colour paints a belly.
 */
import raw from '~icons/fluent-emoji-flat/alien?raw';
import { toy } from '../build/toy';

export const alien = /*#__PURE__*/ toy('alien', raw, ['#86D72F', '#5FA51B', '#C3EF3C']);
