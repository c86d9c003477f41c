/*
 * Builds the blowfish whole and aloft, with afloat motions and left-facing art.
 */
import raw from '~icons/fluent-emoji-flat/blowfish?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const blowfish = /*#__PURE__*/ whole('blowfish', raw, {
  floor: 1.9,
  top: 2,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
