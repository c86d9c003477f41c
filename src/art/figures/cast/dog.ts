/*
 * Builds the dog from its face emoji; wholeDog uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/dog-face?raw';
import { toy } from '../build/toy';

export const dog = /*#__PURE__*/ toy('dog', raw, ['#D9A05F', '#A8703C', '#FFDEA7']);
