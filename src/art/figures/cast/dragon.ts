/*
 * Builds the dragon as a toy from its face, with mirrored set.
 */
import raw from '~icons/fluent-emoji-flat/dragon-face?raw';
import { toy } from '../build/toy';

export const dragon = /*#__PURE__*/ toy('dragon', raw, ['#00D26A', '#008463', '#FCD53F'], { mirrored: true });
