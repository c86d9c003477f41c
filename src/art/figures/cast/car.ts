import raw from '~icons/fluent-emoji-flat/automobile?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const car = /*#__PURE__*/ whole('car', raw, {
  floor: 3,
  top: 10,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
