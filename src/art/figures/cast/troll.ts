/*
 * Builds the troll with half, unlike ogre and goblin, which are toys.
 */
import raw from '~icons/fluent-emoji-flat/troll?raw';
import { half } from '../build/half';

export const troll = /*#__PURE__*/ half('troll', raw);
