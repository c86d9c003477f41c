/*
 * Sunglasses with the same size and place as the plain glasses.
 */
import raw from '~icons/fluent-emoji-flat/sunglasses?raw';
import type { Accessory } from '../build/castFigure';

export const sunglasses: Accessory = { name: 'sunglasses', raw, on: 'head', size: 58, x: 0, y: 94 };
