import raw from '~icons/fluent-emoji-flat/dagger?raw';
import type { Accessory } from '../castFigure';

export const dagger: Accessory = { name: 'dagger', raw, on: 'hand', size: 46, x: 10, y: 12, angle: 180 };
