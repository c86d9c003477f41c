/*
 * Builds the woman as a toy from her emoji and two colours.
 */
import raw from '~icons/fluent-emoji-flat/woman?raw';
import { toy } from '../build/toy';

export const woman = /*#__PURE__*/ toy('woman', raw, ['#8458E8', '#5A34B5']);
