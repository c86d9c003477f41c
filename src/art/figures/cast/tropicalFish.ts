/*
 * Builds the tropical fish whole and aloft, with afloat motions and no main colour given.
 */
import raw from '~icons/fluent-emoji-flat/tropical-fish?raw';
import { whole } from '../build/whole';
import { afloat } from '../motions';

export const tropicalFish = /*#__PURE__*/ whole('tropicalFish', raw, {
  floor: 2,
  top: 7,
  facesLeft: true,
  aloft: true,
  kind: afloat,
});
