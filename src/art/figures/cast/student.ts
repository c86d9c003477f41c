import raw from '~icons/fluent-emoji-flat/student?raw';
import { half } from '../half';

export const student = /*#__PURE__*/ half('student', raw);
