/*
 * Builds the mouse from its face emoji, in the rabbit's three colours.
 */
import raw from '~icons/fluent-emoji-flat/mouse-face?raw';
import { toy } from '../build/toy';

export const mouse = /*#__PURE__*/ toy('mouse', raw, ['#CDC4D6', '#A99FB6', '#F4F4F4']);
