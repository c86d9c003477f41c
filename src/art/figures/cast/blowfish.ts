import raw from '~icons/fluent-emoji-flat/blowfish?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const blowfish = /*#__PURE__*/ whole('blowfish', raw, {
  floor: 1.9,
  top: 2,
  facesLeft: true,
  aloft: true,
  shape: 'round',
  kind: afloat,
});
