import raw from '~icons/fluent-emoji-flat/military-helmet?raw';
import type { Accessory } from '../castFigure';

export const helmet: Accessory = { name: 'helmet', raw, on: 'head', size: 88, x: 0, y: 122 };
