/*
 * A backpack left of centre, its box starting at -24 - 31 = -55.
 */
import raw from '~icons/fluent-emoji-flat/backpack?raw';
import type { Accessory } from '../build/castFigure';

export const backpack: Accessory = { name: 'backpack', raw, on: 'back', size: 62, x: -24, y: 36 };
