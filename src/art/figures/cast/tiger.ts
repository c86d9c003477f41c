/*
 * Builds the tiger from its face emoji; wholeTiger uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/tiger-face?raw';
import { toy } from '../build/toy';

export const tiger = /*#__PURE__*/ toy('tiger', raw, ['#FF822D', '#DC5F16', '#FFFFFF']);
