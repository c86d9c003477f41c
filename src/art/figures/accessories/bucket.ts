/*
 * A bucket hung from the hand, its box ending 7 above it.
 */
import raw from '~icons/fluent-emoji-flat/bucket?raw';
import type { Accessory } from '../build/castFigure';

export const bucket: Accessory = { name: 'bucket', raw, on: 'hand', size: 42, x: 0, y: -14 };
