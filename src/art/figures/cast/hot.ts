/*
 * Builds the hot patient as a toy in the sick figures' shared colours.
 */
import raw from '~icons/fluent-emoji-flat/hot-face?raw';
import { toy } from '../build/toy';

export const hot = /*#__PURE__*/ toy('hot', raw, ['#BFE3F5', '#7FB4D4']);
