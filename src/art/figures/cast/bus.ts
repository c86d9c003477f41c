/*
 * Builds the bus whole from left-facing art, with onWheels supplying its motions.
 */
import raw from '~icons/fluent-emoji-flat/bus?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const bus = /*#__PURE__*/ whole('bus', raw, {
  floor: 2,
  top: 8,
  facesLeft: true,
  kind: onWheels,
});
