import raw from '~icons/fluent-emoji-flat/police-officer?raw';
import { half } from '../half';

export const policeman = /*#__PURE__*/ half('policeman', raw);
