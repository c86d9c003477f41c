/*
 * Builds the sleepy patient as a toy in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/sleepy-face?raw';
import { toy } from '../build/toy';

export const sleepy = /*#__PURE__*/ toy('sleepy', raw, ['#BFE3F5', '#7FB4D4']);
