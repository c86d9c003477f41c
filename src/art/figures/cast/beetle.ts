/*
 * Builds the beetle whole from its emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/beetle?raw';
import { whole } from '../build/whole';

export const beetle = /*#__PURE__*/ whole('beetle', raw, { floor: 2, top: 3 });
