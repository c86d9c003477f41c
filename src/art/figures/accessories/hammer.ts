/*
 * A mirrored hammer, its middle 2 left of the hand's.
 */
import raw from '~icons/fluent-emoji-flat/hammer?raw';
import type { Accessory } from '../build/castFigure';

export const hammer: Accessory = { name: 'hammer', raw, on: 'hand', size: 48, x: -2, y: 16, mirrored: true };
