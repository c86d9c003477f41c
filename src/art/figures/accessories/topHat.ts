/*
 * A top hat whose box starts at height 146 - 29 = 117.
 */
import raw from '~icons/fluent-emoji-flat/top-hat?raw';
import type { Accessory } from '../build/castFigure';

export const topHat: Accessory = { name: 'topHat', raw, on: 'head', size: 58, x: 0, y: 146 };
