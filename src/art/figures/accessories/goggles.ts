/*
 * Goggles whose box spans heights 64 to 144 on the figure.
 */
import raw from '~icons/fluent-emoji-flat/goggles?raw';
import type { Accessory } from '../build/castFigure';

export const goggles: Accessory = { name: 'goggles', raw, on: 'head', size: 80, x: 0, y: 104 };
