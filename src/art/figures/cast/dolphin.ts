import raw from '~icons/fluent-emoji-flat/dolphin?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const dolphin = /*#__PURE__*/ whole('dolphin', raw, {
  floor: 2,
  top: 2,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
