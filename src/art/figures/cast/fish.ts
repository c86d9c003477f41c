/*
 * Builds the fish whole and aloft, with its main colour given and afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/fish?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const fish = /*#__PURE__*/ whole('fish', raw, {
  floor: 2,
  top: 5.9,
  facesLeft: true,
  aloft: true,
  main: '#00a6ed',
  kind: afloat,
});
