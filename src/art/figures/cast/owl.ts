import raw from '~icons/fluent-emoji-flat/owl?raw';
import { whole } from '../whole';

export const owl = /*#__PURE__*/ whole('owl', raw, { floor: 2, top: 2 });
