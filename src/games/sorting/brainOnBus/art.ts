/*
 * Draws everything seen in the game as SVG text: passengers' tickets, seats, the bus, its doors,
 * the booth and the street. A passenger type is an index into one list of pairs, whose second
 * number gives the colour and sign shared by clothes, ticket and seat, so matching things look
 * alike. Seat and bus pictures are centred on zero and measured in cells, with rows counted upward
 * from the back while y in a drawing grows downward. Walls are read through wallsOf, so the
 * picture shows the same barriers that the map knows. The stage builder picks a stop and a bus
 * colour from the lists at the end.
 */
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import { ink, material, night, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { bear } from '../../../art/figures/cast/bear';
import { cat } from '../../../art/figures/cast/cat';
import { frog } from '../../../art/figures/cast/frog';
import { koala } from '../../../art/figures/cast/koala';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { kindSign, kindTones } from '../../../art/things/signs';
import { place, sky } from '../../../kits/screen/layers';
import { cellSize } from './BrainOnBusEvent';
import { type BrainOnBusMap, type SeatData, type Side, wallsOf } from './BrainOnBusMap';

/** Each kind of passenger, and the shared colour and sign of its clothes and seats. */
const cast = [
  [bear, 0],
  [cat, 2],
  [panda, 5],
  [frog, 3],
  [koala, 6],
  [pig, 7],
] as const;
/**
 * Same order as the cast, since a passenger's type indexes both lists. The plans in maker.ts use
 * up to six kinds, which is as many as there are entries; a further type would have no figure,
 * ticket or seat colour.
 */
export const passengers = cast.map(([figure, kind]) => figure.with({ colour: kindTones(kind) }));

/** What a passenger holds up: the colour and sign of the seat that it is for. */
export function ticket(type: number) {
  // The type is the place in the cast, the kind is the number for palette and sign: type 1, the
  // cat, has kind 2.
  const kind = cast[type][1];
  return drawing(
    `brainOnBus ticket ${type}`,
    [-30, -28, 60, 60],
    () =>
      rect(-29, -24, 58, 55, 15, ink, faded(0.25)) +
      rect(-29, -27, 58, 54, 15, white) +
      rect(-25, -23, 50, 46, 11, kindTones(kind).base) +
      kindSign(kind, 32),
  );
}

/** The walls at a seat's edges, as long as neighbouring cells share them: the side, the first cell and the next one. */
function restsOf(seat: SeatData): [side: Side, from: number, to: number][] {
  // A seat's cells are numbered row by row from the lower left. Each entry turns a position n
  // along a side into such a number: in a seat of 2 rows and 3 columns, U gives 3, 4, 5 and R
  // gives 2, 5.
  const { rows, cols } = seat;
  const edges: Record<Side, (n: number) => number> = {
    U: (n) => (rows - 1) * cols + n,
    D: (n) => n,
    L: (n) => n * cols,
    R: (n) => n * cols + cols - 1,
  };
  return (['U', 'L', 'R', 'D'] as const).flatMap((side) => {
    const isWalled = (n: number) => wallsOf(seat, edges[side](n)).includes(side);
    const length = side === 'U' || side === 'D' ? cols : rows;
    const cells = [...Array(length).keys()];
    // A rest starts at a walled cell whose predecessor has no wall on this side. The first cell
    // has no predecessor, so it is not looked up.
    const starts = cells.filter((n) => isWalled(n) && (!n || !isWalled(n - 1)));
    // The end is exclusive: the first later cell without the wall, or the full length. Walls above
    // cells 0 and 2 of a bench of three give the rests 0 to 1 and 2 to 3.
    return starts.map((from): [Side, number, number] => [
      side,
      from,
      cells.find((n) => n > from && !isWalled(n)) ?? length,
    ]);
  });
}

/** Cushions, with a thick rest on each side that can't be crossed. */
export function seatPicture(seat: SeatData) {
  const { type, rows, cols, walls, fixed } = seat;
  const kind = cast[type][1];
  const t = kindTones(kind);
  // Half the width and height, less 4, so that seats in adjoining cells keep a gap of 8 between
  // them.
  const [w, h] = [(cols * cellSize) / 2 - 4, (rows * cellSize) / 2 - 4];
  // Only outer ends are pulled in to the seat's rim; an end between two cells lies inside it and
  // stays on the cell border.
  const within = (edge: number, far: number) => Math.max(-far, Math.min(far, edge));
  const rests = restsOf(seat).map(([side, from, to]): [number, number, number, number] => {
    const [left, right] = [from, to].map((n) => within((n - cols / 2) * cellSize, w));
    // Row numbers grow upward and y downward, so the start of a rest on the left or right is its
    // lower end. For U and D these two values go unused, as left and right do for the sides.
    const [bottom, top] = [from, to].map((n) => within((rows / 2 - n) * cellSize, h));
    if (side === 'U') return [left, -h, right - left, 26];
    if (side === 'D') return [left, h - 22, right - left, 22];
    return [side === 'L' ? -w : w - 19, top, 19, bottom - top];
  });
  const cushion = (i: number) => {
    const [row, col] = [Math.floor(i / cols), i % cols];
    const own = wallsOf(seat, i);
    // Moves the sign 8 away from a rest so that it looks centred on the free part of the cushion.
    // A wall on the left alone gives 8 to the right; walls on both sides cancel out to 0.
    const shift = (less: Side, more: Side) => 8 * (Number(own.includes(more)) - Number(own.includes(less)));
    return at(
      (col - (cols - 1) / 2) * cellSize,
      ((rows - 1) / 2 - row) * cellSize,
      rect(-38, -38, 76, 73, 14, t.hi) + at(shift('R', 'L'), shift('D', 'U'), kindSign(kind, 30, t.lip)),
    );
  };
  // The name carries all that the picture varies with: type, size, walls and whether it is fixed.
  // The double negation gives a missing flag and a false one the same name.
  return drawing(`brainOnBus seat ${type} ${rows}×${cols} ${walls} ${!!fixed}`, [-w, -h, 2 * w, 2 * h], () =>
    [
      fixed
        ? rect(-w - 4, -h - 4, 2 * w + 8, 2 * h + 8, 6, material.metalLip)
        : rect(4 - w, 8 - h, 2 * w - 4, 2 * h - 4, 16, ink, faded(0.2)),
      rect(3 - w, 3 - h, 2 * w - 6, 2 * h - 4, 16, t.base),
      ...Array.from({ length: rows * cols }, (_, i) => cushion(i)),
      ...rests.map((rest) => rect(...rest, 10, t.deep)),
      ...rests.map(([x, y, width, height]) => rect(x + 2, y + 1, width - 4, height - 7, 8, t.lip)),
      ...(fixed
        ? [-1, 1].flatMap((x) =>
            [-1, 1].map((y) =>
              at(x * (w - 7), y * (h - 7), disc(0, 0, 11, material.metalHi) + line('M-5-5L5 5', material.metalLip, 4)),
            ),
          )
        : []),
    ].join(''),
  );
}

/**
 * Also used by the stage builder: the body's picture is anchored at its right edge and shifted by
 * this much, which puts the right edge of the floor at x 0.
 */
export const wallWidth = 22;
/** What the body adds before and behind the floor. */
export const nose = 130;

/** A bus without its roof, nose up. */
export function busBody({ rows, cols, doors }: BrainOnBusMap, name: ToneName) {
  const t = tone[name];
  const [w, h] = [(cols * cellSize) / 2, (rows * cellSize) / 2];
  const out = w + wallWidth;
  // The upper edge of a row. With two rows, row 0 starts at 0 and row 1 at −h, so the highest row
  // is at the nose.
  const rowY = (row: number) => h - (row + 1) * cellSize;
  // The box reaches as far below the floor as above it, although the body ends sooner at the back.
  // This keeps the middle of the floor at the middle of the picture, on which the vertical anchor
  // of 0.5 relies.
  return drawing(
    `brainOnBus bus ${name} ${rows}×${cols} ${doors}`,
    [-out, -h - nose, 2 * out, 2 * (h + nose)],
    () =>
      [
        rect(6 - out, 16 - h - nose, 2 * out, 2 * h + nose + 36, 60, night, faded(0.25)),
        ...[-h + 110, h - 170].map((y) => rect(-out - 9, y, 2 * out + 18, 100, 12, night)),
        ...[-1, 1].map((side) => oval(side * (out + 6), -h - 70, 15, 10, t.lip)),
        rect(-out, -h - nose, 2 * out, 2 * h + nose + 42, 60, t.lip),
        rect(-out, -h - nose, 2 * out, 2 * h + nose + 30, 56, t.base),
        ...[-1, 1].map(
          (side) =>
            oval(side * (w - 44), 15 - h - nose, 30, 10, '#FFFBD6') +
            rect(side * (w - 50) - 24, h + 24, 48, 12, 6, tone.berry.base),
        ),
        area(
          `M${14 - w} ${-h - 18}V${-h - 70}Q0 ${-h - 136} ${w - 14} ${-h - 70}V${-h - 18}z`,
          '#D5F1FF',
          `stroke="${t.lip}" stroke-width="6" stroke-linejoin="round"`,
        ),
        line(`M${w - 150} ${-h - 36}l34-44M${w - 110} ${-h - 36}l22-28`, white, 9),
        rect(-w - 4, -h - 4, 2 * w + 8, 2 * h + 8, 10, t.deep),
        ...Array.from({ length: rows * cols }, (_, i) => {
          // Columns are counted from the door side, so a cell at a given distance from the right
          // wall keeps its shade when the bus has a column more.
          const [row, fromRight] = [Math.floor(i / cols), i % cols];
          return rect(
            w - (fromRight + 1) * cellSize,
            rowY(row),
            cellSize,
            cellSize,
            0,
            (row + fromRight) % 2 ? '#F6F3FB' : '#E8E4F3',
          );
        }),
        ...Array.from({ length: rows }, (_, row) =>
          [-out + 5, w + 8].map((x) => rect(x, rowY(row) + 14, 9, cellSize - 28, 4, '#D5F1FF')).join(''),
        ),
        ...doors.map(
          (row) =>
            rect(w - cellSize + 5, rowY(row) + 5, cellSize + wallWidth + 20, cellSize - 10, 8, '#FFF0B8') +
            at(w + 24, rowY(row) + cellSize / 2, line('M8-16L-8 0L8 16', tone.orange.lip, 8)) +
            at(w - 40, rowY(row) + cellSize / 2, line('M0-18L-18 0L0 18M24-18L6 0L24 18', tone.sun.lip, 8)),
        ),
      ].join(''),
    26,
  );
}

/**
 * One of the two leaves of a door; the stage builder sets one at each end of the door's row.
 */
export const doorLeaf = () =>
  drawing(
    'brainOnBus door',
    [-9, -24, 18, 48],
    () => rect(-9, -24, 18, 48, 4, material.metalLip) + rect(-4, -19, 8, 38, 3, '#D5F1FF'),
  );

export const ticketBooth = () =>
  drawing(
    'brainOnBus post',
    [-60, -60, 120, 120],
    () =>
      rect(-52, -6, 104, 58, 10, tone.teal.lip) +
      rect(-58, -14, 116, 16, 8, tone.teal.hi) +
      rect(-26, 12, 52, 26, 5, white) +
      line('M-14 25H14', tone.teal.lip, 5),
  );

/** The pavement, with the kerb at its left edge; it is longer than any screen. */
const pavement = (colour: string, plant: string, name: string) =>
  drawing(
    `brainOnBus pavement ${name}`,
    [0, -1000, 360, 2000],
    () =>
      [
        rect(0, -1000, 360, 2000, 0, colour),
        ...Array.from(
          { length: 20 },
          (_, i) =>
            rect(0, 100 * i - 1000, 14, 100, 0, i % 2 ? white : tone.sun.base) +
            line(`M18 ${100 * i - 1000}H360`, ink, 3, faded(0.07)),
        ),
        ...[-700, -380, -60, 260, 580].map((y) => placed(plant, 215, y, 170)),
      ].join(''),
    0,
  );

/** A zebra crossing behind the bus, and its lane's arrow before it. */
const markings = ({ w, h }: { w: number; h: number }) =>
  Array.from({ length: Math.ceil(w / 40) }, (_, i) =>
    rect(80 * i - w + 12, h - 250, 46, 260, 8, white, faded(0.3)),
  ).join('') + at(20, 236 - h, line('M0 56V-40M-26-12L0-44L26-12', white, 14, faded(0.45)));

/**
 * Width and height are taken as half extents, with zero in the middle. For h = 800 there are ten
 * dashes at steps of 160, from −800 to 640, the last ending at 724.
 */
const stop = (name: string, road: string, walk: string, plant: string) => ({
  road: place(`bus ${name}`, sky(road, road), markings, ({ h }) =>
    Array.from({ length: Math.ceil(h / 80) }, (_, i) => rect(-346, 160 * i - h, 12, 84, 6, white, faded(0.6))).join(''),
  ),
  // A function, so the pavement is only drawn for the stop that a stage picks.
  pavement: () => pavement(walk, plant, name),
});
/**
 * A stage picks one by its number, and two stages in a row share a stop before the list starts
 * over.
 */
export const stops = [
  stop('town', '#8A91B4', '#DDE6F5', tree),
  stop('beach', '#7FA3BC', '#FFE9B8', palm),
  stop('forest', '#6F6A9C', '#C4F0C4', fir),
];
export const busColours: readonly ToneName[] = ['sun', 'teal', 'orange', 'sky', 'berry'];
