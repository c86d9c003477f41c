/*
 * A red envelope whose box starts 9 below the hand's middle.
 */
import raw from '~icons/fluent-emoji-flat/red-envelope?raw';
import type { Accessory } from '../build/castFigure';

export const redEnvelope: Accessory = { name: 'redEnvelope', raw, on: 'hand', size: 38, x: 4, y: 10 };
