/*
 * A magnifying glass, mirrored so that the left-tilted picture leans right.
 */
import raw from '~icons/fluent-emoji-flat/magnifying-glass-tilted-left?raw';
import type { Accessory } from '../build/castFigure';

export const lens: Accessory = { name: 'lens', raw, on: 'hand', size: 48, x: 10, y: 14, mirrored: true };
