/*
 * Builds the saucer whole and aloft from the flying-saucer emoji, with afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/flying-saucer?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const saucer = /*#__PURE__*/ whole('saucer', raw, {
  floor: 2,
  top: 6,
  aloft: true,
  kind: afloat,
});
