/*
 * A hat whose box starts at height 128 - 46 = 82.
 */
import raw from '~icons/fluent-emoji-flat/womans-hat?raw';
import type { Accessory } from '../build/castFigure';

export const sunHat: Accessory = { name: 'sunHat', raw, on: 'head', size: 92, x: 0, y: 128 };
