export interface PackingEliminationItem {
  readonly itemId: number;
}

/** Columns count from the left, rows from the bottom; both ends belong to it. */
export interface PEIndexRect {
  startIndexX: number;
  startIndexY: number;
  endIndexX: number;
  endIndexY: number;
}

/** What a box holds and where it stands, without nodes. */
export class Carton {
  itemComs: (PackingEliminationItem | undefined)[];
  /** Only while it is on the grid. */
  indicesRect?: PEIndexRect;
  /** Its order, that of first counting, breaks the ties of a trade: entries that fall to 0 stay. */
  private idCountMap = new Map<number, number>();

  constructor(
    readonly rows: number,
    readonly columns: number,
    itemIds: readonly number[] = [],
  ) {
    this.itemComs = Array.from({ length: rows * columns }, (_, i) => (itemIds[i] ? { itemId: itemIds[i] } : undefined));
    this.refreshCountMap();
  }

  get size(): number {
    return this.itemComs.length;
  }
  get items(): PackingEliminationItem[] {
    return this.itemComs.filter((item) => !!item);
  }
  get ids(): number[] {
    return [...this.idCountMap.keys()].filter((id) => this.hasItemId(id));
  }
  getItemCount(id: number): number {
    return this.idCountMap.get(id) ?? 0;
  }
  hasItemId(id: number): boolean {
    return this.getItemCount(id) > 0;
  }
  getEmptyCount(): number {
    return this.size - this.items.length;
  }
  getFirstEmptyIndex(): number {
    return this.itemComs.indexOf(undefined);
  }
  getLeastIds(): number[] {
    return this.idsWith(Math.min);
  }
  getMostIds(): number[] {
    return this.idsWith(Math.max);
  }
  isJustNeedOne(): boolean {
    return this.ids.length === 1 && this.getEmptyCount() <= 1;
  }
  rectAt(column: number, row: number): PEIndexRect {
    return {
      startIndexX: column,
      startIndexY: row,
      endIndexX: column + this.columns - 1,
      endIndexY: row + this.rows - 1,
    };
  }

  /** The first item of that kind leaves. */
  removeItem(id: number): PackingEliminationItem {
    const slot = this.itemComs.findIndex((item) => item?.itemId === id);
    const item = this.itemComs[slot]!;
    this.itemComs[slot] = undefined;
    this.addIdCount(id, -1);
    return item;
  }
  addItem(item: PackingEliminationItem, slot: number): void {
    this.itemComs[slot] = item;
    this.addIdCount(item.itemId);
  }
  refreshCountMap(): void {
    this.idCountMap.clear();
    for (const { itemId } of this.items) this.addIdCount(itemId);
  }

  copy(): Carton {
    const copy = new Carton(0, 0);
    return Object.assign(copy, this, { itemComs: [...this.itemComs], idCountMap: new Map(this.idCountMap) });
  }

  private addIdCount(id: number, delta = 1): void {
    this.idCountMap.set(id, this.getItemCount(id) + delta);
  }
  private idsWith(pick: (...counts: number[]) => number): number[] {
    const { ids } = this;
    const count = pick(...ids.map((id) => this.getItemCount(id)));
    return ids.filter((id) => this.getItemCount(id) === count);
  }
}
