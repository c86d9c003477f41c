import type { Node, Point } from '../../../engine';

/** The food chain: a higher kind always beats a lower one. */
export enum DMBlockType {
  草,
  食草,
  食肉,
}

export const DMEventDef = { BlockTouchMove: 'BlockTouchMove' } as const;

export interface Fighter {
  type: DMBlockType;
  hp: number;
}

/** A block asks the board for its next cell. */
export interface MoveRequest extends Fighter {
  node: Node;
  /** In the board's space. */
  curPos: Point;
  /** In the world. */
  nextPos: Point;
  time: number;
  /** Lets the move happen: with what the mover gains, and what the board does about it. */
  suc: (gain: number, action: () => void) => void;
}

export const beats = (mover: Fighter, target: Fighter): boolean => mover.type > target.type || mover.hp > target.hp;

/** Nothing gained means no way in. */
export const gainOf = (mover: Fighter, target: Fighter): number => (beats(mover, target) ? Math.max(0, target.hp) : 0);

export interface Pasture {
  /** Cells from the top left, parted by spaces: "S5" the sheep, "g2" grass, "c7" a cow, "w9" a wolf, "#" a rock, "." free. */
  rows: string[];
  /** The hand shows one swipe. */
  teaches?: boolean;
  /** The directions of a way that wins. */
  solution: string[];
}

const kindOfLetter: Record<string, DMBlockType> = {
  g: DMBlockType.草,
  S: DMBlockType.食草,
  c: DMBlockType.食草,
  w: DMBlockType.食肉,
};

export const fighterOf = (cell: string): Fighter | undefined =>
  cell.length > 1 ? { type: kindOfLetter[cell[0]], hp: Number(cell.slice(1)) } : undefined;
