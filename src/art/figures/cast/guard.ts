import raw from '~icons/fluent-emoji-flat/guard?raw';
import { half } from '../half';

export const guard = /*#__PURE__*/ half('guard', raw);
