import type { Cell, Direction } from '../../../kits/grids/cells';

/** A rectangle of cells, named by its letter; the large one is "K". */
export interface Block {
  readonly name: string;
  /** The top left cell. */
  readonly pos: Cell;
  /** Lines and columns. */
  readonly size: Cell;
}

export const large = 'K';
/** From here the large block leaves, downwards. */
export const exit: Cell = { x: 3, y: 1 };

/** The blocks of a board that is written line by line, a letter for each cell and a dot where none lies. */
export function readBlocks(lines: readonly string[]): Block[] {
  const names = [...new Set(lines.join(''))].filter((name) => name !== '.').sort();
  return names.map((name) => {
    const x = lines.findIndex((line) => line.includes(name));
    const y = lines[x].indexOf(name);
    const width = lines[x].lastIndexOf(name) - y + 1;
    return { name, pos: { x, y }, size: { x: lines.filter((line) => line.includes(name)).length, y: width } };
  });
}

/** A move "K down". */
export function readMove(move: string): [name: string, direction: Direction] {
  const [name, direction] = move.split(' ');
  return [name, direction as Direction];
}
