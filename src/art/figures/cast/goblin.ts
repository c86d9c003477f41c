/*
 * Builds the goblin as a toy from its emoji and two colours.
 */
import raw from '~icons/fluent-emoji-flat/goblin?raw';
import { toy } from '../build/toy';

export const goblin = /*#__PURE__*/ toy('goblin', raw, ['#F8312F', '#CA0B4A']);
