/** Buckets of the neighbour grid; cells far apart may share one. */
const buckets = 1024;

/** All pairs of points that are nearer to each other than `reach`, found by a grid. */
export class Pairs {
  /**
   * Pairs in use; entries of the arrays from here on are left over from earlier calls or still
   * zero.
   */
  count = 0;
  first = new Int32Array(4096);
  second = new Int32Array(4096);
  /** 1 − distance / reach. */
  nearness = new Float64Array(4096);
  /** The direction from the first to the second. */
  dx = new Float64Array(4096);
  dy = new Float64Array(4096);
  private readonly heads = new Int32Array(buckets);
  /**
   * Links each point to the one entered before it in the same bucket; −1 ends the chain.
   */
  private readonly next: Int32Array;
  private readonly cellX: Int32Array;
  private readonly cellY: Int32Array;

  constructor(
    private readonly reach: number,
    most: number,
  ) {
    // `count` in `find` must not exceed `most`: writes past the end of a typed array are dropped
    // without an error.
    this.next = new Int32Array(most);
    this.cellX = new Int32Array(most);
    this.cellY = new Int32Array(most);
  }

  find(x: Float64Array, y: Float64Array, count: number): void {
    const { heads, next, cellX, cellY, reach } = this;
    heads.fill(-1);
    this.count = 0;
    for (let i = 0; i < count; i++) {
      // A cell is as wide as `reach`, so a point nearer than that lies in the same cell or one of
      // the eight around it.
      const cx = Math.floor(x[i] / reach);
      const cy = Math.floor(y[i] / reach);
      for (let ny = cy - 1; ny <= cy + 1; ny++)
        for (let nx = cx - 1; nx <= cx + 1; nx++)
          for (let j = heads[bucketOf(nx, ny)]; j >= 0; j = next[j])
            if (cellX[j] === nx && cellY[j] === ny) this.compare(j, i, x[i] - x[j], y[i] - y[j]);
      // Entered only after its own search, so a point never meets itself and each pair comes once,
      // with `first` below `second`.
      cellX[i] = cx;
      cellY[i] = cy;
      const bucket = bucketOf(cx, cy);
      next[i] = heads[bucket];
      heads[bucket] = i;
    }
  }

  private compare(first: number, second: number, dx: number, dy: number): void {
    const square = dx * dx + dy * dy;
    if (square >= this.reach * this.reach) return;
    if (this.count === this.first.length) this.grow();
    const distance = Math.sqrt(square);
    const at = this.count++;
    this.first[at] = first;
    this.second[at] = second;
    this.nearness[at] = 1 - distance / this.reach;
    // Points in one place have no direction between them; (1, 0) avoids a division by zero.
    this.dx[at] = distance ? dx / distance : 1;
    this.dy[at] = distance ? dy / distance : 0;
  }

  private grow(): void {
    const longer = <A extends Int32Array | Float64Array>(old: A, fresh: A): A => {
      fresh.set(old);
      return fresh;
    };
    const size = this.first.length * 2;
    this.first = longer(this.first, new Int32Array(size));
    this.second = longer(this.second, new Int32Array(size));
    this.nearness = longer(this.nearness, new Float64Array(size));
    this.dx = longer(this.dx, new Float64Array(size));
    this.dy = longer(this.dy, new Float64Array(size));
  }
}

/**
 * The mask gives 0 to 1023 for negative cells too.
 */
const bucketOf = (x: number, y: number): number => (Math.imul(x, 92837111) ^ Math.imul(y, 689287499)) & (buckets - 1);
