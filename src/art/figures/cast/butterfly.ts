/*
 * Builds the butterfly whole, aloft and round, with afloat motions and no facing set.
 */
import raw from '~icons/fluent-emoji-flat/butterfly?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const butterfly = /*#__PURE__*/ whole('butterfly', raw, {
  floor: 2,
  top: 2,
  aloft: true,
  shape: 'round',
  kind: afloat,
});
