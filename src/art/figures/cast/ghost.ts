import raw from '~icons/fluent-emoji-flat/ghost?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const ghost = /*#__PURE__*/ whole('ghost', raw, {
  floor: 1.5,
  top: 1.5,
  aloft: true,
  shape: 'round',
  kind: afloat,
});
