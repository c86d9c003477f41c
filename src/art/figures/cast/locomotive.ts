/*
 * Builds the locomotive whole, as a left-facing vehicle with motions from onWheels.
 */
import raw from '~icons/fluent-emoji-flat/locomotive?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const locomotive = /*#__PURE__*/ whole('locomotive', raw, {
  floor: 3,
  top: 3,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
