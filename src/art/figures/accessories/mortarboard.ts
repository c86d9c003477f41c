/*
 * A graduation cap whose box starts at height 130 - 42 = 88.
 */
import raw from '~icons/fluent-emoji-flat/graduation-cap?raw';
import type { Accessory } from '../build/castFigure';

export const mortarboard: Accessory = { name: 'mortarboard', raw, on: 'head', size: 84, x: 0, y: 130 };
