/*
 * A shield that covers the hand, only slightly off its middle.
 */
import raw from '~icons/fluent-emoji-flat/shield?raw';
import type { Accessory } from '../build/castFigure';

export const shield: Accessory = { name: 'shield', raw, on: 'hand', size: 46, x: 6, y: 2 };
