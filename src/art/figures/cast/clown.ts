/*
 * Builds the clown as a toy from the clown-face emoji.
 */
import raw from '~icons/fluent-emoji-flat/clown-face?raw';
import { toy } from '../build/toy';

export const clown = /*#__PURE__*/ toy('clown', raw, ['#FFBF1F', '#F94C6E']);
