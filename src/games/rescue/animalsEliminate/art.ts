/*
 * Draws the running track as a stack of strokes along one closed outline, from the shadow up to
 * the arrows.
 */
import { ink, tone, white } from '../../../art/drawing/palette';
import { at, drawing, faded, line, polygon } from '../../../art/drawing/shapes';
import type { Picture, Point } from '../../../engine';
import { angleOf, distance } from '../../../engine/geometry';

/** A cinder track through these corners, with arrows that show which way it is run. */
export const trackPicture = (corners: readonly Point[], width: number, height: number): Picture =>
  drawing(
    `animalsEliminate track ${width}×${height} ${corners.map(({ x, y }) => `${x},${y}`).join(' ')}`,
    [-width / 2, -height / 2, width, height],
    () => {
      // Waypoints count y upwards and the drawing downwards, hence the sign; `way` below is turned
      // over likewise.
      const d = polygon(corners.map(({ x, y }) => [x, -y]));
      const arrows = corners.flatMap((from, i) => {
        const to = corners[(i + 1) % corners.length];
        // About one arrow for every 170 units, but at least one: a leg of 600 gets 4, at the
        // shares 0.125, 0.375, 0.625 and 0.875.
        const count = Math.max(1, Math.round(distance(from, to) / 170));
        const way = { x: to.x - from.x, y: from.y - to.y };
        return Array.from({ length: count }, (_, k) => {
          const share = (k + 0.5) / count;
          const arrow = line('M-8-16L9 0L-8 16', white, 9, faded(0.7));
          return at(from.x + share * way.x, share * way.y - from.y, arrow, 1, angleOf(way));
        });
      });
      // As wide as the white line beneath, which shows through the gaps; the lane of 88 leaves 9
      // of it on either side.
      const kerb = `<path d="${d}" fill="none" stroke="${tone.berry.base}" stroke-width="106" stroke-linejoin="round" stroke-dasharray="40 40"/>`;
      return [
        at(0, 8, line(d, ink, 106, faded(0.16))),
        line(d, white, 106),
        kerb,
        line(d, '#8C82B8', 88),
        ...arrows,
      ].join('');
    },
    20,
  );
