/*
 * Builds the railway car whole, as a vehicle on wheels with no facing set.
 */
import raw from '~icons/fluent-emoji-flat/railway-car?raw';
import { whole } from '../build/whole';
import { onWheels } from '../motions';

export const railwayCar = /*#__PURE__*/ whole('railwayCar', raw, {
  floor: 2,
  top: 2,
  shape: 'vehicle',
  kind: onWheels,
});
