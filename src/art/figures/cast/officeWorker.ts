/*
 * Builds the office worker with half, passing only name and art.
 */
import raw from '~icons/fluent-emoji-flat/office-worker?raw';
import { half } from '../build/half';

export const officeWorker = /*#__PURE__*/ half('officeWorker', raw);
