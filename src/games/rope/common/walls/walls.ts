/*
 * Makes the markup of two kinds of wall, stones and boards, to fill a box whose y grows downward.
 */
import { chance, clipped, disc, faded, line, rect } from '../../../../art/drawing/shapes';

/** Light edge, face and joints. */
export type WallColours = readonly [hi: string, base: string, lip: string];
type Box = readonly [x: number, y: number, width: number, height: number];

/** Markup of courses of stones that fill a box. */
export function masonry([x, y, width, height]: Box, [hi, base, lip]: WallColours): string {
  const random = chance(3);
  // Odd rows start 68 further left, half the step of 136, so the joints are staggered. A height of
  // 200 takes rows at 0, 76 and 152; what juts out of the box is clipped.
  const stones: string[] = [];
  for (let row = 0; row * 76 < height; row++)
    for (let left = x - (row % 2) * 68; left < x + width; left += 136)
      stones.push(rect(left + 3, y + row * 76 + 3, 130, 70, 12, random() < 0.25 ? hi : base));
  // The lip colour lies under the stones and shows as joints in the gaps of 6 between them.
  return clipped(`wall${y}`, rect(x, y, width, height, 0, lip), rect(x, y, width, height, 0, lip) + stones.join(''));
}

/** Markup of upright boards with round heads that fill a box. */
export function boarding([x, y, width, height]: Box, [hi, base, lip]: WallColours): string {
  // Boards are about 98 wide and stretched to fit: a width of 300 gives 3 of 100. A width under 49
  // rounds to none and gives an empty string.
  const count = Math.round(width / 98);
  const each = width / count;
  const random = chance(8);
  return Array.from({ length: count }, (_, i) => {
    // Nothing is clipped here: boards rise above the box by 44 and 10 in turn, and run on 40 below
    // it.
    const [left, top] = [x + i * each, y - (i % 2 ? 10 : 44)];
    const grain = `M${left + 30} ${top + 90 + 300 * random()}v130m34 ${60 + 160 * random()}v90`;
    return [
      rect(left, top, each, y + height - top + 40, 44, lip),
      rect(left + 3, top + 3, each - 8, y + height - top + 40, 42, i % 2 ? base : hi),
      line(grain, lip, 4, faded(0.35)),
      disc(left + each / 2, y + 26, 6, lip),
    ].join('');
  }).join('');
}
