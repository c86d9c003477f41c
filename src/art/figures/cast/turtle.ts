/*
 * Builds the turtle whole from left-facing art, with its main colour given.
 */
import raw from '~icons/fluent-emoji-flat/turtle?raw';
import { whole } from '../build/whole';

export const turtle = /*#__PURE__*/ whole('turtle', raw, { floor: 2, top: 13, facesLeft: true, main: '#00d26a' });
