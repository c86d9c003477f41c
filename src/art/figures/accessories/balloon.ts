/*
 * A balloon whose box starts level with the hand: 32 - 32 = 0.
 */
import raw from '~icons/fluent-emoji-flat/balloon?raw';
import type { Accessory } from '../build/castFigure';

export const balloon: Accessory = { name: 'balloon', raw, on: 'hand', size: 64, x: 2, y: 32 };
