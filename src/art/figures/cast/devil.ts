/*
 * Builds the devil as a toy from the smiling face with horns.
 */
import raw from '~icons/fluent-emoji-flat/smiling-face-with-horns?raw';
import { toy } from '../build/toy';

export const devil = /*#__PURE__*/ toy('devil', raw, ['#8C42B3', '#662C86', '#B67ED2']);
