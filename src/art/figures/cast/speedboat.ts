/*
 * Builds the speedboat whole, with its main colour given, left-facing art and afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/speedboat?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const speedboat = /*#__PURE__*/ whole('speedboat', raw, {
  floor: 2,
  top: 13,
  facesLeft: true,
  aloft: true,
  main: '#ff822d',
  kind: afloat,
});
