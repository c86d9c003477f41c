import raw from '~icons/fluent-emoji-flat/articulated-lorry?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const lorry = /*#__PURE__*/ whole('lorry', raw, {
  floor: 3,
  top: 6,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
