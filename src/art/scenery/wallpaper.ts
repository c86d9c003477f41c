import type { Picture } from '../../engine/picture';
import { ink, white } from '../drawing/palette';
import { area, disc, drawing, faded, fall, line, rect } from '../drawing/shapes';
import { mix } from '../figures/build/colour';

const walls = [
  ['#FFC4CF', '#FFE2DA'],
  ['#BDE6FF', '#E4F6FF'],
  ['#FFE0A3', '#FFF3D2'],
  ['#D9CBFF', '#F1EAFF'],
  ['#B9EDD8', '#E6F9EE'],
  ['#FFD0B0', '#FFEBDB'],
] as const;
const pitch = 150;
const patterns: readonly ((x: number, y: number) => string)[] = [
  (x, y) => rect(x, y, 75, pitch, 0, white),
  (x, y) => disc(x + 37, y + 37, 20, white) + disc(x + 112, y + 112, 20, white),
  (x, y) => line(`M${x} ${y + 75}q37.5-56 75 0t75 0`, white, 26),
  (x, y) => area(`M${x + 75} ${y + 8}l46 67l-46 67l-46-67z`, white),
];

/** Wallpaper behind a board, around its middle. Each `seed` has another colour than the next, and every five another pattern. */
export function wallpaper(seed: number, width: number, height: number): Picture {
  const [top, bottom] = walls[seed % walls.length];
  const pattern = patterns[Math.floor(seed / 5) % patterns.length];
  return drawing(
    `wallpaper ${seed} ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const columns = Math.ceil(width / pitch / 2);
      const rows = Math.ceil(height / pitch / 2);
      let all = '';
      for (let x = -columns; x < columns; x++)
        for (let y = -rows; y < rows; y++) all += pattern(x * pitch - 37, y * pitch);
      return `${fall('wall', top, bottom)}${rect(-width / 2, -height / 2, width, height, 0, 'url(#wall)')}<g ${faded(0.26)}>${all}</g>`;
    },
    0,
  );
}

/** The height of a cupboard door with the top over it. */
export const cupboardHeight = 480;

/** One door of a sideboard in the colours of a wallpaper; side by side they make a long one. */
export function cupboardDoor(seed: number): Picture {
  const [dark, pale] = walls[seed % walls.length];
  const [body, lip] = [mix(dark, ink, 0.07), mix(dark, ink, 0.2)];
  return drawing(
    `cupboard door ${dark}`,
    [0, 0, 184, cupboardHeight],
    () =>
      [
        rect(0, 0, 184, cupboardHeight, 0, body),
        rect(0, 0, 184, 34, 0, mix(pale, white, 0.5)),
        rect(0, 30, 184, 10, 0, lip),
        rect(11, 64, 162, 480, 20, lip, faded(0.55)),
        rect(11, 58, 162, 480, 20, mix(dark, pale, 0.55)),
      ].join(''),
    0,
  );
}
