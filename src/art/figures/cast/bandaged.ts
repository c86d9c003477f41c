/*
 * Makes a toy with a bandaged face and no belly patch.
 */
import raw from '~icons/fluent-emoji-flat/face-with-head-bandage?raw';
import { toy } from '../build/toy';

export const bandaged = /*#__PURE__*/ toy('bandaged', raw, ['#BFE3F5', '#7FB4D4']);
