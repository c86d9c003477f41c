/*
 * Builds the teacher with half, passing only a name and the art.
 */
import raw from '~icons/fluent-emoji-flat/teacher?raw';
import { half } from '../build/half';

export const teacher = /*#__PURE__*/ half('teacher', raw);
