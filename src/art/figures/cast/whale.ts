/*
 * Builds the whale whole and aloft, with afloat motions and left-facing art.
 */
import raw from '~icons/fluent-emoji-flat/whale?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const whale = /*#__PURE__*/ whole('whale', raw, {
  floor: 1.9,
  top: 1.7,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
