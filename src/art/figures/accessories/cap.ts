/*
 * A mirrored cap, set 4 right of the figure's centre line.
 */
import raw from '~icons/fluent-emoji-flat/billed-cap?raw';
import type { Accessory } from '../build/castFigure';

export const cap: Accessory = { name: 'cap', raw, on: 'head', size: 76, x: 4, y: 126, mirrored: true };
