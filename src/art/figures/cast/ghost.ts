/*
 * Builds the ghost whole and aloft with afloat motions; no facing is set.
 */
import raw from '~icons/fluent-emoji-flat/ghost?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const ghost = /*#__PURE__*/ whole('ghost', raw, {
  floor: 1.5,
  top: 1.5,
  aloft: true,
  kind: afloat,
});
