/*
 * A dagger for the hand, turned half round about its middle.
 */
import raw from '~icons/fluent-emoji-flat/dagger?raw';
import type { Accessory } from '../build/castFigure';

export const dagger: Accessory = { name: 'dagger', raw, on: 'hand', size: 54, x: 14, y: 15, angle: 180 };
