/*
 * Builds the old man as a toy in two colours.
 */
import raw from '~icons/fluent-emoji-flat/old-man?raw';
import { toy } from '../build/toy';

export const oldMan = /*#__PURE__*/ toy('oldMan', raw, ['#78839A', '#565F75']);
