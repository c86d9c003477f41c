/*
 * Builds the hero with half from the man-superhero emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-superhero?raw';
import { half } from '../build/half';

export const hero = /*#__PURE__*/ half('hero', raw);
