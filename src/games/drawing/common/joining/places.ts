/*
 * Scatters 54 faint white waves as one path, with starts from -w to w across and from -h to h
 * down, rounded to whole numbers.
 */
import { white } from '../../../../art/drawing/palette';
import { chance, faded, line } from '../../../../art/drawing/shapes';
import type { Layer } from '../../../../kits/screen/layers';

/** Small waves on water that is seen from above. */
export const ripples: Layer = ({ w, h }) => {
  const random = chance(7);
  const wave = () =>
    `M${Math.round(w * (2 * random() - 1))} ${Math.round(h * (2 * random() - 1))}q12 12 24 0q12 12 24 0`;
  return line(Array.from({ length: 54 }, wave).join(''), white, 5, faded(0.3));
};
