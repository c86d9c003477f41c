/*
 * Builds the fire engine whole, as a left-facing vehicle with motions from onWheels.
 */
import raw from '~icons/fluent-emoji-flat/fire-engine?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const fireEngine = /*#__PURE__*/ whole('fireEngine', raw, {
  floor: 2,
  top: 4,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
