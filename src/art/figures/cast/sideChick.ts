/*
 * Builds the sideways chick whole, round and left-facing, in chick's main colour.
 */
import raw from '~icons/fluent-emoji-flat/baby-chick?raw';
import { whole } from '../build/whole';

export const sideChick = /*#__PURE__*/ whole('sideChick', raw, {
  floor: 2,
  top: 4,
  facesLeft: true,
  main: '#fcd53f',
  shape: 'round',
});
