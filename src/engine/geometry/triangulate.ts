import earcut from 'earcut';
import type { Point } from '../math';

/** Three corner indices for each triangle. */
export const triangulate = (polygon: readonly Point[]): number[] => earcut(polygon.flatMap(({ x, y }) => [x, y]));
