import { ink, tone, white } from '../../art/drawing/palette';
import { area, clipped, drawing, faded, line, num, rect } from '../../art/drawing/shapes';
import type { Picture } from '../../engine';
import { houses } from './houses';
import { type Cut, type Plan, pitch, type Shape } from './plan';

type Corner = readonly [x: number, y: number];

/** The corners of each shape, clockwise on the screen, in boxes. */
const corners: Readonly<Record<Shape, readonly Corner[]>> = {
  '1': [
    [0, 0],
    [1, 0],
    [1, 1],
    [0, 1],
  ],
  a: [
    [0, 0],
    [1, 1],
    [0, 1],
  ],
  b: [
    [1, 0],
    [1, 1],
    [0, 1],
  ],
  c: [
    [0, 0],
    [1, 0],
    [0, 1],
  ],
  d: [
    [0, 0],
    [1, 0],
    [1, 1],
  ],
};

/** The outline of cells that lie together: what two of them have in common is no edge. */
function outline(cells: readonly (readonly [Shape, x: number, y: number])[]): string {
  const edges = new Map<string, string>();
  for (const [shape, x, y] of cells) {
    const points = corners[shape].map(([cx, cy]) => `${x + cx} ${y + cy}`);
    for (const [i, from] of points.entries()) {
      const to = points[(i + 1) % points.length];
      // Where two cells only touch at a corner, an edge may begin twice.
      if (!edges.delete(`${to}|${from}`)) edges.set(`${from}|${to}`, to);
    }
  }
  let d = '';
  while (edges.size) {
    const [first] = edges.keys();
    const begin = first.split('|')[0];
    for (
      let from = begin, next: string | undefined = first;
      next;
      next = [...edges.keys()].find((edge) => edge.startsWith(`${from}|`))
    ) {
      const [x, y] = from.split(' ').map(Number);
      d += `${from === begin && next === first ? 'M' : 'L'}${num(x * pitch)} ${num(y * pitch)}`;
      from = edges.get(next)!;
      edges.delete(next);
      if (from === begin) break;
    }
    d += 'z';
  }
  return d;
}

const cellsOf = ({ at: [row, column], cells }: Cut) =>
  cells.flatMap((line, a) =>
    [...line].flatMap((cell, b) => (cell === '.' ? [] : [[cell as Shape, column + b, row + a] as const])),
  );

const planCells = (plan: Plan) =>
  plan.flatMap((line, y) =>
    [...line].flatMap((sign, x) =>
      sign === '.' ? [] : [[sign === '/' ? 'b' : sign === '\\' ? 'a' : '1', x, y] as [Shape, number, number]],
    ),
  );

/** Between two boxes. */
const gap = 5;

/** The box of a piece's picture reaches from its first box to its last; the painting closes half the gap around it. */
const boxOf = ({ at: [row, column], cells }: Cut) =>
  [column * pitch + gap / 2, row * pitch + gap / 2, cells[0].length * pitch - gap, cells.length * pitch - gap] as const;

/** A piece of the finished house, with a light seam. */
export const piecePicture = (level: number, name: number | string, cut: Cut): Picture =>
  drawing(`house ${level} piece ${name}`, boxOf(cut), () => {
    const d = outline(cellsOf(cut));
    return clipped(
      'piece',
      area(d, white),
      houses[level - 1]() + line(d, ink, 5, faded(0.28)) + line(d, white, 9, faded(0.3)),
    );
  });

/** The side of a piece that is off the board: it is as thick as everything that can be touched. */
export const pieceSide = (level: number, number: number, cut: Cut): Picture =>
  drawing(
    `house ${level} side ${number}`,
    boxOf(cut),
    () => {
      const d = outline(cellsOf(cut));
      const round = (colour: string, width: number) =>
        `stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"`;
      return [
        `<g transform="translate(0 16)" opacity=".2">${area(d, ink, round(ink, 6))}</g>`,
        `<g transform="translate(0 8)">${area(d, '#B98D5E', round('#B98D5E', 6))}</g>`,
        area(d, white, round(white, 6)),
      ].join('');
    },
    28,
  );

/** A house's shape with a white rim, and the finished house in it: as a tip shows it, or empty under the board. */
export const housePicture = (level: number, plan: Plan, isEmpty = false): Picture =>
  drawing(
    `house ${level} ${isEmpty}`,
    [0, 0, plan[0].length * pitch, plan.length * pitch],
    () => {
      const d = outline(planCells(plan));
      const wide = (colour: string) => `stroke="${colour}" stroke-width="16" stroke-linejoin="round"`;
      return [
        `<g transform="translate(0 8)" opacity=".2">${area(d, ink, wide(ink))}</g>`,
        area(d, white, wide(white)),
        isEmpty ? '' : clipped('house', area(d, white), houses[level - 1]()),
      ].join('');
    },
    24,
  );

/** Ways to look at a box: its ground, or what lies over it while a piece is held above. */
export type BoxLook = 'ground' | 'blue' | 'green' | 'red';

const fills: Readonly<Record<BoxLook, readonly [string, string]>> = {
  ground: ['#BFD9EE', '#F2FAFF'],
  blue: [tone.sky.base, tone.sky.hi],
  green: [tone.leaf.base, '#A9F0B2'],
  red: [tone.berry.base, '#FFB3BF'],
};

const size = pitch - gap;

/** `slope`: a half box, whose left or right upper corner is cut off. */
export function boxPicture(look: BoxLook, slope?: 'left' | 'right'): Picture {
  return drawing(
    `house box ${look} ${slope}`,
    [0, 0, size, size],
    () => {
      const [edge, fill] = fills[look];
      if (!slope) return rect(0, 0, size, size, 10, edge) + rect(4, 4, size - 8, size - 8, 7, fill);
      const d = (i: number) =>
        slope === 'left'
          ? `M${size - i} ${2.4 * i + 4}V${size - i}H${2.4 * i + 4}z`
          : `M${i} ${2.4 * i + 4}V${size - i}H${size - 2.4 * i - 4}z`;
      const round = (colour: string) => `stroke="${colour}" stroke-width="6" stroke-linejoin="round"`;
      return area(d(3), edge, round(edge)) + area(d(7), fill, round(fill));
    },
    4,
  );
}
