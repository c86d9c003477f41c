import { obstacle } from './modes';

/** Rows count from 1 at the bottom, columns from 1 at the left. */
export interface Poker {
  readonly id: number;
  row: number;
  col: number;
}

/** Columns to the right, and rows upwards. */
export type Way = readonly [col: number, row: number];
export const [up, down, left, right]: Way[] = [
  [0, 1],
  [0, -1],
  [-1, 0],
  [1, 0],
];
const waysOfSight = [up, down, right, left];
const waysOfPushes = [up, down, left, right];

export interface MoveInfo {
  /** The touched tile, then those that it pushes. */
  moveList: Poker[];
  /** How many cells are free ahead of them. */
  emptyNum: number;
  way: Way;
}

/** A pair, and the push that brings it into sight if it needs one. */
export interface Move {
  removeList: [Poker, Poker];
  push?: { info: MoveInfo; steps: number };
}

/** The rules of the board, without nodes. */
export class PokerMap {
  readonly mapHeight: number;
  private readonly cells: (Poker | undefined)[];
  /** The tiles left, by their id. */
  private readonly alike: Poker[][] = [];

  /** The ids go row by row from the lower left; 0 leaves a cell empty. */
  constructor(
    readonly mapWidth: number,
    ids: readonly number[],
  ) {
    this.mapHeight = ids.length / mapWidth;
    this.cells = ids.map((id, i) =>
      id ? { id, row: Math.floor(i / mapWidth) + 1, col: (i % mapWidth) + 1 } : undefined,
    );
    for (const poker of this.all) this.alike[poker.id] = [...(this.alike[poker.id] ?? []), poker];
  }

  /** Obstacles too, in the order of the cells. */
  get all(): Poker[] {
    return this.cells.filter((poker) => poker !== undefined);
  }
  get tiles(): Poker[] {
    return this.cells.filter((poker): poker is Poker => poker !== undefined && poker.id !== obstacle);
  }

  at(row: number, col: number): Poker | undefined {
    return this.isInside(row, col) ? this.cells[this.indexOf({ row, col })] : undefined;
  }
  remove(poker: Poker): void {
    if (this.at(poker.row, poker.col) === poker) this.cells[this.indexOf(poker)] = undefined;
    this.alike[poker.id] = this.alike[poker.id].filter((other) => other !== poker);
  }
  swap(a: Poker, b: Poker): void {
    [a.row, a.col, b.row, b.col] = [b.row, b.col, a.row, a.col];
    for (const poker of [a, b]) this.cells[this.indexOf(poker)] = poker;
  }
  /** Negative steps take a push back. */
  push({ moveList, way }: MoveInfo, steps: number): void {
    for (const poker of moveList) this.cells[this.indexOf(poker)] = undefined;
    for (const poker of moveList) {
      poker.col += way[0] * steps;
      poker.row += way[1] * steps;
      this.cells[this.indexOf(poker)] = poker;
    }
  }

  /** The equal tiles that it sees over empty cells. */
  getDirectSamePoker(poker: Poker): Poker[] {
    const partners: Poker[] = [];
    for (const way of waysOfSight) {
      const far = this.emptyAhead(poker, way) + 1;
      const met = this.at(poker.row + way[1] * far, poker.col + way[0] * far);
      if (met?.id === poker.id) partners.push(met);
    }
    return partners;
  }

  getMovePokerInfo(poker: Poker, way: Way): MoveInfo | undefined {
    const moveList: Poker[] = [];
    for (let next: Poker | undefined = poker; next; next = this.at(next.row + way[1], next.col + way[0])) {
      if (next.id === obstacle) return undefined;
      moveList.push(next);
    }
    const emptyNum = this.emptyAhead(moveList.at(-1)!, way);
    return emptyNum ? { moveList, emptyNum, way } : undefined;
  }

  /** The pair that the touched tile would make after so many steps. */
  getMoveDisappearInfo(info: MoveInfo, steps: number): Move | undefined {
    const [touched] = info.moveList;
    this.push(info, steps);
    const [partner] = this.getDirectSamePoker(touched);
    this.push(info, -steps);
    return partner && { removeList: [touched, partner], push: { info, steps } };
  }

  /** Where a tile with several partners offers one of them: at the end of a chain of first partners. */
  chainEnd(partner: Poker): Poker {
    let current = partner;
    for (let steps = 0; steps < 100; steps++) {
      const partners = this.getDirectSamePoker(current);
      if (partners.length < 2) break;
      [current] = partners;
    }
    return current;
  }

  /** The first pair in sight, or else the first push that makes one. */
  findMove(): Move | undefined {
    return this.findPair(4) ?? this.findPush();
  }
  /** What a quick player does: as `findMove`, but it taps only where that leaves nothing to choose. */
  quickMove(): Move | undefined {
    return this.findPair(1) ?? this.findPush();
  }
  /** Lets that player go on as long as it can, and answers the tiles in the order in which they went. */
  playOut(): Poker[] {
    const removed: Poker[] = [];
    for (let move = this.quickMove(); move; move = this.quickMove()) {
      if (move.push) this.push(move.push.info, move.push.steps);
      for (const poker of move.removeList) this.remove(poker);
      removed.push(...move.removeList);
    }
    return removed;
  }

  /** Whether tiles are left, and obstacles part each of them from all others. */
  isWalledOff(): boolean {
    const run = (row: number, col: number, [across, upward]: Way) => {
      const cells: [number, number][] = [];
      for (let [r, c] = [row, col]; this.isInside(r, c) && this.at(r, c)?.id !== obstacle; r += upward, c += across)
        cells.push([r, c]);
      return cells;
    };
    const findsAnother = (poker: Poker) =>
      [up, down]
        .flatMap((way) => run(poker.row, poker.col, way))
        .flatMap((cell) => [right, left].flatMap((way) => run(...cell, way)))
        .some((cell) => (this.at(...cell) ?? poker) !== poker);
    return this.tiles.length > 0 && !this.tiles.some(findsAnother);
  }

  private findPair(mostPartners: number): Move | undefined {
    for (const poker of this.tiles) {
      if (!this.hasLikeInLine(poker, poker.row, poker.col)) continue;
      const partners = this.getDirectSamePoker(poker);
      if (partners.length && partners.length <= mostPartners) return { removeList: [poker, partners[0]] };
    }
    return undefined;
  }
  private findPush(): Move | undefined {
    for (const poker of this.tiles)
      for (const way of waysOfPushes) {
        const info = this.getMovePokerInfo(poker, way);
        for (let steps = 1; info && steps <= info.emptyNum; steps++) {
          if (!this.hasLikeInLine(poker, poker.row + way[1] * steps, poker.col + way[0] * steps)) continue;
          const move = this.getMoveDisappearInfo(info, steps);
          if (move) return move;
        }
      }
    return undefined;
  }

  /** Without an equal tile in that row or column it has no partner there. Spares a deal most of its trials. */
  private hasLikeInLine(poker: Poker, row: number, col: number): boolean {
    for (const other of this.alike[poker.id])
      if (other !== poker && (other.row === row || other.col === col)) return true;
    return false;
  }
  private emptyAhead({ row, col }: Poker, [across, upward]: Way): number {
    let count = 0;
    for (let r = row + upward, c = col + across; this.isInside(r, c) && !this.at(r, c); r += upward, c += across)
      count++;
    return count;
  }
  private isInside(row: number, col: number): boolean {
    return row >= 1 && row <= this.mapHeight && col >= 1 && col <= this.mapWidth;
  }
  private indexOf({ row, col }: { row: number; col: number }): number {
    return (row - 1) * this.mapWidth + col - 1;
  }
}
