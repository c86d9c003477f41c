/*
 * Builds the hedgehog whole, flagged as art that faces left.
 */
import raw from '~icons/fluent-emoji-flat/hedgehog?raw';
import { whole } from '../build/whole';

export const hedgehog = /*#__PURE__*/ whole('hedgehog', raw, { floor: 2, top: 8.4, facesLeft: true });
