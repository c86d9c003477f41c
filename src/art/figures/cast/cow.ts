/*
 * Builds the cow from its face emoji; wholeCow uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/cow-face?raw';
import { toy } from '../build/toy';

export const cow = /*#__PURE__*/ toy('cow', raw, ['#E6E6E6', '#8C8C94', '#FFFFFF']);
