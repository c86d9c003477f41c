/*
 * Builds the racing car whole, as a left-facing vehicle with motions from onWheels.
 */
import raw from '~icons/fluent-emoji-flat/racing-car?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const racingCar = /*#__PURE__*/ whole('racingCar', raw, {
  floor: 2,
  top: 19,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
