/*
 * Builds the octopus whole and aloft with afloat motions; no facing is set.
 */
import raw from '~icons/fluent-emoji-flat/octopus?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const octopus = /*#__PURE__*/ whole('octopus', raw, {
  floor: 2.1,
  top: 3,
  aloft: true,
  kind: afloat,
});
