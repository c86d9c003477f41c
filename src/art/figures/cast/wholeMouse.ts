/*
 * Builds the full-bodied mouse; the name mouse belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/mouse?raw';
import { whole } from '../build/whole';

export const wholeMouse = /*#__PURE__*/ whole('wholeMouse', raw, { floor: 2, top: 2, facesLeft: true });
