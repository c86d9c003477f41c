/*
 * Builds the dizzy patient from the woozy face, in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/woozy-face?raw';
import { toy } from '../build/toy';

export const dizzy = /*#__PURE__*/ toy('dizzy', raw, ['#BFE3F5', '#7FB4D4']);
