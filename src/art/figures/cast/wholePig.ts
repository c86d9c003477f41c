/*
 * Builds the full-bodied pig; the name pig belongs to the toy.
 */
import raw from '~icons/fluent-emoji-flat/pig?raw';
import { whole } from '../build/whole';

export const wholePig = /*#__PURE__*/ whole('wholePig', raw, { floor: 2, top: 9, facesLeft: true });
