/*
 * Glasses with the same size and place as the sunglasses.
 */
import raw from '~icons/fluent-emoji-flat/glasses?raw';
import type { Accessory } from '../build/castFigure';

export const glasses: Accessory = { name: 'glasses', raw, on: 'head', size: 58, x: 0, y: 94 };
