/*
 * Builds the full-bodied cat; its options match those of blackCat.
 */
import raw from '~icons/fluent-emoji-flat/cat?raw';
import { whole } from '../build/whole';

export const wholeCat = /*#__PURE__*/ whole('wholeCat', raw, { floor: 2, top: 3, facesLeft: true });
