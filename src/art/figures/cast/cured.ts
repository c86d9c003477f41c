/*
 * Builds the cured patient: a smiling face in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/smiling-face-with-smiling-eyes?raw';
import { toy } from '../build/toy';

export const cured = /*#__PURE__*/ toy('cured', raw, ['#BFE3F5', '#7FB4D4']);
