/*
 * Draws the stall in two layers, so that a figure can stand between them: `wall` behind and
 * `cloth` in front. Both choose a row of `sets` by seed, so the same seed gives matching colours.
 * Their pictures have the origin in the middle and y down, while `table` counts upwards, hence
 * `-table` for the table's edge. Pictures taller than 1500 also get lamps and a counter with
 * drawers. `choppingBoard` stands apart and is measured from its own top left corner.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, rect } from '../../../../art/drawing/shapes';
import { mix } from '../../../../art/figures/build/colour';
import type { Picture } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';

/** Awning, wall and cloth, as whole sets. */
const sets: readonly (readonly [awning: ToneName, wall: string, cloth: ToneName])[] = [
  ['berry', '#FFD9A0', 'sky'],
  ['teal', '#FFD2C4', 'berry'],
  ['orange', '#C4EBC4', 'teal'],
  ['sky', '#FFE48F', 'grape'],
  ['grape', '#BFE4FF', 'leaf'],
  ['leaf', '#E0D2FF', 'orange'],
];

/**
 * Stops before `to`, though the last thing may reach past it. From -450 to 450 by 90 gives ten,
 * the last at 360.
 */
const row = (from: number, to: number, step: number, thing: (place: number, i: number) => string) =>
  Array.from({ length: Math.ceil((to - from) / step) }, (_, i) => thing(from + i * step, i)).join('');

/**
 * The cord runs 200 up from the origin. Hung 60 below the hem, it ends behind the awning, which is
 * painted later.
 */
const lamp = (name: ToneName) =>
  line('M0-200V0', tone.cocoa.lip, 4) +
  disc(0, 34, 40, '#FFF6B8', faded(0.55)) +
  disc(0, 32, 13, tone.sun.hi) +
  area('M-34 30a34 32 0 0 1 68 0z', tone[name].base);

/** A market stall: an awning, a tiled wall down to `table`, and a checked cloth from there on. */
function stallPicture(seed: number, table: number, width: number, height: number): Picture {
  // Seeds repeat after the length of `sets`. They should be whole numbers from 0 up, or no row may
  // be found and the destructuring throws.
  const [awning, wall, cloth] = sets[seed % sets.length];
  const [left, top] = [-width / 2, -height / 2];
  // Rounded up to whole stripes on each side of the middle: width 750 gives -450, so ten stripes
  // cover it.
  const from = -90 * Math.ceil(width / 180);
  const paint = () => {
    const hem = top + 168;
    const stripe = (x: number, i: number, dy: number, fill?: string) =>
      area(`M${x} ${top}h90V${hem + dy}a45 34 0 0 1-90 0z`, fill ?? (i % 2 ? white : tone[awning].base));
    // The order is the depth: tiles, lamps, shadow, awning. The shadow hangs 14 lower than the
    // awning, and only that strip stays visible. Odd rows of tiles begin 60 further left, half a
    // tile, to stagger the joints. The last row may run past the table's edge, where the cloth
    // covers it.
    return [
      rect(left, top, width, height, 0, wall),
      row(top, -table, 60, (y, k) =>
        row(from - (k % 2) * 60, -from, 120, (x) => rect(x + 4, y + 4, 112, 52, 10, white, faded(0.45))),
      ),
      height > 1500 ? [-300, 300].map((x) => at(x, hem + 60, lamp(cloth))).join('') : '',
      `<g ${faded(0.12)}>${row(from, -from, 90, (x, i) => stripe(x, i, 14, ink))}</g>`,
      row(from, -from, 90, (x, i) => stripe(x, i, 0)),
    ].join('');
  };
  return drawing(
    `kitchen stall ${seed % sets.length} ${table} ${width}×${height}`,
    [left, top, width, height],
    paint,
    0,
  );
}

/** On tall screens the cloth ends below the board, before the drawers on which the keys lie. */
function counter(width: number, bottom: number, hi: string, base: string): string {
  const [left, hem] = [-width / 2, bottom - 236];
  const from = -100 * Math.ceil(width / 200);
  const scallops = (dy: number, fill: string, more = '') =>
    row(from, -from, 100, (x) => area(`M${x} ${hem}h100v${20 + dy}a50 42 0 0 1-100 0z`, fill, more));
  // Wood hides the cloth from the hem down. The front of a drawer begins 94 below the hem and is
  // 180 high, so it runs off the bottom edge, which is 236 below. The scallops come deepest first,
  // each shorter set leaving a strip of the one before: shadow, white border, colour.
  return [
    rect(left, hem, width, bottom - hem, 0, material.wood),
    ...[-250, 0, 250].map(
      (x) =>
        rect(x - 114, hem + 86, 228, 180, 24, material.woodGrain) +
        rect(x - 114, hem + 94, 228, 180, 24, mix(material.wood, material.woodHi, 0.5)),
    ),
    scallops(14, ink, faded(0.13)),
    scallops(6, white),
    scallops(-8, hi),
    row(from, -from, 100, (x) => disc(x + 50, hem + 30, 8, base, faded(0.45))),
  ].join('');
}

function clothPicture(seed: number, table: number, width: number, height: number): Picture {
  const { hi, base } = tone[sets[seed % sets.length][2]];
  const [left, top, bottom] = [-width / 2, -height / 2, height / 2];
  // The extra 50 puts a stripe on the middle: for width 750 they start at -425, and the fifth
  // covers -25 to 25.
  const from = -50 - 100 * Math.ceil(width / 200);
  // Faded stripes in both directions make the checks, stronger where they cross. The table's edge
  // comes last: strips 30, 22 and 15 high from the same top leave 15 of light wood, 7 of lip and 8
  // of shadow.
  const paint = () =>
    [
      rect(left, -table, width, bottom + table, 0, hi),
      row(from + 25, -from, 100, (x) => rect(x, -table, 50, bottom + table, 0, base, faded(0.28))),
      row(50 - table, bottom, 100, (y) => rect(left, y, width, 50, 0, base, faded(0.28))),
      height > 1500 ? counter(width, bottom, hi, base) : '',
      rect(left, -table, width, 30, 0, ink, faded(0.14)),
      rect(left, -table, width, 22, 0, material.woodLip),
      rect(left, -table, width, 15, 0, material.woodHi),
    ].join('');
  return drawing(
    `kitchen cloth ${seed % sets.length} ${table} ${width}×${height}`,
    [left, top, width, height],
    paint,
    0,
  );
}

/** The wall; who stands behind the table comes after it, and then the `cloth`. */
export const wall = (seed: number, table: number) =>
  backdrop((width, height) => stallPicture(seed, table, width, height));
export const cloth = (seed: number, table: number) =>
  backdrop((width, height) => clothPicture(seed, table, width, height));

/** Pale, so that every food stands out on it. */
export const choppingBoard = (width: number, height: number): Picture =>
  drawing(
    `kitchen board ${width}×${height}`,
    [0, 0, width, height],
    () =>
      rect(0, 22, width, height, 56, ink, faded(0.18)) +
      rect(0, 12, width, height, 56, material.woodGrain) +
      rect(0, 0, width, height, 56, '#F6D7A8') +
      rect(18, 18, width - 36, height - 36, 42, '#E9C088') +
      rect(24, 24, width - 48, height - 48, 37, '#FFF0D4') +
      row(80, height - 50, 72, (y, i) =>
        line(`M${60 + ((i * 197) % (width - 340))} ${y}q55-9 110 0t110 0`, '#F8E1B9', 6),
      ),
    24,
  );
