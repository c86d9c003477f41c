/*
 * Builds the bear as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/bear?raw';
import { toy } from '../build/toy';

export const bear = /*#__PURE__*/ toy('bear', raw, ['#A56953', '#7D4533', '#F3AD61']);
