/*
 * Builds the monkey from its face emoji; wholeMonkey uses the full animal.
 */
import raw from '~icons/fluent-emoji-flat/monkey-face?raw';
import { toy } from '../build/toy';

export const monkey = /*#__PURE__*/ toy('monkey', raw, ['#8C5543', '#6D3D2C', '#E39D89']);
