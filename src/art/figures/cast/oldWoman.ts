/*
 * Builds the old woman as a toy in two colours.
 */
import raw from '~icons/fluent-emoji-flat/old-woman?raw';
import { toy } from '../build/toy';

export const oldWoman = /*#__PURE__*/ toy('oldWoman', raw, ['#C77DA8', '#97527C']);
