/*
 * Builds Santa as a toy from the santa-claus emoji.
 */
import raw from '~icons/fluent-emoji-flat/santa-claus?raw';
import { toy } from '../build/toy';

export const santa = /*#__PURE__*/ toy('santa', raw, ['#F8312F', '#B3152D']);
