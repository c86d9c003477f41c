import raw from '~icons/fluent-emoji-flat/racing-car?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const racingCar = /*#__PURE__*/ whole('racingCar', raw, {
  floor: 2,
  top: 19,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
