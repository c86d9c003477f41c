/*
 * Builds the feverish patient from the thermometer face, in the sick figures' colours.
 */
import raw from '~icons/fluent-emoji-flat/face-with-thermometer?raw';
import { toy } from '../build/toy';

export const feverish = /*#__PURE__*/ toy('feverish', raw, ['#BFE3F5', '#7FB4D4']);
