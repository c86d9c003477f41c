/*
 * Builds the robot as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/robot?raw';
import { toy } from '../build/toy';

export const robot = /*#__PURE__*/ toy('robot', raw, ['#CDC4D6', '#8B82A0', '#26C9FC']);
