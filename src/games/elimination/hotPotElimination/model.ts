import { Draws } from '../../../core/services/Draws';
import type { Random } from '../../../engine/random';
import type { Cell } from '../../../kits/grids/cells';
import { dealInGroups, fairDeal } from '../../../kits/slots/deal';
import { SlotRow } from '../../../kits/slots/SlotRow';

export interface HPHotPotLevelCfg {
  id: number;
  num: number;
}

export interface HotPotLevel {
  rowColsCfg: Cell;
  hotPotLevelCfgs: HPHotPotLevelCfg[];
  /** The foods of so many pots are mixed among themselves. */
  segments: number[];
  panels: number;
  locked: number;
}

export interface Food {
  readonly id: number;
}

export interface Deal {
  hotPotIds: number[];
  foods: Food[];
}

export const eliminateNum = 3;

const range = (from: number, to: number): number[] => Array.from({ length: to - from }, (_, i) => from + i);

/** The grid with its queue of foods, without nodes. x is the row, from the bottom. */
export class FoodGrid {
  /** Row by row, without the corners. */
  readonly places: Cell[];
  readonly queue: Food[];
  private readonly foods: (Food | undefined)[][];

  constructor(
    readonly size: Cell,
    foods: readonly Food[],
  ) {
    this.queue = [...foods];
    this.foods = range(0, size.x).map(() => []);
    this.places = range(0, size.x)
      .flatMap((x) => range(0, size.y).map((y) => ({ x, y })))
      .filter((place) => this.sidesOf(place) < 2);
    for (const place of this.places) this.createNewFood(place);
  }

  at({ x, y }: Cell): Food | undefined {
    return this.foods[x][y];
  }
  isRing(place: Cell): boolean {
    return this.sidesOf(place) > 0;
  }
  get takeable(): Cell[] {
    return this.places.filter((place) => this.isRing(place) && this.at(place));
  }
  /** The inner places behind a place of the ring, from the outside in. */
  lineBehind({ x, y }: Cell): Cell[] {
    const isColumn = x === 0 || x === this.size.x - 1;
    const line = isColumn
      ? range(1, this.size.x - 1).map((row) => ({ x: row, y }))
      : range(1, this.size.y - 1).map((col) => ({ x, y: col }));
    return (isColumn ? x : y) ? line.reverse() : line;
  }

  take(place: Cell): Food {
    const food = this.lift(place)!;
    this.sortFoods(place);
    return food;
  }
  get laid(): Food[] {
    return this.places.flatMap((place) => this.at(place) ?? []);
  }
  /** Lays these foods in place of those that lie there, on the ring first. */
  lay(foods: readonly Food[]): this {
    const rank = ({ x, y }: Cell) =>
      [x === 0, x === this.size.x - 1, y === 0, y === this.size.y - 1, true].indexOf(true);
    for (const [i, place] of this.places.toSorted((a, b) => rank(a) - rank(b)).entries()) this.put(place, foods[i]);
    return this;
  }
  copy(): FoodGrid {
    const copy = new FoodGrid(this.size, []);
    for (const place of this.places) copy.put(place, this.at(place));
    copy.queue.push(...this.queue);
    return copy;
  }
  /** Takes so many foods of an id away: inner ones first, then those of the ring, then the last of the queue. */
  pack(id: number, missing: number): Food[] {
    const places = this.places
      .filter((place) => this.at(place)?.id === id)
      .sort((a, b) => this.sidesOf(a) - this.sidesOf(b))
      .slice(0, missing);
    const packed = places.map((place) => this.lift(place)!);
    for (let i = this.queue.length - 1; i >= 0 && packed.length < missing; i--)
      if (this.queue[i].id === id) packed.push(...this.queue.splice(i, 1));
    for (const place of places) this.sortFoods(place);
    return packed;
  }

  private sortFoods(emptied: Cell): void {
    const line = this.isRing(emptied) ? [emptied, ...this.lineBehind(emptied)] : [emptied];
    for (const [i, food] of line.flatMap((place) => this.lift(place) ?? []).entries()) this.put(line[i], food);
    this.createNewFood(line.at(-1)!);
  }
  private createNewFood(place: Cell): void {
    this.put(place, this.queue.shift());
  }
  private sidesOf({ x, y }: Cell): number {
    return Number(x === 0 || x === this.size.x - 1) + Number(y === 0 || y === this.size.y - 1);
  }
  private put({ x, y }: Cell, food: Food | undefined): void {
    this.foods[x][y] = food;
  }
  private lift(place: Cell): Food | undefined {
    const food = this.at(place);
    this.put(place, undefined);
    return food;
  }
}

/** What the pot wants; else what uncovers that soonest, and rather something that one of the next pots will take. */
export function quickTake(grid: FoodGrid, [wanted, ...next]: readonly number[]): Cell | undefined {
  const cost = (place: Cell) => {
    const { id } = grid.at(place)!;
    if (id === wanted) return 0;
    const depth = grid.lineBehind(place).findIndex((behind) => grid.at(behind)?.id === wanted);
    return 10 * (depth < 0 ? 9 : depth + 1) + (next.slice(0, 2).includes(id) ? 0 : 5);
  };
  return grid.takeable.map((place) => ({ place, cost: cost(place) })).sort((a, b) => a.cost - b.cost)[0]?.place;
}

/** How many foods a quick player leaves because the panels are full; none if he serves all pots. Uses the grid up. */
export function leftBy(grid: FoodGrid, panels: SlotRow<number>, hotPotIds: readonly number[], served = 0): number {
  const row = panels.copy();
  const left = () => grid.laid.length + grid.queue.length + 1;
  for (const [i, wanted] of hotPotIds.entries()) {
    let count = i ? 0 : served;
    count += row.takeKind(wanted, eliminateNum - count).length;
    while (count < eliminateNum) {
      const place = quickTake(grid, hotPotIds.slice(i));
      if (!place) return left();
      const { id } = grid.take(place);
      if (id === wanted) count++;
      else row.put(id);
      if (row.isFull) return left();
    }
  }
  return 0;
}
export const isCleared = ({ rowColsCfg, panels }: HotPotLevel, { hotPotIds, foods }: Deal): boolean =>
  !leftBy(new FoodGrid(rowColsCfg, foods), new SlotRow(panels), hotPotIds);

function dealOnce({ hotPotLevelCfgs, segments }: HotPotLevel, random: Random): Deal {
  const hotPotIds = new Draws(random).shuffle(hotPotLevelCfgs.flatMap(({ id, num }) => Array<number>(num).fill(id)));
  return { hotPotIds, foods: dealInGroups(hotPotIds, segments, { random }).map((id) => ({ id })) };
}

export const creatFoods = (level: HotPotLevel, random: Random): Deal =>
  fairDeal(
    () => dealOnce(level, random),
    (deal) => isCleared(level, deal),
  );
