/*
 * Makes an accessory into a piece of a figure: drops unwanted paths, turns the picture about its
 * middle and places it.
 */
import { picture, placed } from '../../drawing/svg';
import type { Accessory } from './castFigure';
import type { Piece } from './parts';

/** Turned pictures reach over their box by their corners. */
const corners = 0.22;

export function accessoryPiece(thing: Accessory, parent: string, x = 0, y = 0): Piece {
  const { name, size, angle = 0, mirrored, without = [] } = thing;
  const raw = () =>
    thing.raw.replace(/<path fill="([^"]+)"[^>]*>/g, (path, fill) => (without.includes(fill) ? '' : path));
  const half = size / 2;
  // Mirroring acts before turning, so a positive angle is counter-clockwise for mirrored things
  // too.
  const svg = () =>
    `<g transform="translate(${half} ${half}) rotate(${-angle}) scale(${mirrored ? -1 : 1} 1)">${placed(raw(), 0, 0, size)}</g>`;
  const [middleX, middleY] = [x + thing.x, y + thing.y];
  // Whatever is held is named `held` and takes the hand's point as `at`, not its own middle.
  return {
    name: thing.on === 'hand' ? 'held' : name,
    picture: picture(`worn-${name}@${size}`, size, size, svg, Math.ceil(size * corners)),
    left: middleX - half,
    bottom: middleY - half,
    at: thing.on === 'hand' ? [x, y] : [middleX, middleY],
    parent,
  };
}
