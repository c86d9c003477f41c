import type { FigureData } from '../../../engine/figureData';
import { ink } from '../../drawing/palette';
import { washed } from './colour';

/** The figure as a dark shape, for guessing and finding. It moves as ever. */
export const silhouette = (figure: FigureData, colour = ink): FigureData => ({
  ...figure,
  name: `${figure.name}-silhouette`,
  parts: figure.parts
    .filter(({ hidden }) => !hidden)
    .map((part) => ({ ...part, picture: washed(part.picture, colour, 1) })),
});
