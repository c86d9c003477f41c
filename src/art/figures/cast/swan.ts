import raw from '~icons/fluent-emoji-flat/swan?raw';
import { afloat } from '../../motions';
import { whole } from '../whole';

export const swan = /*#__PURE__*/ whole('swan', raw, { floor: 1, top: 3, facesLeft: true, kind: afloat });
