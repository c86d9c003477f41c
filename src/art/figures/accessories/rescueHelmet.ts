/*
 * A rescue helmet without the paths in two fills, matched letter for letter.
 */
import raw from '~icons/fluent-emoji-flat/rescue-workers-helmet?raw';
import type { Accessory } from '../build/castFigure';

export const rescueHelmet: Accessory = {
  name: 'rescueHelmet',
  raw,
  on: 'head',
  size: 92,
  x: 0,
  y: 120,
  without: ['#990838', '#9b9b9b'],
};
