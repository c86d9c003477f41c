/*
 * Builds the hen as a toy from the chicken emoji, with mirrored set.
 */
import raw from '~icons/fluent-emoji-flat/chicken?raw';
import { toy } from '../build/toy';

export const hen = /*#__PURE__*/ toy('hen', raw, ['#FFFFFF', '#CFC9DA', '#FFE9CF'], { mirrored: true });
