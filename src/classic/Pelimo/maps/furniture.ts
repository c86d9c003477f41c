import { ink, material, type Tones, tone, white, world } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, num, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { flowerMarkup, pond, tuftMarkup } from '../../../art/things/nature';
import type { Picture } from '../../../engine';
import type { View } from './mapPrefab';

/** A piece that fills its place on the floor. */
export type Furniture = (width: number, height: number) => Picture;

const { wood, woodHi, woodLip, woodGrain, metalHi, metal, metalLip } = material;
export const wooden: Tones = { hi: woodHi, base: wood, lip: woodLip, deep: woodGrain };
export const steel: Tones = { hi: metalHi, base: metal, lip: metalLip, deep: metalLip };

const made = (name: string, inner: (w: number, h: number) => string): Furniture => {
  return (w, h) => drawing(`hide ${name} ${w}×${h}`, [0, 0, w, h], () => inner(w, h));
};

/** Seen a little from the front: a face above, its thickness below, a soft shadow under it. */
const slab = (t: Tones, x: number, y: number, w: number, h: number, r: number, lip: number) =>
  [
    light(t),
    rect(x, y + 8, w, h, r, ink, faded(0.16)),
    rect(x, y, w, h, r, t.lip),
    rect(x, y, w, h - lip, r, lit(t)),
    rect(x + r / 2, y + 5, w - r, 5, 2.5, t.hi, faded(0.7)),
  ].join('');

/** Things of the set in a row, standing in the middle of a band. */
const row = (things: readonly string[], x: number, y: number, w: number, size: number) =>
  things.map((raw, i) => placed(raw, x + (w * (i + 0.5)) / things.length, y, size)).join('');

/** A wall of a room: pale on top, in the room's colour in front. */
export const partition = (front: string): Furniture =>
  made(`partition ${front}`, (w, h) => {
    const face = Math.min(24, 0.55 * h);
    return [
      rect(0, 8, w, h, 8, ink, faded(0.14)),
      rect(0, 0, w, h, 8, front),
      rect(0, 0, w, h - face, 8, '#FFFDF6'),
      rect(0, h - face, w, 5, 0, ink, faded(0.07)),
    ].join('');
  });

/** A table, a cabinet or a counter, with things on it. */
export const top = (name: string, t: Tones, things: readonly string[] = [], size = 54): Furniture =>
  made(`top ${name}`, (w, h) => {
    const lip = Math.min(18, 0.3 * h);
    return slab(t, 3, 3, w - 6, h - 6, 14, lip) + row(things, 6, (h - lip) / 2 - 2, w - 12, size);
  });

/** A seat for as many as fit. */
export const sofa = (t: Tones): Furniture =>
  made(`sofa ${t.base}`, (w, h) => {
    const seats = Math.max(1, Math.round((w - 40) / 60));
    const seat = (w - 40) / seats;
    const cushions = Array.from({ length: seats }, (_, i) =>
      rect(20 + seat * i + 2, 0.34 * h, seat - 4, 0.46 * h, 12, t.hi),
    );
    return [
      slab(t, 2, 2, w - 4, h - 6, 20, 14),
      rect(14, 0.3 * h, w - 28, 0.56 * h, 12, t.lip, faded(0.45)),
      ...cushions,
      rect(2, 0.24 * h, 20, 0.62 * h, 10, t.base) + rect(w - 22, 0.24 * h, 20, 0.62 * h, 10, t.base),
    ].join('');
  });

export const bed = (t: Tones): Furniture =>
  made(`bed ${t.base}`, (w, h) =>
    [
      slab(wooden, 2, 2, w - 4, h - 6, 16, 14),
      rect(10, 12, w - 20, h - 36, 12, white),
      rect(18, 18, w - 36, 34, 14, '#E6EEFA'),
      rect(10, 62, w - 20, h - 86, 12, t.base),
      rect(10, 62, w - 20, 16, 8, t.hi),
      [0.3, 0.55, 0.8].map((x) => disc(x * w, 62 + 0.5 * (h - 86), 6, t.hi)).join(''),
    ].join(''),
  );

/** Boards with goods, as high as there is room. */
export const shelves = (name: string, t: Tones, goods: readonly string[], boards = 2): Furniture =>
  made(`shelves ${name}`, (w, h) => {
    const gap = (h - 14) / boards;
    const size = Math.min(44, gap - 4);
    const lines = Array.from({ length: boards }, (_, i) => {
      const y = 6 + gap * (i + 1) - 8;
      const share = Math.max(2, Math.floor((w - 16) / (size + 2)));
      const some = Array.from({ length: share }, (_, k) => goods[(k + 2 * i) % goods.length]);
      return row(some, 10, y - size / 2 + 3, w - 20, size) + rect(8, y, w - 16, 8, 4, t.hi);
    });
    return [slab(t, 2, 0, w - 4, h - 2, 12, 10), rect(8, 6, w - 16, h - 20, 8, t.lip, faded(0.55)), ...lines].join('');
  });

/** Something of the set on the floor. */
export const standing = (name: string, raw: string, more = 1): Furniture =>
  made(`standing ${name} ${more}`, (w, h) => {
    const size = more * Math.min(w, h);
    return oval(w / 2, h - 8, 0.42 * size, 9, ink, faded(0.16)) + placed(raw, w / 2, h - 6 - size / 2, size);
  });

/** A trimmed hedge of any length and depth. */
export const hedge: Furniture = made('hedge', (w, h) => {
  const r = Math.min(w, h, 56) / 2;
  const along = (dy: number, size: number, fill: string) => {
    const [columns, rows] = [w, h].map((side) => Math.max(1, Math.round(side / (1.3 * r)) - 0));
    const at = (side: number, i: number, n: number) => (n > 1 ? r + ((side - 2 * r) * i) / (n - 1) : side / 2);
    return Array.from({ length: rows }, (_, j) =>
      Array.from({ length: columns }, (_, i) => disc(at(w, i, columns), at(h, j, rows) + dy, size, fill)).join(''),
    ).join('');
  };
  return `<g opacity=".14">${along(9, r, ink)}</g>${along(0, r, world.meadowHedgeHi)}${along(5, r - 4, world.meadowHedge)}`;
});

export const water: Furniture = (w, h) => pond(w, h);

/** Earth with flowers in rows. */
export const flowerBed = (name: string, raws: readonly string[]): Furniture =>
  made(`bed of ${name}`, (w, h) => {
    const columns = Math.max(2, Math.round(w / 38));
    const rows = Math.max(1, Math.round(h / 42));
    const plants = Array.from({ length: rows * columns }, (_, i) => {
      const [column, line] = [i % columns, Math.floor(i / columns)];
      return placed(raws[i % raws.length], (w * (column + 0.5)) / columns, (h * (line + 0.5)) / rows - 4, 36);
    });
    return (
      rect(2, 6, w - 4, h - 8, 16, material.soilLip) + rect(2, 2, w - 4, h - 10, 16, material.soil) + plants.join('')
    );
  });

/** What hides the lower half of who stands behind it; its lower edge is on the floor. */
export const cover = (name: string, raw: string, size = 78): Picture =>
  drawing(
    `hide cover ${name}`,
    [-size / 2, -size, size, size],
    () => oval(0, -4, 0.44 * size, 8, ink, faded(0.18)) + placed(raw, 0, -size / 2, size),
  );

const side = 80;

/** The look of a floor, between two corners of the map. */
export const floor = {
  boards(x: number, y: number, w: number, h: number): string {
    let joints = '';
    for (let line = 1; 60 * line < h; line++) {
      joints += `M${x} ${y + 60 * line}h${w}`;
      for (let at = 90 + 130 * (line % 3); at < w; at += 390) joints += `M${num(x + at)} ${y + 44 * (line - 1)}v60`;
    }
    return rect(x, y, w, h, 0, '#F6D3A0') + area(joints, 'none', 'stroke="#E6B97C" stroke-width="4"');
  },
  tiles(x: number, y: number, w: number, h: number, one: string, other: string): string {
    let squares = '';
    for (let row = 0; side * row < h; row++)
      for (let column = row % 2; side * column < w; column += 2) {
        const [across, down] = [Math.min(side, w - side * column), Math.min(side, h - side * row)];
        squares += `M${x + side * column} ${y + side * row}h${across}v${down}h${-across}z`;
      }
    return rect(x, y, w, h, 0, one) + area(squares, other);
  },
  rug(x: number, y: number, w: number, h: number, t: Tones): string {
    return (
      rect(x, y, w, h, 34, t.base, faded(0.5)) +
      line(`M${x + 40} ${y + 18}h${w - 80}M${x + 40} ${y + h - 18}h${w - 80}`, t.hi, 8) +
      rect(x + 34, y + 36, w - 68, h - 72, 24, t.hi, faded(0.5))
    );
  },
} as const;

type Spots = readonly (readonly [raw: string, x: number, y: number, size: number])[];

/** Things with their feet on the ground, back to front. */
export const scenery = (things: Spots): string =>
  things
    .map(
      ([raw, x, y, size]) =>
        oval(x, y - 4, 0.36 * size, 0.07 * size, ink, faded(0.14)) + placed(raw, x, y - size / 2, size),
    )
    .join('');

const strewn = [
  [150, 1212],
  [420, 1246],
  [690, 1206],
  [250, 1338],
  [610, 1352],
  [360, 1440],
  [140, 1426],
  [770, 1330],
  [330, 58],
  [600, 24],
  [120, 20],
] as const;

const grass = '#A6E387';

/** Grass around a house, as far as the screen shows it. */
export const lawn = ({ left, right, top, bottom }: View): string =>
  [
    rect(left, top, right - left, bottom - top, 0, grass),
    ...strewn.map(([x, y], i) =>
      [
        oval(x, y, 120, 40, world.meadowPatch, faded(0.5)),
        at(x + 40, y, i % 3 ? tuftMarkup : flowerMarkup(i % 2 ? white : tone.pink.hi)),
      ].join(''),
    ),
  ].join('');

/** Paving around a building. */
export const yard = ({ left, right, top, bottom }: View): string => {
  let joints = '';
  for (let x = 40 - 120 * Math.ceil((40 - left) / 120); x < right; x += 120) joints += `M${x} ${top}V${bottom}`;
  // A joint that the screen's lower edge cuts would look like a gap there.
  for (let y = 14 - 120 * Math.ceil((14 - top) / 120); y < bottom - 5; y += 120) joints += `M${left} ${y}H${right}`;
  return rect(left, top, right - left, bottom - top, 0, world.streetWalk) + line(joints, white, 6, faded(0.6));
};

/** In front of a door, for whoever comes in from the side. */
export const doormat = (x: number, y: number, t: Tones): string =>
  rect(x, y, 70, 120, 14, t.lip) +
  rect(x + 7, y + 7, 56, 106, 9, t.base) +
  line(`M${x + 20} ${y + 28}v64M${x + 35} ${y + 28}v64M${x + 50} ${y + 28}v64`, t.hi, 5);
