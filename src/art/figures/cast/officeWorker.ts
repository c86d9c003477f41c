import raw from '~icons/fluent-emoji-flat/office-worker?raw';
import { half } from '../half';

export const officeWorker = /*#__PURE__*/ half('officeWorker', raw);
