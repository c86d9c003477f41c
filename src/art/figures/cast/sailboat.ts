/*
 * Builds the sailboat whole, with the aloft flag, afloat motions and left-facing art.
 */
import raw from '~icons/fluent-emoji-flat/sailboat?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const sailboat = /*#__PURE__*/ whole('sailboat', raw, {
  floor: 2,
  top: 2,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
