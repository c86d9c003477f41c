/*
 * Builds the student with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/student?raw';
import { half } from '../build/half';

export const student = /*#__PURE__*/ half('student', raw);
