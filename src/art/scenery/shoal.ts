import fish from '~icons/fluent-emoji-flat/tropical-fish?raw';
import { placed } from '../drawing/svg';
import { shaded } from '../figures/build/colour';

const swimmers = [
  [-300, 130, 74],
  [-236, 178, 50],
  [-60, 230, 92],
  [170, 150, 62],
  [246, 196, 84],
] as const;

/** Pale fish in the deep below a surface at y 0, in two tones of their water. */
export const shoal = (dark = '#1F7FC4', pale = '#57B6EA') =>
  swimmers.map(([x, y, size]) => placed(shaded(fish, dark, pale), x, y, size)).join('');
