/*
 * A crown whose box starts at height 136 - 24 = 112.
 */
import raw from '~icons/fluent-emoji-flat/crown?raw';
import type { Accessory } from '../build/castFigure';

export const crown: Accessory = { name: 'crown', raw, on: 'head', size: 48, x: 0, y: 136 };
