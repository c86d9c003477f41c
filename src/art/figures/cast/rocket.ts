/*
 * Builds the rocket whole and aloft with afloat motions; no facing is set.
 */
import raw from '~icons/fluent-emoji-flat/rocket?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const rocket = /*#__PURE__*/ whole('rocket', raw, {
  floor: 2.3,
  top: 2.2,
  aloft: true,
  kind: afloat,
});
