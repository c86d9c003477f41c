/*
 * Builds the lion as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/lion?raw';
import { toy } from '../build/toy';

export const lion = /*#__PURE__*/ toy('lion', raw, ['#FFB02E', '#D3883E', '#FFDEA7']);
