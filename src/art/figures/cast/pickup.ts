/*
 * Builds the pickup whole from the pickup-truck emoji, as a left-facing vehicle on wheels.
 */
import raw from '~icons/fluent-emoji-flat/pickup-truck?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const pickup = /*#__PURE__*/ whole('pickup', raw, {
  floor: 2,
  top: 12,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
