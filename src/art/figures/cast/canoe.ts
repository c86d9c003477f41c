/*
 * Builds the canoe whole; it shares the aloft flag and afloat motions with flying figures.
 */
import raw from '~icons/fluent-emoji-flat/canoe?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const canoe = /*#__PURE__*/ whole('canoe', raw, {
  floor: 2,
  top: 9,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
