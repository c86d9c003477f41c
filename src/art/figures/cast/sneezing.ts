/*
 * Builds the sneezing patient as a toy in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/sneezing-face?raw';
import { toy } from '../build/toy';

export const sneezing = /*#__PURE__*/ toy('sneezing', raw, ['#BFE3F5', '#7FB4D4']);
