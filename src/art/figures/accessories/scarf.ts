/*
 * A scarf placed in the figure, its box spanning heights 11 to 69.
 */
import raw from '~icons/fluent-emoji-flat/scarf?raw';
import type { Accessory } from '../build/castFigure';

export const scarf: Accessory = { name: 'scarf', raw, on: 'neck', size: 58, x: 0, y: 40 };
