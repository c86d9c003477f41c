/*
 * Builds the wolf as a toy, in the same colours as koala.
 */
import raw from '~icons/fluent-emoji-flat/wolf?raw';
import { toy } from '../build/toy';

export const wolf = /*#__PURE__*/ toy('wolf', raw, ['#9B9B9B', '#6E6E76', '#D3D3D3']);
