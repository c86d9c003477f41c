/*
 * Builds the taxi whole from left-facing art, with motions from onWheels.
 */
import raw from '~icons/fluent-emoji-flat/taxi?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const taxi = /*#__PURE__*/ whole('taxi', raw, {
  floor: 2,
  top: 9,
  facesLeft: true,
  kind: onWheels,
});
