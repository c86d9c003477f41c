import raw from '~icons/fluent-emoji-flat/shark?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const shark = /*#__PURE__*/ whole('shark', raw, {
  floor: 2,
  top: 2,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
