/*
 * Builds the bee as a whole figure, drawn facing left, aloft and moving with afloat.
 */
import raw from '~icons/fluent-emoji-flat/honeybee?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const bee = /*#__PURE__*/ whole('bee', raw, {
  floor: 3,
  top: 3,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
