/*
 * Builds the bearded man as a toy in two body colours.
 */
import raw from '~icons/fluent-emoji-flat/man-beard?raw';
import { toy } from '../build/toy';

export const beard = /*#__PURE__*/ toy('beard', raw, ['#A56A48', '#754428']);
