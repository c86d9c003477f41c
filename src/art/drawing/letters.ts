import { letters } from './letters.gen';
import { area, at, num } from './shapes';

/**
 * A few characters as shapes, for things that carry one on their body (playing cards, tiles): a line of them around
 * (x, y), `size` high per em. Everything else that is written is a label over the picture.
 */
export function letter(text: string, x: number, y: number, size: number, fill: string, weight = 0.03): string {
  const glyphs = [...text].map((c) => letters[c]);
  const gap = 9;
  const total = glyphs.reduce((sum, g) => sum + g.width + gap, -gap);
  let left = -total / 2;
  const shapes = glyphs.map((g) => {
    const middle = left + g.width / 2;
    left += g.width + gap;
    return at(middle, 0, area(g.d, fill));
  });
  const stroke = weight ? `stroke="${fill}" stroke-width="${num(100 * weight)}" stroke-linejoin="round"` : '';
  return at(x, y, shapes.join(''), size / 100, 0, stroke);
}

/** A cut letter as on coloured faces: contour below, white above. */
export function cutLetter(text: string, x: number, y: number, size: number, deep: string): string {
  return letter(text, x, y + 0.035 * size, size, deep, 0.2) + letter(text, x, y, size, '#FFFFFF', 0.028);
}
