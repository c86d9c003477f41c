import { type ToneName, tone, white, world } from '../../art/drawing/palette';
import { area, at, drawing, faded, glint, light, lit, rays, rect } from '../../art/drawing/shapes';
import { emoji } from '../../art/drawing/svg';
import { panel } from '../../art/things/boards';
import { type Picture, textWidth } from '../../engine';
import type { Cell } from '../grids/cells';
import type { LevelInfo } from './MathProblemGameLogic';

/** One cell of a board; a block covers some of them. */
export const cellSize = { width: 77, height: 96 } as const;

/** What a block of a level is called, and its picture in the common set. */
export interface LevelName {
  readonly name: string;
  readonly icon: string;
}

/** The blocks of a board, from the first level to the last. */
export const chain = (...names: [name: string, icon: string][]): LevelName[] =>
  names.map(([name, icon]) => ({ name, icon }));

/** Neighbours in the chain never look alike. The last level is golden, whatever its number. */
const tones: readonly ToneName[] = [
  'leaf',
  'sky',
  'orange',
  'berry',
  'grape',
  'teal',
  'pink',
  'cocoa',
  'navy',
  'lime',
  'grey',
];
const toneOf = (level: number, isLast: boolean): ToneName => (isLast ? 'sun' : tones[(level - 1) % tones.length]);

/** Levels beyond the last colour begin with the first again; a white rim tells them apart. */
const hasRim = (level: number) => level > tones.length;

/** A thick toy block with a pale window for its picture. */
export function levelBlock(level: number, isLast: boolean, { x: lines, y: columns }: Cell): Picture {
  const [width, height] = [columns * cellSize.width, lines * cellSize.height];
  const name = toneOf(level, isLast);
  const t = tone[name];
  const lip = 8 + lines;
  const r = 14 + 4 * Math.min(lines, columns);
  const strip = titleStrip(lines, columns);
  const [w, h] = [width - 16, height - lip - 12 - strip];
  return drawing(`level block ${name} ${hasRim(level)} ${lines}×${columns}`, [0, 0, width, height], () =>
    [
      light(t),
      rect(2, 6, width - 4, height - 5, r, '#1A0D40', faded(0.35)),
      rect(2, 2, width - 4, height - 4, r, t.lip),
      rect(2, 2, width - 4, height - 4 - lip, r, hasRim(level) && !isLast ? white : lit(t)),
      hasRim(level) && !isLast ? rect(6, 6, width - 12, height - 12 - lip, r - 4, lit(t)) : '',
      rect(8, 8, w, h, r - 6, isLast ? '#FFF3C4' : '#FFF9EC'),
      isLast ? at(width / 2, 8 + h / 2, area(rays(10, Math.min(w, h) / 2, 8), t.hi, faded(0.6))) : '',
      glint(r, 4, 3, 3),
    ].join(''),
  );
}

/** The height of the lower strip that carries the name. */
const titleStrip = (lines: number, columns: number) => (lines === 1 && columns > 1 ? 0 : 22 + 9 * lines);

/** Where a block's picture and its name lie, from its middle. */
export function faceLayout({ x: lines, y: columns }: Cell) {
  const [width, height] = [columns * cellSize.width, lines * cellSize.height];
  const strip = titleStrip(lines, columns);
  if (!strip) {
    const quarter = width / 4;
    return {
      icon: { x: 6 - quarter, y: 5, size: 64 },
      title: { x: quarter - 4, y: 5, size: 40, room: quarter * 2 - 19 },
    };
  }
  const lip = 8 + lines;
  const window = height - lip - 12 - strip;
  return {
    icon: { x: 0, y: height / 2 - 8 - window / 2, size: Math.min(width - 18, window - 2) },
    title: { x: 0, y: -height / 2 + lip + 5 + strip / 2, size: strip - 6, room: width - 9 },
  };
}

/** The size of a name that fits into its place. */
export const titleSize = (name: string, { size, room }: { size: number; room: number }) =>
  Math.min(size, (size * room) / textWidth(name, size));

/** What all levels of a board look like. */
export const levelInfos = (names: readonly LevelName[], sizes: readonly Cell[]): LevelInfo[] =>
  names.map(({ name, icon }, i) => ({
    levelBg: levelBlock(i + 1, i + 1 === names.length, sizes[i]),
    levelName: emoji(name, icon, 96),
    levelMatix: sizes[i],
    title: name,
    isLast: i + 1 === names.length,
  }));

/** How far apart the pictures of the chain are drawn. */
export const stepPitch = 100;

/** A level in the chain of pictures; it points to the next one. */
export function stepTile(level: number, isLast: boolean): Picture {
  const name = toneOf(level, isLast);
  const { base, lip } = tone[name];
  return drawing(`level step ${name}`, [-58, -44, 116, 88], () =>
    [
      isLast ? '' : area('M38-18L57 0L38 18z', lip),
      rect(-42, -42, 84, 86, 20, lip),
      rect(-42, -44, 84, 83, 20, base),
      rect(-36, -38, 72, 71, 15, isLast ? '#FFF3C4' : white),
    ].join(''),
  );
}
/** Round the level that is to be made next. */
export const nextRim = () =>
  drawing('next merge', [-50, -52, 100, 104], () => rect(-50, -52, 100, 104, 28, tone.sun.hi));

/** The contour of the letters on a block. */
export const letterEdge = (level: number, isLast: boolean) => tone[toneOf(level, isLast)].deep;

/** The cell's place where no block lies. */
export const emptyCell = () =>
  drawing('sliding cell', [0, 0, cellSize.width, cellSize.height], () => {
    const [w, h] = [cellSize.width - 6, cellSize.height - 6];
    return rect(3, 3, w, h, 15, world.tableWellTop) + rect(3, 8, w, h - 5, 14, '#3D2580');
  });

/** Its rim is as wide as that of all boards. */
const boardRim = 22;
export const boardPanel = (lines: number, columns: number) =>
  panel(columns * cellSize.width + 2 * boardRim, lines * cellSize.height + 2 * boardRim, 'table');

/** Lies behind the block that a finger holds, cut into nine to fit every size. */
export const heldRim = () => drawing('held block', [0, 0, 60, 60], () => rect(0, 0, 60, 60, 26, white), 0);
