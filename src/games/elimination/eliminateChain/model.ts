import { assign } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { ExitGrid } from '../../../kits/grids/ExitGrid';
import { SlotRow } from '../../../kits/slots/SlotRow';

export enum EliminateChainColor {
  粉,
  蓝,
  绿,
  浅蓝,
  紫,
  红,
  黄,
}

export interface EliminateChainCfg {
  /** Row and column of the head, of the links from the head outward, and of the box if there is one. */
  cells: [number, number][];
  colors: EliminateChainColor[];
  inBoxChains: EliminateChainColor[];
}

export interface ChainLevel {
  /** Rows from the top: "." is a cell, "#" a wall, "o" an exit. */
  map: readonly string[];
  chains: EliminateChainCfg[];
  slots: number;
  idea?: string;
  /** "row,column" of each tap. */
  solution?: string[];
}

export interface Link {
  color: EliminateChainColor;
}

/** The cells never change: link i lies on cell i + 1, and a box that still holds something on the last. */
export interface Chain {
  readonly cells: readonly Cell[];
  links: Link[];
  inBox: Link[];
}

/** A chain as it was before `link` was taken from it. */
export interface EliminateChainStep extends Omit<Chain, 'cells'> {
  chain: Chain;
  link: Link;
}

export const eliminateNum = 3;
export const lockedSlots = 1;

export const cellsOf = (map: readonly string[], sign: string): Cell[] =>
  map.flatMap((row, x) => [...row].flatMap((its, y) => (its === sign ? [{ x, y }] : [])));

/** The cells that a chain covers now; none once its last link is gone. */
export const coveredBy = ({ cells, links, inBox }: Chain): readonly Cell[] =>
  links.length ? cells.slice(0, 1 + links.length + Math.sign(inBox.length)) : [];

/** Chains, ways out and the slot row, without nodes. */
export class EliminateChainMap {
  readonly chains: Chain[];
  readonly row: SlotRow<Link>;
  private readonly grid: ExitGrid;
  private readonly map: readonly string[];

  constructor({ map, chains, slots }: ChainLevel) {
    this.map = map;
    const outCells = cellsOf(map, 'o');
    this.grid = new ExitGrid(map.length, map[0].length, outCells);
    this.row = new SlotRow<Link>(slots, lockedSlots, (link) => link.color);
    this.chains = chains.map(({ cells, colors, inBoxChains }) => ({
      cells: cells.map(([x, y]) => ({ x, y })),
      links: colors.map((color) => ({ color })),
      inBox: inBoxChains.map((color) => ({ color })),
    }));
    this.refreshGrid();
  }

  get links(): Link[] {
    return this.chains.flatMap((chain) => chain.links);
  }
  cellOf(link: Link): Cell {
    const chain = this.chainOf(link);
    return chain.cells[chain.links.indexOf(link) + 1];
  }
  /** The links that can be taken. */
  get openLinks(): Link[] {
    const isOpen = this.grid.findOpen();
    return this.chains.flatMap(({ cells, links }) => links.filter((_, i) => isOpen(cells[i + 1].x, cells[i + 1].y)));
  }
  /** From the link's own cell to the nearest exit. */
  pathOf(link: Link): Cell[] | undefined {
    const { x, y } = this.cellOf(link);
    return this.grid.findShortestOutPath(x, y);
  }

  /** The link goes to the row; those behind it move up, and the box adds one. */
  take(link: Link): { step: EliminateChainStep; triple?: Link[] } {
    const chain = this.chainOf(link);
    const { links, inBox } = chain;
    chain.links = [...links.filter((other) => other !== link), ...inBox.slice(0, 1)];
    chain.inBox = inBox.slice(1);
    this.refreshGrid();
    this.row.put(link);
    return { step: { chain, link, links, inBox }, triple: this.panelEliminate(link.color) };
  }
  revoke({ chain, link, links, inBox }: EliminateChainStep): void {
    this.row.remove(link);
    assign(chain, { links, inBox });
    this.refreshGrid();
  }

  /** This board with other colours on its links, in their order. */
  withColors(colors: readonly EliminateChainColor[]): EliminateChainMap {
    const left = [...colors];
    const chains = this.chains.map(({ cells, links, inBox }): EliminateChainCfg => {
      const inBoxChains = inBox.map(({ color }) => color);
      return { cells: cells.map(({ x, y }) => [x, y]), colors: left.splice(0, links.length), inBoxChains };
    });
    const copy = new EliminateChainMap({ map: this.map, chains, slots: this.row.slots.length });
    for (const { color } of this.row.pieces) copy.row.put({ color });
    return copy;
  }

  private panelEliminate(color: EliminateChainColor): Link[] | undefined {
    const triple = this.row.takeSet(color, eliminateNum);
    if (triple) this.row.compact();
    return triple;
  }
  private chainOf(link: Link): Chain {
    return this.chains.find((chain) => chain.links.includes(link))!;
  }
  private refreshGrid(): void {
    this.grid.refresh((row, col) => this.map[row][col] !== '#');
    for (const { x, y } of this.chains.flatMap(coveredBy)) this.grid.setWalkable(x, y, false);
  }
}

/** A free link of the colour that most are waiting for. */
export function quickTake({ row, openLinks }: EliminateChainMap): Link | undefined {
  const worth = ({ color }: Link) =>
    3 * row.ofKind(color).length + openLinks.filter((its) => its.color === color).length;
  return openLinks.toSorted((a, b) => worth(b) - worth(a))[0];
}

/** How many links a quick player leaves because the row is full; none if he takes all. Uses the board up. */
export function leftBy(board: EliminateChainMap): number {
  const left = () => board.chains.flatMap(({ links, inBox }) => [...links, ...inBox]).length;
  for (let link = quickTake(board); link; link = quickTake(board)) {
    board.take(link);
    if (board.row.isFull) return left() + 1;
  }
  return left();
}
