/** The row in which taken pieces wait, without nodes: for rules, solvers and bots. Locked slots stand at its end. */
export class SlotRow<T> {
  /** What the open slots hold. */
  slots: (T | undefined)[];

  constructor(
    open: number,
    /** How many more can be opened. */
    public locked = 0,
    /** Pieces with the same answer are alike. */
    private readonly kindOf: (piece: T) => unknown = (piece) => piece,
  ) {
    this.slots = Array.from({ length: open }, () => undefined);
  }

  get pieces(): T[] {
    return this.slots.filter((piece) => piece !== undefined);
  }
  /** −1 in a full row. */
  get firstFree(): number {
    return this.slots.indexOf(undefined);
  }
  get freeCount(): number {
    return this.slots.length - this.pieces.length;
  }
  get isFull(): boolean {
    return this.firstFree < 0;
  }

  /** Puts a piece into the first free slot, and answers which that is; −1 when the row is full. */
  put(piece: T): number {
    const slot = this.firstFree;
    if (slot >= 0) this.slots[slot] = piece;
    return slot;
  }
  /** Like `put`, but right behind the last piece of its kind; the row closes up, and those behind make room. */
  putBesideAlike(piece: T): number {
    if (this.isFull) return -1;
    const { pieces } = this;
    const slot = pieces.map(this.kindOf).lastIndexOf(this.kindOf(piece)) + 1 || pieces.length;
    pieces.splice(slot, 0, piece);
    this.fill(pieces);
    return slot;
  }

  /** Frees its slot, and answers which that was; −1 when it is not in the row. */
  remove(piece: T): number {
    const slot = this.slots.indexOf(piece);
    if (slot >= 0) this.slots[slot] = undefined;
    return slot;
  }
  /** The pieces of a kind leave, in slot order and at most so many. Their slots stay empty until `compact`. */
  takeKind(kind: unknown, most = Number.POSITIVE_INFINITY): T[] {
    const taken = this.ofKind(kind).slice(0, most);
    for (const piece of taken) this.remove(piece);
    return taken;
  }
  /** Three of a kind leave if there are three; otherwise none does. */
  takeSet(kind: unknown, size = 3): T[] | undefined {
    return this.ofKind(kind).length >= size ? this.takeKind(kind, size) : undefined;
  }
  ofKind(kind: unknown): T[] {
    return this.pieces.filter((piece) => this.kindOf(piece) === kind);
  }
  /** Closes the gaps towards the first slot. */
  compact(): void {
    this.fill(this.pieces);
  }

  /** Opens the first locked slot, if there is one. */
  unlock(): boolean {
    if (!this.locked) return false;
    this.locked--;
    this.slots.push(undefined);
    return true;
  }

  copy(): SlotRow<T> {
    const copy = new SlotRow(0, this.locked, this.kindOf);
    copy.slots = [...this.slots];
    return copy;
  }

  private fill(pieces: readonly T[]): void {
    this.slots = this.slots.map((_, slot) => pieces[slot]);
  }
}
