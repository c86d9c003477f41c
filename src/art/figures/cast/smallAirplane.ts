/*
 * Builds the small airplane whole and aloft, as a vehicle with afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/small-airplane?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const smallAirplane = /*#__PURE__*/ whole('smallAirplane', raw, {
  floor: 2,
  top: 2,
  aloft: true,
  shape: 'vehicle',
  kind: afloat,
});
