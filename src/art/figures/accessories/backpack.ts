import raw from '~icons/fluent-emoji-flat/backpack?raw';
import type { Accessory } from '../castFigure';

export const backpack: Accessory = { name: 'backpack', raw, on: 'back', size: 66, x: -16, y: 34 };
