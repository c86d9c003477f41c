/*
 * Builds the shark whole and aloft, with afloat motions and left-facing art.
 */
import raw from '~icons/fluent-emoji-flat/shark?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const shark = /*#__PURE__*/ whole('shark', raw, {
  floor: 2,
  top: 2,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
