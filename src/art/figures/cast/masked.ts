/*
 * Builds the masked patient as a toy in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/face-with-medical-mask?raw';
import { toy } from '../build/toy';

export const masked = /*#__PURE__*/ toy('masked', raw, ['#BFE3F5', '#7FB4D4']);
