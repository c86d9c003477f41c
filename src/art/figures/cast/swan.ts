/*
 * Builds the swan whole with afloat motions, but without the aloft flag.
 */
import raw from '~icons/fluent-emoji-flat/swan?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const swan = /*#__PURE__*/ whole('swan', raw, { floor: 1, top: 3, facesLeft: true, kind: afloat });
