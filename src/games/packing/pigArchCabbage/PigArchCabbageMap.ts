import { assign, Component, type Point, Sprite } from '../../../engine';
import type { PigArchCabbageSpriteInfo } from './PigArchCabbageDef';

export class PigArchCabbageFood extends Component {
  type = 1;

  get sprite(): Sprite {
    return this.node.get(Sprite)!;
  }
}

/** Blocks for good. */
export class PigArchCabbageRock extends Component {}

export class PigArchCabbageCell extends Component {
  /** Row and column. */
  pos: Point = { x: 0, y: 0 };
  /** A cabbage, a rock, or the pig that lies here. */
  inner?: Component;

  override onLoad(): void {
    this.inner = this.getFood() ?? this.node.first(PigArchCabbageRock);
  }

  /** Its cabbage, eaten or not. */
  getFood(): PigArchCabbageFood | undefined {
    return this.node.child('food')?.get(PigArchCabbageFood);
  }
}

/** The grid. Its children are the cells, row by row from the bottom. */
export class PigArchCabbageMap extends Component {
  /** Rows and columns. */
  rowColNum: Point = { x: 0, y: 0 };
  cells: PigArchCabbageCell[][] = [];

  override onLoad(): void {
    const { x: rows, y: cols } = this.rowColNum;
    this.cells = Array.from({ length: rows }, (_, row) =>
      Array.from({ length: cols }, (_, col) =>
        assign(this.node.children[row * cols + col].get(PigArchCabbageCell)!, { pos: { x: row, y: col } }),
      ),
    );
  }

  isOutMap(row: number, col: number): boolean {
    return row < 0 || col < 0 || row >= this.rowColNum.x || col >= this.rowColNum.y;
  }
  getCell(row: number, col: number): PigArchCabbageCell | undefined {
    return this.isOutMap(row, col) ? undefined : this.cells[row][col];
  }
  initFoodSprites(spriteMap: ReadonlyMap<number, PigArchCabbageSpriteInfo>): void {
    for (const { inner } of this.cells.flat())
      if (inner instanceof PigArchCabbageFood) inner.sprite.picture = spriteMap.get(inner.type)!.sprite;
  }
}
