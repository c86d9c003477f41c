/*
 * Builds the ladybird whole from the lady-beetle emoji, with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/lady-beetle?raw';
import { whole } from '../build/whole';

export const ladybird = /*#__PURE__*/ whole('ladybird', raw, { floor: 2.5, top: 1.5 });
