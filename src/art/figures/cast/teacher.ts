import raw from '~icons/fluent-emoji-flat/teacher?raw';
import { half } from '../half';

export const teacher = /*#__PURE__*/ half('teacher', raw);
