/*
 * Builds the police car whole, as a left-facing vehicle with motions from onWheels.
 */
import raw from '~icons/fluent-emoji-flat/police-car?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const policeCar = /*#__PURE__*/ whole('policeCar', raw, {
  floor: 2,
  top: 8,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
