/*
 * Paints the wall and card table that lie behind a tile game. `parlour` picks colours by look and
 * collects shapes from back to front, so whatever is pushed later covers what came before: wall,
 * window and lantern, table, stars, print, light. The whole picture hangs on `edge`, the height at
 * which wall meets table. The painter is handed to `drawing` under a name made from look, size,
 * rounded edge and print.
 */
import lantern from '~icons/fluent-emoji-flat/red-paper-lantern?raw';
import { ink, material, white } from '../../../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, fall, line, oval, rect, star } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { mix } from '../../../../art/figures/build/colour';
import { lamplight } from '../../../../art/scenery/lamplight';
import type { Picture } from '../../../../engine';

/** The cloth of the table from its far edge to the near one, and the wall behind it. */
const looks = {
  jade: { cloth: ['#35B583', '#157A5C'], wall: '#FFE9B8' },
  lake: { cloth: ['#3AA5DC', '#1C5FA8'], wall: '#FFE2DA' },
  plum: { cloth: ['#8660DB', '#4A2C9C'], wall: '#FFE9B8' },
  wine: { cloth: ['#DB5A68', '#9A2748'], wall: '#D8F3DC' },
} as const;
export type ParlourLook = keyof typeof looks;

const { wood, woodHi, woodLip } = material;

/**
 * The hills reach beyond the pane and are cut to its radius of 70, inside a frame of radius 80.
 * The bars come last and end about 71 from the centre, so they just meet the wood.
 */
function moonWindow(x: number, y: number): string {
  const view =
    disc(0, 0, 70, '#BFE9FF') +
    oval(-30, 62, 70, 44, '#A5E3C4') +
    oval(44, 70, 64, 40, '#7BD592') +
    disc(26, -26, 14, white);
  return at(
    x,
    y,
    disc(0, 0, 80, wood) + clipped('pane', disc(0, 0, 70, white), view) + line('M-26-66V66M-66 26H66', wood, 6),
  );
}

/** Printed on a cloth in its own colour, from its far edge `top` on. */
export interface ClothPrint {
  /**
   * Goes into the picture's name in place of `paint`, so prints that look different need different
   * names.
   */
  readonly name: string;
  readonly paint: (width: number, height: number, top: number, colour: string) => string;
}

/** A tea house's card table, whose far edge lies `edge` below the top of the screen. */
export function parlour(look: ParlourLook, width: number, height: number, edge: number, print?: ClothPrint): Picture {
  const { cloth, wall } = looks[look];
  const paint = () => {
    const parts = [fall('cloth', ...cloth), rect(0, 0, width, edge + 80, 0, wall)];
    // The start is chosen so that one stripe sits in the middle: at width 750 they begin at 50,
    // 150, 250 and 350, and the last of these spans 350 to 400 around the centre 375.
    for (let x = (width / 2 - 25) % 100; x < width; x += 100) parts.push(rect(x, 0, 50, edge, 0, white, faded(0.3)));
    // The window takes the wall from `edge` - 200 to `edge` - 40, so it needs a high wall. The
    // table's usual edge of 262 gets neither window nor lantern.
    if (edge > 400) parts.push(moonWindow(width / 2 - 230, edge - 120));
    if (edge > 400)
      parts.push(
        line(`M${width / 2 + 296} 0V${edge - 160}`, woodLip, 4),
        placed(lantern, width / 2 + 296, edge - 120, 104),
      );
    parts.push(
      rect(-30, edge, width + 60, height, 90, woodLip),
      rect(-30, edge, width + 60, 120, 60, woodHi),
      rect(-30, edge + 7, width + 60, 120, 60, wood),
      rect(-14, edge + 26, width + 28, height, 60, 'url(#cloth)'),
      rect(40, edge + 26, width - 80, 7, 3, ink, faded(0.15)),
    );
    // Odd rows shift left by half the pitch of 180. At width 750 even rows start at 15 and odd
    // ones at -75, which puts a star on the centre line in even rows.
    for (let y = edge + 110, row = 0; y < height + 40; y += 110, row++)
      for (let x = ((width / 2) % 180) - 90 * (row % 2); x < width + 40; x += 180)
        parts.push(at(x, y, area(star(4, 26, 11), white, faded(0.06))));
    if (print) parts.push(print.paint(width, height, edge + 26, mix(cloth[0], white, 0.22)));
    return parts.join('') + lamplight(cloth[0], cloth[1], -14, edge + 26, width + 28, height - edge + 34, 60);
  };
  return drawing(
    `tiles parlour ${look} ${width}×${height} ${Math.round(edge)} ${print?.name ?? ''}`,
    [0, 0, width, height],
    paint,
    0,
  );
}
