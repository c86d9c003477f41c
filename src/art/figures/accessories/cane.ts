/*
 * A cane for the hand, mirrored first and then turned counter-clockwise.
 */
import raw from '~icons/fluent-emoji-flat/white-cane?raw';
import type { Accessory } from '../build/castFigure';

export const cane: Accessory = { name: 'cane', raw, on: 'hand', size: 48, x: 12, y: -10, angle: 10, mirrored: true };
