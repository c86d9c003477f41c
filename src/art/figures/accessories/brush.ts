/*
 * A paintbrush for the hand, turned half round about its middle.
 */
import raw from '~icons/fluent-emoji-flat/paintbrush?raw';
import type { Accessory } from '../build/castFigure';

export const brush: Accessory = { name: 'brush', raw, on: 'hand', size: 44, x: 10, y: 12, angle: 180 };
