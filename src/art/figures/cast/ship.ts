import raw from '~icons/fluent-emoji-flat/ship?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const ship = /*#__PURE__*/ whole('ship', raw, {
  floor: 2,
  top: 4,
  facesLeft: true,
  aloft: true,
  shape: 'vehicle',
  kind: afloat,
});
