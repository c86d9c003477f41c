/*
 * A bow for the hand; its negative angle turns it clockwise.
 */
import raw from '~icons/fluent-emoji-flat/bow-and-arrow?raw';
import type { Accessory } from '../build/castFigure';

export const bow: Accessory = { name: 'bow', raw, on: 'hand', size: 56, x: 8, y: 4, angle: -45 };
