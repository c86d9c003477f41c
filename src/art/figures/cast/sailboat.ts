import raw from '~icons/fluent-emoji-flat/sailboat?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const sailboat = /*#__PURE__*/ whole('sailboat', raw, {
  floor: 2,
  top: 2,
  facesLeft: true,
  aloft: true,
  shape: 'vehicle',
  kind: afloat,
});
