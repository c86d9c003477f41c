import raw from '~icons/fluent-emoji-flat/ambulance?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const ambulance = /*#__PURE__*/ whole('ambulance', raw, {
  floor: 2,
  top: 8,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
