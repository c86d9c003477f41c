import raw from '~icons/fluent-emoji-flat/pickup-truck?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const pickup = /*#__PURE__*/ whole('pickup', raw, {
  floor: 2,
  top: 12,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
