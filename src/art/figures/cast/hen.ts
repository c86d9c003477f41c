import raw from '~icons/fluent-emoji-flat/chicken?raw';
import { whole } from '../whole';

export const hen = /*#__PURE__*/ whole('hen', raw, { floor: 1, top: 2, facesLeft: true });
