import raw from '~icons/fluent-emoji-flat/bus?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const bus = /*#__PURE__*/ whole('bus', raw, {
  floor: 2,
  top: 8,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
