import { assign, Component, instantiate, type Point, type Prefab } from '../../../engine';
import { angleOf } from '../../../engine/geometry';
import { type Hex, HexagonalLayout, OffsetCoord } from '../../../kits/grids/HexagonalLib';
import { DogHeadCell } from './DogHeadCell';

export enum HexOrientation {
  Pointy,
  Flat,
}

export enum HexOffset {
  EVEN,
  ODD,
}

const cubeOf = (col: number, row: number) => OffsetCoord.qoffsetToCube(OffsetCoord.ODD, { col, row });

/** The cells of the yard: its children, column by column from the bottom. Odd columns lie higher. */
export class DogHeadHexagonalMap extends Component {
  cellPrefab?: Prefab;
  /** The cells are its children already. */
  isCreate = false;
  radius = 100;
  rowNum = 6;
  colNum = 6;
  orientation = HexOrientation.Flat;
  /** Only `ODD` finds the cells where they were put. */
  hexOffset = HexOffset.ODD;
  cells: DogHeadCell[][] = [];

  get layout(): HexagonalLayout {
    const matrix = this.orientation === HexOrientation.Flat ? HexagonalLayout.flat : HexagonalLayout.pointy;
    return new HexagonalLayout(matrix, { x: this.radius, y: this.radius }, { x: 0, y: 0 });
  }
  /** All but the holes. */
  get activeCells(): DogHeadCell[] {
    return this.cells.flat().filter(({ node }) => node.active);
  }

  override onLoad(): void {
    if (!this.isCreate) this.create();
    this.initCells();
  }

  create(): void {
    for (let col = 0; col < this.colNum; col++)
      for (let row = 0; row < this.rowNum; row++)
        this.node.add(assign(instantiate(this.cellPrefab!), this.layout.hexToPixel(cubeOf(col, row))));
  }
  initCells(): void {
    this.cells = Array.from({ length: this.colNum }, (_, col) =>
      this.node.children.slice(col * this.rowNum, (col + 1) * this.rowNum).map((child, row) => {
        const cell = child.get(DogHeadCell)!;
        cell.posIndex = { x: col, y: row };
        cell.hex = cubeOf(col, row);
        return cell;
      }),
    );
  }
  clear(): void {
    this.node.destroyChildren();
    this.cells = [];
  }

  getCellByPos(position: Point): DogHeadCell {
    return this.cellAt(this.layout.pixelToHex(position).round())!;
  }

  /** The ring of cells on which a dog's head can lie, taken ones too. */
  getCanHoldCells(centre: Point, length: number): DogHeadCell[] {
    return this.activeCells.filter(
      ({ node, collider }) => Math.abs(Math.hypot(node.x - centre.x, node.y - centre.y) - length) <= collider.radius,
    );
  }
  /** The direction of the free cell of that ring which differs least from the angle. */
  getNearestEmptyHoldCell(centre: Point, length: number, angle: number): number | undefined {
    const folded = angle - 360 * Math.ceil((angle - 180) / 360);
    return this.getCanHoldCells(centre, length)
      .filter(({ dog }) => !dog)
      .map(({ node }) => angleOf({ x: node.x - centre.x, y: node.y - centre.y }))
      .sort((a, b) => Math.abs(a - folded) - Math.abs(b - folded))[0];
  }

  /** Shifts a body by `dir` until it is off the board. Answers column and row of the first dog in its way. */
  canHexOut(cells: readonly DogHeadCell[], dir: Hex, origin: Hex): Point | undefined {
    for (let body = cells.map(({ hex }) => hex); body.length; ) {
      const reached = body.flatMap((hex) => this.cellAt(hex.add(dir)) ?? []);
      const [blocking] = reached
        .filter(({ dog }) => dog)
        .sort((a, b) => a.hex.distance(origin) - b.hex.distance(origin));
      if (blocking) return blocking.posIndex;
      body = reached.map(({ hex }) => hex);
    }
  }

  private cellAt(hex: Hex): DogHeadCell | undefined {
    const offset = this.hexOffset === HexOffset.ODD ? OffsetCoord.ODD : OffsetCoord.EVEN;
    const { col, row } = OffsetCoord.qoffsetFromCube(offset, hex);
    return this.cells[col]?.[row];
  }
}
