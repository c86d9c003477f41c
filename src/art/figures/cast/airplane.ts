/*
 * Makes a flier without a shadow, 88 high, that turns about its mid-height.
 */
import raw from '~icons/fluent-emoji-flat/airplane?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const airplane = /*#__PURE__*/ whole('airplane', raw, {
  floor: 2,
  top: 2,
  aloft: true,
  shape: 'vehicle',
  kind: afloat,
});
