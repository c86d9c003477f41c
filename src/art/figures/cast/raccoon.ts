/*
 * Builds the raccoon as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/raccoon?raw';
import { toy } from '../build/toy';

export const raccoon = /*#__PURE__*/ toy('raccoon', raw, ['#9B9B9B', '#636363', '#D3D3D3']);
