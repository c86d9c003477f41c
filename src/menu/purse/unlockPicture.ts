/*
 * Draws the picture for the offer of all games: three coloured tiles, fanned out over rays, with
 * an old key on top.
 */
import key from '~icons/fluent-emoji-flat/old-key?raw';
import { tone } from '../../art/drawing/palette';
import { area, at, drawing, faded, rays } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { key as keyPicture } from '../../art/panels/keys';

/** A key before a fan of games. */
export const gamesPicture = drawing('games and key', [-150, -95, 300, 190], () => {
  const tile = (name: 'sky' | 'berry' | 'leaf', x: number, y: number, angle: number) =>
    at(x, y, placed(keyPicture(96, 100, name).svg(), 0, 0, 124), 1, angle);
  // Order is depth: the upright leaf tile overlaps the two tilted by 14 degrees.
  return [
    at(0, 0, area(rays(12, 92, 7), tone.sun.hi), 1, 8, faded(0.5)),
    tile('sky', -74, 10, -14),
    tile('berry', 74, 10, 14),
    tile('leaf', 0, -8, 0),
    placed(key, 0, 4, 116),
  ].join('');
});
