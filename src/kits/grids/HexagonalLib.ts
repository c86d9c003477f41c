/**
 * Calculates with hexagonal cells in cube coordinates and converts them to offset or doubled
 * columns and rows, and to pixels and back. The methods of `Hex` leave their operands alone and
 * return new cells, except that `direction` hands out a shared one. `lerp` and `pixelToHex` may
 * give places between cells, which must go through `round` before they serve as cells. A layout
 * combines the matrices of an orientation with a size and an origin.
 */
export class HexagonalPoint {
  constructor(
    public x: number,
    public y: number,
  ) {}
}

/** A cell, or a place between cells, in cube coordinates: q + r + s is 0. */
export class Hex {
  /**
   * Each entry is the one before it turned by `rotateLeft`, so neighbouring indices are
   * neighbouring sides. Indices run from 0 to 5 and do not wrap. The objects are shared, so
   * changing one changes every later `neighbor`.
   */
  static readonly directions = [
    new Hex(1, 0, -1),
    new Hex(1, -1, 0),
    new Hex(0, -1, 1),
    new Hex(-1, 0, 1),
    new Hex(-1, 1, 0),
    new Hex(0, 1, -1),
  ];
  /**
   * Entry i is the sum of directions i and i + 1, with 0 following 5: (1, 0, −1) + (1, −1, 0) =
   * (2, −1, −1).
   */
  static readonly diagonals = [
    new Hex(2, -1, -1),
    new Hex(1, -2, 1),
    new Hex(-1, -1, 2),
    new Hex(-2, 1, 1),
    new Hex(-1, 2, -1),
    new Hex(1, 1, -2),
  ];

  constructor(
    public q: number,
    public r: number,
    public s: number,
  ) {
    // Rounding lets float error through: sums from −0.5 up to, but not including, 0.5 pass.
    if (Math.round(q + r + s) !== 0) throw new Error('q + r + s must be 0');
  }

  static direction(i: number): Hex {
    return Hex.directions[i];
  }

  add(b: Hex): Hex {
    return new Hex(this.q + b.q, this.r + b.r, this.s + b.s);
  }

  subtract(b: Hex): Hex {
    return new Hex(this.q - b.q, this.r - b.r, this.s - b.s);
  }

  scale(k: number): Hex {
    return new Hex(this.q * k, this.r * k, this.s * k);
  }

  /** A sixth of a turn. */
  rotateLeft(): Hex {
    // Turns about the cell (0, 0, 0). For another centre, subtract it first and add it afterwards.
    return new Hex(-this.s, -this.q, -this.r);
  }

  rotateRight(): Hex {
    return new Hex(-this.r, -this.s, -this.q);
  }

  neighbor(i: number): Hex {
    return this.add(Hex.direction(i));
  }

  diagonalNeighbor(i: number): Hex {
    return this.add(Hex.diagonals[i]);
  }

  len(): number {
    // The positive and negative parts are equally large, so the sum counts each step twice: (1,
    // −3, 2) gives 6 / 2 = 3.
    return (Math.abs(this.q) + Math.abs(this.r) + Math.abs(this.s)) / 2;
  }

  /** Steps from cell to cell. */
  distance(b: Hex): number {
    return this.subtract(b).len();
  }

  /** The cell that holds this place. */
  round(): Hex {
    const q = Math.round(this.q);
    const r = Math.round(this.r);
    const s = Math.round(this.s);
    const movedQ = Math.abs(q - this.q);
    const movedR = Math.abs(r - this.r);
    const movedS = Math.abs(s - this.s);
    // What rounding moved most follows from the other two.
    if (movedQ > movedR && movedQ > movedS) return new Hex(-r - s, r, s);
    // Rounded singly, (0.4, 0.4, −0.8) would give (0, 0, −1), whose sum is not 0. Here r moved
    // further than s, so it is replaced and the cell is (0, 1, −1).
    if (movedR > movedS) return new Hex(q, -q - s, s);
    return new Hex(q, r, -q - r);
  }

  lerp(b: Hex, t: number): Hex {
    return new Hex(this.q * (1 - t) + b.q * t, this.r * (1 - t) + b.r * t, this.s * (1 - t) + b.s * t);
  }

  /** The cells on the straight way to b, both ends included. */
  linedraw(b: Hex): Hex[] {
    const steps = this.distance(b);
    // A nudge keeps every point off the borders between cells.
    const nudged = ({ q, r, s }: Hex) => new Hex(q + 1e-6, r + 1e-6, s - 2e-6);
    const from = nudged(this);
    const to = nudged(b);
    // When both ends are the same cell, steps is 0; dividing by 1 instead avoids 0 / 0, and the
    // line holds that one cell.
    return Array.from({ length: steps + 1 }, (_, i) => from.lerp(to, i / Math.max(steps, 1)).round());
  }
}

/**
 * The shift of a column or row against the cube axis. Adding or taking off the parity makes the
 * sum even, so whole lines give whole results, negative ones too, as −3 & 1 is 1: −3 gives −1 with
 * EVEN and −2 with ODD. Going there and back needs the same offset.
 */
const half = (offset: number, line: number) => {
  if (offset !== OffsetCoord.EVEN && offset !== OffsetCoord.ODD) {
    throw new Error('offset must be EVEN (+1) or ODD (-1)');
  }
  return (line + offset * (line & 1)) / 2;
};

/** Columns and rows where every second column (or row) is pushed by half a cell. */
export class OffsetCoord {
  static readonly EVEN = 1;
  static readonly ODD = -1;

  constructor(
    public col: number,
    public row: number,
  ) {}

  static qoffsetFromCube(offset: number, hex: Hex): OffsetCoord {
    return new OffsetCoord(hex.q, hex.r + half(offset, hex.q));
  }

  static qoffsetToCube(offset: number, { col, row }: OffsetCoord): Hex {
    const r = row - half(offset, col);
    return new Hex(col, r, -col - r);
  }

  static roffsetFromCube(offset: number, hex: Hex): OffsetCoord {
    return new OffsetCoord(hex.q + half(offset, hex.r), hex.r);
  }

  static roffsetToCube(offset: number, { col, row }: OffsetCoord): Hex {
    const q = col - half(offset, row);
    return new Hex(q, row, -q - row);
  }
}

export class DoubledCoord {
  constructor(
    public col: number,
    public row: number,
  ) {}

  static qdoubledFromCube({ q, r }: Hex): DoubledCoord {
    // Doubling keeps col and row both even or both odd: q = 3, r = 4 gives row 11, and (11 − 3) /
    // 2 is 4 again. A mixed pair would give a fractional cell.
    return new DoubledCoord(q, 2 * r + q);
  }

  qdoubledToCube(): Hex {
    const r = (this.row - this.col) / 2;
    return new Hex(this.col, r, -this.col - r);
  }

  static rdoubledFromCube({ q, r }: Hex): DoubledCoord {
    return new DoubledCoord(2 * q + r, r);
  }

  rdoubledToCube(): Hex {
    const q = (this.col - this.row) / 2;
    return new Hex(q, this.row, -q - this.row);
  }
}

/** Cells to pixels (f), pixels to cells (b), and the angle of the first corner in sixths of a turn. */
export class Orientation {
  constructor(
    public f0: number,
    public f1: number,
    public f2: number,
    public f3: number,
    public b0: number,
    public b1: number,
    public b2: number,
    public b3: number,
    public start_angle: number,
  ) {}
}

/**
 * Must stand before `HexagonalLayout`, whose static fields read it while the class is being set
 * up.
 */
const root = Math.sqrt(3);

export class HexagonalLayout {
  /**
   * The b numbers are the inverse matrix of the f numbers; changing one set alone would break the
   * way back from pixels.
   */
  static readonly pointy = new Orientation(root, root / 2, 0, 3 / 2, root / 3, -1 / 3, 0, 2 / 3, 0.5);
  static readonly flat = new Orientation(3 / 2, 0, root / 2, root, 2 / 3, 0, -1 / 3, root / 3, 0);

  constructor(
    public orientation: Orientation,
    public size: HexagonalPoint,
    public origin: HexagonalPoint,
  ) {}

  hexToPixel({ q, r }: Hex): HexagonalPoint {
    const { f0, f1, f2, f3 } = this.orientation;
    return new HexagonalPoint(
      (f0 * q + f1 * r) * this.size.x + this.origin.x,
      (f2 * q + f3 * r) * this.size.y + this.origin.y,
    );
  }

  /** A place between cells; `round` gives the cell. */
  pixelToHex(point: HexagonalPoint): Hex {
    // Undoes `hexToPixel` in reverse order: origin, size, then matrix. Neither part of the size
    // may be 0.
    const { b0, b1, b2, b3 } = this.orientation;
    const x = (point.x - this.origin.x) / this.size.x;
    const y = (point.y - this.origin.y) / this.size.y;
    const q = b0 * x + b1 * y;
    const r = b2 * x + b3 * y;
    return new Hex(q, r, -q - r);
  }

  hexCornerOffset(corner: number): HexagonalPoint {
    // The corner number is subtracted, so angles fall by 60 degrees each: corner 1 of a flat cell
    // lies at −60 degrees, with a negative y offset.
    const angle = (2 * Math.PI * (this.orientation.start_angle - corner)) / 6;
    return new HexagonalPoint(this.size.x * Math.cos(angle), this.size.y * Math.sin(angle));
  }

  polygonCorners(hex: Hex): HexagonalPoint[] {
    const centre = this.hexToPixel(hex);
    return Array.from({ length: 6 }, (_, corner) => {
      const offset = this.hexCornerOffset(corner);
      return new HexagonalPoint(centre.x + offset.x, centre.y + offset.y);
    });
  }
}
