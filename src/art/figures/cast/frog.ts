/*
 * Builds the frog as a toy from its emoji and three colours.
 */
import raw from '~icons/fluent-emoji-flat/frog?raw';
import { toy } from '../build/toy';

export const frog = /*#__PURE__*/ toy('frog', raw, ['#00D26A', '#00A04F', '#FCD53F']);
