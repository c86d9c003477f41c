import raw from '~icons/fluent-emoji-flat/rescue-workers-helmet?raw';
import type { Accessory } from '../castFigure';

export const rescueHelmet: Accessory = { name: 'rescueHelmet', raw, on: 'head', size: 84, x: 0, y: 112 };
