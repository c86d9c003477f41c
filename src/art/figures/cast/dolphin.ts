/*
 * Builds the dolphin whole and aloft, with afloat motions and left-facing art.
 */
import raw from '~icons/fluent-emoji-flat/dolphin?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const dolphin = /*#__PURE__*/ whole('dolphin', raw, {
  floor: 2,
  top: 2,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
