import raw from '~icons/fluent-emoji-flat/man-supervillain?raw';
import { half } from '../half';

export const villain = /*#__PURE__*/ half('villain', raw);
