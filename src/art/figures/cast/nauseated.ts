/*
 * Builds the nauseated patient as a toy in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/nauseated-face?raw';
import { toy } from '../build/toy';

export const nauseated = /*#__PURE__*/ toy('nauseated', raw, ['#BFE3F5', '#7FB4D4']);
