import raw from '~icons/fluent-emoji-flat/eagle?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const eagle = /*#__PURE__*/ whole('eagle', raw, {
  floor: 6,
  top: 6,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
