/*
 * Builds the cold patient as a toy in the sick figures' shared colours.
 */
import raw from '~icons/fluent-emoji-flat/cold-face?raw';
import { toy } from '../build/toy';

export const cold = /*#__PURE__*/ toy('cold', raw, ['#BFE3F5', '#7FB4D4']);
