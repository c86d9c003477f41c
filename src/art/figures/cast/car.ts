/*
 * Builds the car whole from the automobile emoji, as a left-facing vehicle on wheels.
 */
import raw from '~icons/fluent-emoji-flat/automobile?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const car = /*#__PURE__*/ whole('car', raw, {
  floor: 3,
  top: 10,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
