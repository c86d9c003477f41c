/*
 * Builds the cook with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/cook?raw';
import { half } from '../build/half';

export const cook = /*#__PURE__*/ half('cook', raw);
