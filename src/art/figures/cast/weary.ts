/*
 * Builds the weary patient as a toy in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/weary-face?raw';
import { toy } from '../build/toy';

export const weary = /*#__PURE__*/ toy('weary', raw, ['#BFE3F5', '#7FB4D4']);
