/*
 * Builds the rabbit from its face emoji, in the mouse's three colours.
 */
import raw from '~icons/fluent-emoji-flat/rabbit-face?raw';
import { toy } from '../build/toy';

export const rabbit = /*#__PURE__*/ toy('rabbit', raw, ['#CDC4D6', '#A99FB6', '#F4F4F4']);
