import raw from '~icons/fluent-emoji-flat/construction-worker?raw';
import { half } from '../half';

export const builder = /*#__PURE__*/ half('builder', raw);
