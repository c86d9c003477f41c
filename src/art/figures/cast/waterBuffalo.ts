/*
 * Builds the water buffalo whole, with the same placement options as ox.
 */
import raw from '~icons/fluent-emoji-flat/water-buffalo?raw';
import { whole } from '../build/whole';

export const waterBuffalo = /*#__PURE__*/ whole('waterBuffalo', raw, { floor: 2, top: 3.3, facesLeft: true });
