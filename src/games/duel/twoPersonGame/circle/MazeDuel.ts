import { HexGrid } from '../../common/circleCat/hex';

/** Ways between walls. */
export interface Maze {
  rows: number;
  cols: number;
  start: number;
  holes: readonly number[];
  /** The free cells, at most 26. */
  ways: readonly number[];
}

/** What can become of the runner in a maze. Ways go by their place in the list, and sets of them are bits. */
export class MazeDuel {
  /** For each way those beside it. */
  private readonly beside: readonly number[];
  private readonly exits: number;
  private readonly start: number;
  private readonly all: number;
  private readonly known = new Map<number, boolean>();
  private readonly plain = new Map<number, boolean>();

  constructor(private readonly maze: Maze) {
    const { rows, cols, start, ways, holes } = maze;
    const grid = new HexGrid(rows, cols, true);
    const bitsOf = (cells: readonly number[]) =>
      ways.reduce((set, way, i) => set | (Number(cells.includes(way)) << i), 0);
    this.beside = ways.map((way) => bitsOf(grid.links[way]));
    this.exits = bitsOf(grid.exits(holes, true));
    this.start = ways.indexOf(start);
    this.all = 2 ** ways.length - 1;
  }

  /** The first blocks after which it can't get away, wherever it goes, if the player makes no mistake. */
  get firsts(): number[] {
    return this.blocksOf(this.start, this.all)
      .filter((block) => this.holds(this.start, without(this.all, block)))
      .map((block) => this.maze.ways[block]);
  }

  /** How often whoever always blocks the runner's neighbour that is nearest to an exit wins; after `first`, if given. */
  plainWins(first?: number): number {
    const { start, all, maze } = this;
    return first === undefined
      ? this.plainShare(start, all)
      : this.shareAfter(start, without(all, maze.ways.indexOf(first)));
  }

  /** The first blocks after which that player can't lose. */
  get plainFirsts(): number[] {
    const { start, all } = this;
    return listOf(without(this.reachOf(1 << start, all), start))
      .filter((block) => this.isCaught(start, without(all, block)))
      .map((block) => this.maze.ways[block]);
  }

  private canHold(at: number, free: number): boolean {
    const key = 32 * free + at;
    let can = this.known.get(key);
    if (can === undefined) {
      can = this.isShutIn(at, free) || this.blocksOf(at, free).some((block) => this.holds(at, without(free, block)));
      this.known.set(key, can);
    }
    return can;
  }
  private holds(at: number, free: number): boolean {
    const next = this.beside[at] & free;
    return !(next & this.exits) && listOf(next).every((way) => this.canHold(way, free));
  }
  /** Those that can matter: an exit beside the runner leaves no choice. */
  private blocksOf(at: number, free: number): number[] {
    const near = listOf(this.beside[at] & free & this.exits);
    if (near.length) return near.length > 1 ? [] : near;
    return listOf(without(this.reachOf(1 << at, free), at));
  }

  private plainBlocks(at: number, free: number): number[] {
    const near = this.beside[at] & free;
    let nearest = this.exits & free;
    while (!(nearest & near)) nearest |= this.ringOf(nearest, without(free, at));
    return listOf(nearest & near);
  }
  private plainShare(at: number, free: number): number {
    if (this.isShutIn(at, free)) return 1;
    return mean(this.plainBlocks(at, free).map((block) => this.shareAfter(at, without(free, block))));
  }
  /** Wherever the runner goes, and whichever of two equally near neighbours the plain player blocks. */
  private isCaught(at: number, free: number): boolean {
    if (this.isShutIn(at, free)) return true;
    const next = this.beside[at] & free;
    return !(next & this.exits) && listOf(next).every((way) => this.isPlain(way, free));
  }
  private isPlain(at: number, free: number): boolean {
    const key = 32 * free + at;
    let is = this.plain.get(key);
    if (is === undefined) {
      is =
        this.isShutIn(at, free) || this.plainBlocks(at, free).every((block) => this.isCaught(at, without(free, block)));
      this.plain.set(key, is);
    }
    return is;
  }
  private shareAfter(at: number, free: number): number {
    if (this.isShutIn(at, free)) return 1;
    const next = listOf(this.beside[at] & free);
    return mean(next.map((way) => ((this.exits >> way) & 1 ? 0 : this.plainShare(way, free))));
  }

  private isShutIn(at: number, free: number): boolean {
    return !(this.reachOf(1 << at, free) & this.exits);
  }
  private reachOf(from: number, free: number): number {
    let room = from;
    for (let ring = from; ring; room |= ring) ring = this.ringOf(room, free);
    return room;
  }
  /** The free ways around a set. */
  private ringOf(set: number, free: number): number {
    return listOf(set).reduce((ring, way) => ring | this.beside[way], 0) & free & ~set;
  }
}

const without = (set: number, way: number) => set & ~(1 << way);
const mean = (shares: readonly number[]) => shares.reduce((sum, share) => sum + share, 0) / shares.length;

function listOf(set: number): number[] {
  const list: number[] = [];
  for (let rest = set; rest; rest &= rest - 1) list.push(31 - Math.clz32(rest & -rest));
  return list;
}
