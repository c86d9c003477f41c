/*
 * Builds the bride with half, using the person-with-veil emoji as art.
 */
import raw from '~icons/fluent-emoji-flat/person-with-veil?raw';
import { half } from '../build/half';

export const bride = /*#__PURE__*/ half('bride', raw);
