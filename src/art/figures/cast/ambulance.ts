/*
 * Makes a vehicle on wheels, 69 high, mirrored once to look right.
 */
import raw from '~icons/fluent-emoji-flat/ambulance?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const ambulance = /*#__PURE__*/ whole('ambulance', raw, {
  floor: 2,
  top: 8,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
