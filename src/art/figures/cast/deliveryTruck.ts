/*
 * Builds the delivery truck whole, as a left-facing vehicle whose motions come from onWheels.
 */
import raw from '~icons/fluent-emoji-flat/delivery-truck?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const deliveryTruck = /*#__PURE__*/ whole('deliveryTruck', raw, {
  floor: 2,
  top: 7,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
