/*
 * A knife for the hand, turned a quarter counter-clockwise.
 */
import raw from '~icons/fluent-emoji-flat/kitchen-knife?raw';
import type { Accessory } from '../build/castFigure';

export const knife: Accessory = { name: 'knife', raw, on: 'hand', size: 48, x: 10, y: 12, angle: 90 };
