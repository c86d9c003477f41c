/*
 * A gift whose box reaches from 12 below the hand to 32 above.
 */
import raw from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import type { Accessory } from '../build/castFigure';

export const gift: Accessory = { name: 'gift', raw, on: 'hand', size: 44, x: 4, y: 10 };
