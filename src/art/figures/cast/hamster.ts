/*
 * Builds the hamster as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/hamster?raw';
import { toy } from '../build/toy';

export const hamster = /*#__PURE__*/ toy('hamster', raw, ['#F3AD61', '#D3883E', '#FFE9CF']);
