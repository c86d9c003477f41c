/*
 * Builds the helicopter whole and aloft; it takes afloat motions and sets no shape.
 */
import raw from '~icons/fluent-emoji-flat/helicopter?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const helicopter = /*#__PURE__*/ whole('helicopter', raw, {
  floor: 2,
  top: 5,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
