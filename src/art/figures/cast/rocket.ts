import raw from '~icons/fluent-emoji-flat/rocket?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const rocket = /*#__PURE__*/ whole('rocket', raw, {
  floor: 2.3,
  top: 2.2,
  aloft: true,
  shape: 'vehicle',
  kind: afloat,
});
