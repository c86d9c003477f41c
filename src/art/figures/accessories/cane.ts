import raw from '~icons/fluent-emoji-flat/white-cane?raw';
import type { Accessory } from '../castFigure';

export const cane: Accessory = { name: 'cane', raw, on: 'hand', size: 52, x: 8, y: -6, angle: 90 };
