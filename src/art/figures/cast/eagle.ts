/*
 * Builds the eagle whole and aloft, from left-facing art with afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/eagle?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const eagle = /*#__PURE__*/ whole('eagle', raw, {
  floor: 6,
  top: 6,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
