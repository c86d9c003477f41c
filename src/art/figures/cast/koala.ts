/*
 * Builds the koala as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/koala?raw';
import { toy } from '../build/toy';

export const koala = /*#__PURE__*/ toy('koala', raw, ['#9B9B9B', '#6E6E76', '#D3D3D3']);
