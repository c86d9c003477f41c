import raw from '~icons/fluent-emoji-flat/taxi?raw';
import { onWheels } from '../../motions';
import { whole } from '../whole';

export const taxi = /*#__PURE__*/ whole('taxi', raw, {
  floor: 2,
  top: 9,
  facesLeft: true,
  shape: 'vehicle',
  kind: onWheels,
});
