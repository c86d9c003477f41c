import raw from '~icons/fluent-emoji-flat/detective?raw';
import { half } from '../half';

export const detective = /*#__PURE__*/ half('detective', raw);
