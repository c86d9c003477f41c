import raw from '~icons/fluent-emoji-flat/butterfly?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const butterfly = /*#__PURE__*/ whole('butterfly', raw, {
  floor: 2,
  top: 2,
  aloft: true,
  shape: 'round',
  kind: afloat,
});
