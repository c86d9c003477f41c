import locked from '~icons/fluent-emoji-flat/locked?raw';
import type { Picture } from '../../engine/picture';
import { sign } from '../drawing/glyphs';
import { ink, material, type ToneName, tone, white, world } from '../drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, num, polygon, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { asBoard } from '../scenery/behind';
import { hasVideos } from '../ui/videos';

/** What a board is made of: its field, its rim with light edge and thickness, its cells with their dark upper edge. */
const looks = {
  paper: { field: '#FFF7E6', rim: ['#FFFFFF', '#F3E0BC', '#D0B283'], cell: '#F3E4C8', cellTop: '#DFC9A0' },
  wood: {
    field: '#C98F5B',
    rim: [material.woodHi, material.wood, material.woodLip],
    cell: '#E3B07C',
    cellTop: '#9C6036',
  },
  table: {
    field: world.tableWell,
    rim: [world.tableLipHi, world.tableLip, '#4A3096'],
    cell: '#3D2580',
    cellTop: world.tableWellTop,
  },
  sky: { field: '#DDF2FF', rim: [tone.sky.hi, tone.sky.base, tone.sky.lip], cell: '#BFE4FB', cellTop: '#93CBEF' },
  meadow: { field: '#A8E08A', rim: ['#98E08C', '#6CC56A', '#3F9A4A'], cell: '#C6F0A6', cellTop: '#83CC70' },
};
export type BoardLook = keyof typeof looks;

/** A board for cells or pieces: a flat field in a rim of 14; its lip of 12 lies below the given height. */
export function panel(width: number, height: number, look: BoardLook = 'paper'): Picture {
  const { field, rim, cellTop } = looks[look];
  const [hi, base, lip] = rim;
  return asBoard(
    drawing(
      `panel ${width}×${height} ${look}`,
      [0, 0, width, height],
      () =>
        [
          rect(0, 20, width, height, 36, ink, faded(0.18)),
          rect(0, 12, width, height, 36, lip),
          rect(0, 0, width, height, 36, hi),
          rect(0, 5, width, height - 5, 34, base),
          rect(14, 14, width - 28, height - 28, 24, cellTop),
          rect(14, 20, width - 28, height - 34, 24, field),
        ].join(''),
      24,
    ),
  );
}

/** `free` and `marked` (may go here), `goal`, `hole` (nothing can stand here), `wrong`. */
type CellState = 'free' | 'marked' | 'goal' | 'hole' | 'wrong';

/** A cell of a board, slightly sunk; neighbours leave 6 between them. */
export function cell(state: CellState = 'free', size = 84, look: BoardLook = 'paper'): Picture {
  const { cell: base, cellTop } = looks[look];
  const r = 0.2 * size;
  const colours: Record<CellState, readonly [string, string]> = {
    free: [cellTop, base],
    marked: [tone.sun.base, '#FFF0B3'],
    goal: [tone.leaf.base, '#C9F3CF'],
    hole: ['#3A2A22', '#5A4034'],
    wrong: [tone.berry.base, '#FFD0D6'],
  };
  const [top, fill] = colours[state];
  return drawing(
    `cell ${state} ${size} ${look}`,
    [0, 0, size, size],
    () =>
      [
        rect(0, 0, size, size, r, top),
        rect(0, 5, size, size - 5, r, fill),
        state === 'marked' ? disc(size / 2, size / 2 + 2, 0.12 * size, tone.sun.base) : '',
        state === 'goal'
          ? disc(
              size / 2,
              size / 2 + 2,
              0.24 * size,
              'none',
              `stroke="${tone.leaf.base}" stroke-width="${num(0.08 * size)}"`,
            )
          : '',
      ].join(''),
    8,
  );
}

/** Waiting places: open, the next to fill, locked, or to be opened by a video. */
type SlotState = 'open' | 'next' | 'locked' | 'video';

export function slot(state: SlotState = 'open', width = 92, height = 100, dark = false): Picture {
  const [top, fill, edge] = dark
    ? [world.tableWellTop, world.tableWell, world.tableLip]
    : ['#D3B98C', '#F0DFC0', '#FFF7E6'];
  return drawing(`slot ${state} ${width}×${height} ${dark}`, [0, 0, width, height], () => {
    const [x, y] = [width / 2, height / 2 + 2];
    const mark = {
      open: '',
      next: rect(2, 2, width - 4, height - 4, 20, 'none', `stroke="${tone.sun.base}" stroke-width="7"`),
      locked: placed(locked, x, y, 0.55 * width),
      video:
        sign('plus', x, y - 0.08 * height, 0.6 * width, dark ? world.tableLipHi : '#B99B68') +
        (hasVideos ? sign('video', width - 12, 10, 40) : ''),
    };
    return [
      rect(-4, -4, width + 8, height + 8, 24, edge),
      rect(0, 0, width, height, 20, top),
      rect(0, 7, width, height - 7, 20, state === 'locked' ? (dark ? world.tableShut : '#DCCDB2') : fill),
      mark[state],
    ].join('');
  });
}

const hexagon = (r: number) =>
  polygon(
    [-90, -30, 30, 90, 150, 210].map((degrees) => {
      const a = (degrees * Math.PI) / 180;
      return [r * Math.cos(a), r * Math.sin(a)] as const;
    }),
  );

/** A six-sided cell, corner up, `size` from corner to corner; a blocked one carries a stone. */
export function hexCell(state: 'free' | 'marked' | 'edge' | 'stone' = 'free', size = 100): Picture {
  const r = size / 2;
  const fills = {
    free: ['#6FBF62', '#C6F0A6'],
    marked: [tone.sun.lip, '#FFE9A8'],
    edge: ['#9C8B5B', '#EAD9A6'],
    stone: ['#6FBF62', '#B4E295'],
  };
  const [lip, fill] = fills[state];
  const round = (colour: string) => `stroke="${colour}" stroke-width="${num(0.16 * r)}" stroke-linejoin="round"`;
  return drawing(`hex ${state} ${size}`, [-r, -r, size, size + 6], () => {
    const d = hexagon(0.84 * r);
    const stone = [
      at(0, 5, disc(0, 0, 0.52 * r, '#6C7592')),
      light(tone.grey),
      disc(0, -2, 0.52 * r, lit(tone.grey)),
      line(
        `M${num(-0.3 * r)} ${num(-0.18 * r)}Q${num(-0.2 * r)} ${num(-0.36 * r)} 0 ${num(-0.38 * r)}`,
        white,
        5,
        faded(0.8),
      ),
    ].join('');
    return at(0, 6, area(d, lip, round(lip))) + area(d, fill, round(fill)) + (state === 'stone' ? stone : '');
  });
}

type Cell = readonly [column: number, row: number];

/** All cells as one body, each joined to its right and lower neighbour. */
function joined(cells: readonly Cell[], size: number, inset: number, r: number, fill: string): string {
  const has = (x: number, y: number) => cells.some(([cx, cy]) => cx === x && cy === y);
  return cells
    .map(([x, y]) => {
      const [px, py, s] = [x * size + inset, y * size + inset, size - 2 * inset];
      const parts = [rect(px, py, s, s, r, fill)];
      if (has(x + 1, y)) parts.push(rect(px + s / 2, py, size, s, r, fill));
      if (has(x, y + 1)) parts.push(rect(px, py + s / 2, s, size, r, fill));
      if (has(x + 1, y) && has(x, y + 1) && has(x + 1, y + 1))
        parts.push(rect(px + s / 2, py + s / 2, size, size, r, fill));
      return parts.join('');
    })
    .join('');
}

/** A board in the shape of its cells, which it shows as well. The box covers the cells' bounding box. */
export function shapedPanel(cells: readonly Cell[], size: number, look: BoardLook = 'paper'): Picture {
  const { field, rim, cell: face, cellTop } = looks[look];
  const [hi, base, lip] = rim;
  const [width, height] = [0, 1].map((side) => size * (Math.max(...cells.map((cell) => cell[side])) + 1));
  return asBoard(
    drawing(
      `shaped panel ${cells.join(' ')} ${size} ${look}`,
      [0, 0, width, height],
      () => {
        const body = (y: number, wider: number, r: number, fill: string) =>
          at(0, y, joined(cells, size, -wider, r, fill));
        const gap = 3;
        const r = 0.18 * size;
        return [
          `<g ${faded(0.18)}>${body(20, 22, 34, ink)}</g>`,
          body(12, 22, 34, lip),
          body(0, 22, 34, hi),
          body(5, 22, 34, base),
          body(0, 8, 22, cellTop),
          body(6, 8, 22, field),
          ...cells.map(([x, y]) => {
            const [px, py, s] = [x * size + gap, y * size + gap, size - 2 * gap];
            return rect(px, py, s, s, r, cellTop) + rect(px, py + 5, s, s - 5, r, face);
          }),
        ].join('');
      },
      46,
    ),
  );
}

/**
 * A piece made of cells, with one lip and one light edge around the whole: first all cells stroked, then all filled,
 * which closes the seams. The box covers the cells' bounding box.
 */
export function piece(cells: readonly Cell[], name: ToneName, size = 84, seams = true): Picture {
  const t = tone[name];
  const columns = Math.max(...cells.map(([x]) => x)) + 1;
  const rowsCount = Math.max(...cells.map(([, y]) => y)) + 1;
  return drawing(`piece ${cells.join(' ')} ${name} ${size} ${seams}`, [0, 0, columns * size, rowsCount * size], () => {
    const i = 5;
    const whole = (inset: number, r: number, fill: string) => joined(cells, size, inset, r, fill);
    const studs = cells.map(([x, y]) =>
      rect((x + 0.28) * size, (y + 0.25) * size, 0.44 * size, 0.44 * size, 0.14 * size, t.hi, faded(0.6)),
    );
    return [
      at(0, 9, whole(i - 2, 16, t.lip)),
      whole(i - 2, 16, t.hi),
      at(0, 2, whole(i + 1, 14, t.base)),
      seams ? studs.join('') : '',
    ].join('');
  });
}

/** A sliding block of a maze or a wooden puzzle, w × h cells. */
export function slider(columns: number, rowsCount: number, name: ToneName, size = 100): Picture {
  const t = tone[name];
  const [w, h] = [columns * size - 8, rowsCount * size - 8];
  return drawing(`slider ${columns}×${rowsCount} ${name} ${size}`, [0, 0, columns * size, rowsCount * size], () =>
    [
      light(t),
      rect(4, 12, w, h, 22, ink, faded(0.18)),
      rect(4, 4, w, h, 22, t.lip),
      rect(4, 4, w, h - 10, 22, lit(t)),
      rect(16, 12, w - 24, 7, 3.5, white, faded(0.55)),
    ].join(''),
  );
}
