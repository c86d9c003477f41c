import raw from '~icons/fluent-emoji-flat/police-car?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const policeCar = /*#__PURE__*/ whole('policeCar', raw, {
  floor: 2,
  top: 8,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
