/*
 * Headphones whose box spans heights 42 to 154 around the head.
 */
import raw from '~icons/fluent-emoji-flat/headphone?raw';
import type { Accessory } from '../build/castFigure';

export const headphones: Accessory = { name: 'headphones', raw, on: 'head', size: 112, x: 0, y: 98 };
