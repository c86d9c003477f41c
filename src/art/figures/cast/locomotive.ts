import raw from '~icons/fluent-emoji-flat/locomotive?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const locomotive = /*#__PURE__*/ whole('locomotive', raw, {
  floor: 3,
  top: 3,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
