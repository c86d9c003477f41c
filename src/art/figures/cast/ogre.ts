/*
 * Builds the ogre as a toy from its emoji and two colours.
 */
import raw from '~icons/fluent-emoji-flat/ogre?raw';
import { toy } from '../build/toy';

export const ogre = /*#__PURE__*/ toy('ogre', raw, ['#6B438B', '#990838']);
