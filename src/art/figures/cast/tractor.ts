/*
 * Builds the tractor whole from left-facing art, with onWheels supplying its motions.
 */
import raw from '~icons/fluent-emoji-flat/tractor?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const tractor = /*#__PURE__*/ whole('tractor', raw, {
  floor: 2,
  top: 7,
  facesLeft: true,
  kind: onWheels,
});
