/*
 * Builds the ship whole, as a left-facing vehicle that takes afloat motions, not onWheels.
 */
import raw from '~icons/fluent-emoji-flat/ship?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const ship = /*#__PURE__*/ whole('ship', raw, {
  floor: 2,
  top: 4,
  facesLeft: true,
  aloft: true,
  shape: 'vehicle',
  kind: afloat,
});
