/*
 * Builds the caterpillar whole; its art is the emoji called bug.
 */
import raw from '~icons/fluent-emoji-flat/bug?raw';
import { whole } from '../build/whole';

export const caterpillar = /*#__PURE__*/ whole('caterpillar', raw, { floor: 2.7, top: 3.3, facesLeft: true });
