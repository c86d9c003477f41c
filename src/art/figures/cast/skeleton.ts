/*
 * Builds the skeleton as a toy from the skull emoji.
 */
import raw from '~icons/fluent-emoji-flat/skull?raw';
import { toy } from '../build/toy';

export const skeleton = /*#__PURE__*/ toy('skeleton', raw, ['#433B6B', '#D9D3E4']);
