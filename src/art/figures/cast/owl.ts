/*
 * Builds the owl whole, without a facing or the afloat motions.
 */
import raw from '~icons/fluent-emoji-flat/owl?raw';
import { whole } from '../build/whole';

export const owl = /*#__PURE__*/ whole('owl', raw, { floor: 2, top: 2 });
