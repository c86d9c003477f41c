/*
 * Builds the peacock whole from its emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/peacock?raw';
import { whole } from '../build/whole';

export const peacock = /*#__PURE__*/ whole('peacock', raw, { floor: 2, top: 4 });
