import raw from '~icons/fluent-emoji-flat/winking-face-with-tongue?raw';
import { toy } from '../toy';

export const joker = /*#__PURE__*/ toy('joker', raw, ['#229FEA', '#0F6FB6']);
