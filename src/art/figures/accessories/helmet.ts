/*
 * A military helmet; `without` drops paths whose fill matches letter for letter.
 */
import raw from '~icons/fluent-emoji-flat/military-helmet?raw';
import type { Accessory } from '../build/castFigure';

export const helmet: Accessory = {
  name: 'helmet',
  raw,
  on: 'head',
  size: 92,
  x: 2,
  y: 124,
  without: ['#7d4533', '#9b9b9b', '#5c2614'],
};
