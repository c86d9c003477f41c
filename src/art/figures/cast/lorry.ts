/*
 * Builds the lorry whole from the articulated-lorry emoji, as a left-facing vehicle on wheels.
 */
import raw from '~icons/fluent-emoji-flat/articulated-lorry?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const lorry = /*#__PURE__*/ whole('lorry', raw, {
  floor: 3,
  top: 6,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
