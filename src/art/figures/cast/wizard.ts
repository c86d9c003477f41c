/*
 * Builds the wizard with half from the man-mage emoji.
 */
import raw from '~icons/fluent-emoji-flat/man-mage?raw';
import { half } from '../build/half';

export const wizard = /*#__PURE__*/ half('wizard', raw);
