/*
 * Builds the fox as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/fox?raw';
import { toy } from '../build/toy';

export const fox = /*#__PURE__*/ toy('fox', raw, ['#FF822D', '#D8570F', '#FFDEA7']);
